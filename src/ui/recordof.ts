import { clientdb } from '#data/clientdb';
import type { ObjectRecord } from '#data/objectkinds';

/** The player's record of an object, or its table row alone while nobody keeps records of its kind. */
export function recordOf(id: number): ObjectRecord | null {
  const record = clientdb.instance.getDataByID(id);
  if (record) return record;
  const row = clientdb.instance.getBaseDataByID(id).baseData;
  return row && { getBase: () => row, getCount: () => 0, setCount: () => {} };
}
