import { WING_EXPERIENCE } from '#data/goods';
import { rides } from './balance/curves';
import { levels } from './balance/rides';

export default levels(WING_EXPERIENCE, rides.wing);
