import { PHOENIX_FEATHER } from '#data/goods';
import { rides } from './balance/curves';
import { points } from './balance/rides';
import { table } from './balance/table';

/** The first point shortens cooldowns, by a quarter of the others' rate. */
export default table({ int: 'ID point isGrade lv sumGrade costItem1..2 costNum1..2 effectType effectValue' }, () =>
  points(PHOENIX_FEATHER, 1034, (level) => Math.round(rides.point(level) / 4)),
);
