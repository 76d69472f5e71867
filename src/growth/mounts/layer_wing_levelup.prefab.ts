import { rideLevel } from '#growth/mounts/ridelevel';
import { WINGS } from '#growth/mounts/rides';

export default () => rideLevel('layer_wing_levelup', WINGS);
