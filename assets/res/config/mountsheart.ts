import { KIN_BLOOD } from '#data/goods';
import { rides } from './balance/curves';
import { points } from './balance/rides';

/** The first point speeds up bullets, by twice the rate of the others. */
export default points(KIN_BLOOD, 1039, (level) => (level === 1 ? 23 : 2 * rides.point(level)));
