import { rides } from './balance/curves';
import { points } from './balance/rides';

/** The first point shortens cooldowns, by a quarter of the others' rate. */
export default points(40303, 1034, (level) => Math.round(rides.point(level) / 4));
