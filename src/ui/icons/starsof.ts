import { commondefine } from '#data/commondefine';
import type { IconRecord } from '#ui/icons/c_icon';

/** How many of so many small marks are lit, and how often the row has been filled before. */
export function round(level: number, size: number): { rounds: number; lit: number } {
  const rounds = Math.max(0, Math.ceil(level / size) - 1);
  return { rounds, lit: level - rounds * size };
}

/** The stars of an object by the rule of its kind, and the quality that they look like. */
export function starsOf(record: IconRecord, kind: number): { stars: number; quality: number } {
  const row = record.getBase();
  switch (kind) {
    case commondefine.T_EQUIP: {
      const { rounds, lit } = round(record.getStarLevel?.() ?? 0, 5);
      return { stars: lit, quality: 5 + rounds };
    }
    case commondefine.T_HOLY:
      return { stars: row.starNum ?? 0, quality: 5 };
    case commondefine.T_TREASURE:
      return { stars: record.getLevel?.() ?? 0, quality: 5 };
    case commondefine.T_PET: {
      const awake = record.getAwake?.() ?? record.awake?.level ?? 0;
      return { stars: awake % commondefine.PET_UP_QUALITY_AWAKE, quality: row.quality };
    }
    default:
      return { stars: 0, quality: 5 };
  }
}
