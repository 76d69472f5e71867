import { clientdb } from '#data/tables/clientdb';

/** An interface text by its number, with values in the places of `{0}`, `{1}` ...; words stay as they are. */
export const text = (id: number | string, ...values: unknown[]): string => clientdb.instance.getTextByID(id, ...values);
