import { MOUNT } from '#growth/mounts/rides';
import { rideView } from '#growth/mounts/rideview';

export default () => rideView('mountsview', MOUNT);
