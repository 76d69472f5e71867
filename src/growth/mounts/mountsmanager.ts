import { FASHION_TYPE } from '#data/commondefine';
import { ridemanager } from '#growth/mounts/ridemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

/** The mount and its heart points. */
export class mountsmanager extends ridemanager {
  static readonly instance = new mountsmanager({
    system: SYS_VIEW_ENUM.MOUNTS_MAIN_VIEW,
    fashion: FASHION_TYPE.MOUNT,
    levels: 'mountslv',
    points: 'mountsheart',
    settings: 'mounts',
  });
}
