import { ridePoints } from '#growth/mounts/ridepoints';
import { WINGS } from '#growth/mounts/rides';

export default () => ridePoints('layer_wing_fly', WINGS);
