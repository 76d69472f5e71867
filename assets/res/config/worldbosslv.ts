import { range, table } from './balance/table';

/** How strong the world boss is at each of his levels: a row of `monsterlv`. */
export default table({ int: 'level monsterLv' }, () =>
  range(160).map((level) => ({ level, monsterLv: 10_000 + level })),
);
