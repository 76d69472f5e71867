import { PHOENIX_FEATHER } from '#data/goods';
import { rides } from './balance/curves';
import { points } from './balance/rides';

/** The first point shortens cooldowns, by a quarter of the others' rate. */
export default points(PHOENIX_FEATHER, 1034, (level) => Math.round(rides.point(level) / 4));
