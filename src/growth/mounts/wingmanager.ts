import { FASHION_TYPE } from '#data/commondefine';
import { ridemanager } from '#growth/mounts/ridemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

/** The wings and their fly points. */
export class wingmanager extends ridemanager {
  static readonly instance = new wingmanager({
    system: SYS_VIEW_ENUM.WING_MAIN_VIEW,
    fashion: FASHION_TYPE.WING,
    levels: 'winglv',
    points: 'wingfly',
    settings: 'wing',
  });
}
