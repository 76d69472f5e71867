import { KIN_BLOOD } from '#data/goods';
import { rides } from './balance/curves';
import { points } from './balance/rides';
import { table } from './balance/table';

/** The first point speeds up bullets, by twice the rate of the others. */
export default table({ int: 'ID point isGrade lv sumGrade costItem1..2 costNum1..2 effectType effectValue' }, () =>
  points(KIN_BLOOD, 1039, (level) => (level === 1 ? 23 : 2 * rides.point(level))),
);
