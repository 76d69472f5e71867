import { range, table } from './balance/table';

/** Experience that leads out of the first levels; later ones take 30 more each. */
const first = [
  10, 36, 46, 62, 78, 94, 110, 126, 142, 158, 174, 191, 209, 228, 246, 267, 287, 307, 329, 351, 374, 397, 420, 445, 470,
  496, 522, 548, 576, 603,
];
const expOf = (level: number) => first[level - 1] ?? first.at(-1)! + 30 * (level - first.length);

export default table(
  { int: 'level', number: 'exp' },
  range(300).map((level) => ({ level, exp: expOf(level) })),
);
