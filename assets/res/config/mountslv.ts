import { rides } from './balance/curves';
import { levels } from './balance/rides';

export default levels(43203, rides.mount);
