import { numbered, range, table } from './balance/table';

const LEVELS = 10;
const QUALITIES = 6;

/** How many qualities a level has: one more on every even level, while odd ones bring another task. */
const openAt = (level: number) => Math.min(QUALITIES, 2 + Math.floor(level / 2));

/** In ten-thousandths: the two best that are open are rare, the others share what is left. */
function chance(level: number, quality: number): number {
  const open = openAt(level);
  if (quality > open) return 0;
  if (quality === open) return 1000;
  if (open === 2) return 9000;
  return quality === open - 1 ? 2000 : 7000 / (open - 2);
}

export default table({ int: 'id exp taskNum', number: 'qualityChance1..6' }, () =>
  range(LEVELS).map((id) => ({
    id,
    exp: 20 * (id - 1) ** 2,
    taskNum: 3 + Math.floor((5 * (id - 1)) / (LEVELS - 1)),
    ...numbered('qualityChance', range(QUALITIES), (quality) => chance(id, quality)),
  })),
);
