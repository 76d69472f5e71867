import { rides } from './balance/curves';
import { levels } from './balance/rides';

export default levels(43204, rides.wing);
