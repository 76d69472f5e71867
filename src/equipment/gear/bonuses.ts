import { clientdb } from '#data/tables/clientdb';
import type { equipdata } from '#equipment/gear/equipdata';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { type AttributesByID, effectsOf, sumByID } from '#heroes/power/attributes';

const db = clientdb.instance;

// --- suits: pieces of one name

/** For each suit worn the number of its pieces, and the lowest grade among them. */
export function getSuitInfo(slots: readonly equipslotdata[]): Record<number, { count: number; grade: number }> {
  const suits: Record<number, { count: number; grade: number }> = {};
  for (const { equip } of slots) {
    if (!equip?.suitID) continue;
    const { count = 0, grade = equip.equipGrade } = suits[equip.suitID] ?? {};
    suits[equip.suitID] = { count: count + 1, grade: Math.min(grade, equip.equipGrade) };
  }
  return suits;
}

/** The attributes of the suits that have enough pieces. */
export function getSuitAttr(slots: readonly equipslotdata[]): AttributesByID {
  const given = Object.entries(getSuitInfo(slots)).flatMap(([id, { count, grade }]) => {
    const row = db.getData('equipsuit')?.[id];
    if (!row) return [];
    const tiers = ([1, 2, 3, 4] as const).filter((tier) => count >= row[`requestNum${tier}`]);
    return tiers.map((tier) => ({ [row[`effectType${tier}`][grade - 1]]: row[`effectValue${tier}`][grade - 1] }));
  });
  return sumByID(...given);
}

// --- masters: the weakest of the first four pieces decides

/** What a master looks at: enhance level, quality, soul level, star. */
export enum EQUIP_MASTER {
  STRONG = 1,
  QUALITY = 2,
  SOUL = 3,
  STAR = 4,
}
const MASTERED = 4;

export const measures: Record<EQUIP_MASTER, (piece: equipdata) => number> = {
  [EQUIP_MASTER.STRONG]: (piece) => piece.getLevel(),
  [EQUIP_MASTER.QUALITY]: (piece) => piece.getQuality(),
  [EQUIP_MASTER.SOUL]: (piece) => piece.soullevel,
  [EQUIP_MASTER.STAR]: (piece) => piece.getStarLevel(),
};

export type MasterLevels = Record<EQUIP_MASTER, number>;

/** The masters' levels for these pieces; fewer than four have none. */
export function getEquipMasterLevelByEquipList(pieces: readonly equipdata[]): MasterLevels {
  const levels = Object.entries(measures).map(([kind, measure]) => {
    const reached = pieces.length < MASTERED ? 0 : Math.min(...pieces.map(measure));
    return [kind, db.getEquipMasterCfgByTypeAndLV(Number(kind), reached)?.typeLv ?? 0];
  });
  return Object.fromEntries(levels);
}

export function getMasterAttr(levels: MasterLevels): AttributesByID {
  const rows = Object.entries(levels).map(([kind, level]) => db.getData('equipmaster')?.[kind]?.[level]);
  return sumByID(...rows.map((row) => effectsOf(row)));
}
