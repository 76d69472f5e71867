import { MOUNT_EXPERIENCE } from '#data/goods';
import { rides } from './balance/curves';
import { levels } from './balance/rides';

export default levels(MOUNT_EXPERIENCE, rides.mount);
