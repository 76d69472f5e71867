import { WINGS } from '#growth/mounts/rides';
import { rideView } from '#growth/mounts/rideview';

export default () => rideView('wingview', WINGS);
