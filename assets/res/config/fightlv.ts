import { range, table } from './balance/table';

/** Experience that each of the first levels takes; later ones take 30 more each. */
const first = [
  10, 34, 43, 58, 73, 88, 103, 118, 133, 149, 164, 180, 196, 214, 231, 251, 270, 289, 309, 330, 352, 373, 395, 418, 442,
  466, 491, 515, 541, 567,
];
const expOf = (level: number) => first[level - 1] ?? first.at(-1)! + 30 * (level - first.length);

export default table({ int: 'level', number: 'exp' }, () => range(300).map((level) => ({ level, exp: expOf(level) })));
