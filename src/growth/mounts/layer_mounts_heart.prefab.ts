import { ridePoints } from '#growth/mounts/ridepoints';
import { MOUNT } from '#growth/mounts/rides';

export default () => ridePoints('layer_mounts_heart', MOUNT);
