import { commondefine } from '#data/commondefine';
import type { IconRecord } from '#ui/icons/c_icon';

/** For levels shown by `size` small marks: how many are lit, and how often all were lit before. */
export function round(level: number, size: number): { rounds: number; lit: number } {
  const rounds = Math.max(0, Math.ceil(level / size) - 1);
  return { rounds, lit: level - rounds * size };
}

/** How many stars an object has, and the quality whose colour they get; each kind has its own rule. */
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
