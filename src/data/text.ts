import { clientdb } from '#data/tables/clientdb';

/** The interface text with this id, with `values` in place of `{0}`, `{1}` ...; an `id` that is a text is returned. */
export const text = (id: number | string, ...values: unknown[]): string => clientdb.instance.getTextByID(id, ...values);
