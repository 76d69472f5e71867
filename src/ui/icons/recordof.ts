import { commondefine, kindOf } from '#data/commondefine';
import type { ObjectRecord } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';

/** The player's record of an object; for kinds without records, one with its table row and count 0. */
export function recordOf(id: number): ObjectRecord | null {
  const record = clientdb.instance.getDataByID(id);
  if (record) return record;
  const row = clientdb.instance.getBaseDataByID(id).baseData;
  return row && { getID: () => id, getBase: () => row, getCount: () => 0, setCount: () => {} };
}

/** How many of an object the player has. */
export const countOf = (id: number): number => recordOf(id)?.getCount() ?? 0;

const { T_PET, T_SPIRITE, T_EQUIP, T_EQUIP_FRAGMENT, T_HOLY, T_HOLY_FRAGMENT } = commondefine;
const { T_BATTLE_PET, T_BATTLE_PET_FRAGMENT, T_TREASURE, T_TREASURE_FRAGMENT } = commondefine;
/** Kind of object -> kind of its fragments. */
const PIECES: Record<number, number> = {
  [T_PET]: T_SPIRITE,
  [T_EQUIP]: T_EQUIP_FRAGMENT,
  [T_HOLY]: T_HOLY_FRAGMENT,
  [T_BATTLE_PET]: T_BATTLE_PET_FRAGMENT,
  [T_TREASURE]: T_TREASURE_FRAGMENT,
};

/** A record's object id. Fragments share the row of the thing that they make, and differ from it by their own id. */
export function idOf(record: Pick<ObjectRecord, 'getBase' | 'getID'>): number {
  const row = record.getBase();
  const id: number = row.ID ?? row._id ?? row.id;
  const own = record.getID?.() ?? id;
  return kindOf(own) === PIECES[kindOf(id)] && own % 10000 === id % 10000 ? own : id;
}
