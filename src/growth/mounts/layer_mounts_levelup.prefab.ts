import { rideLevel } from '#growth/mounts/ridelevel';
import { MOUNT } from '#growth/mounts/rides';

export default () => rideLevel('layer_mounts_levelup', MOUNT);
