import { range, table } from './balance/table';

/** Experience that leads out of the first levels; later ones take 20 more each. */
const first = [
  8, 25, 32, 43, 54, 65, 76, 87, 98, 109, 120, 132, 144, 157, 170, 184, 198, 212, 227, 242, 258, 274, 290, 307, 324,
  342, 360, 378, 397, 416,
];
const expOf = (level: number) => first[level - 1] ?? first.at(-1)! + 20 * (level - first.length);

export default table(
  { int: 'level', number: 'exp' },
  range(300).map((level) => ({ level, exp: expOf(level) })),
);
