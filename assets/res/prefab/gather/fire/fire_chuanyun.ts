import { aimed, FLY_MODEL } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Long arrows through everybody on their line; at last they bounce off the edge of the view. */
export default fire(
  fire_feixing,
  ...family(fights[5], ({ size, isLast }) => ({
    ...aimed(),
    node_bullet: circle('chuanyun', size),
    interval: 120,
    span: 1400,
    lifeTime: 900,
    flyModel: FLY_MODEL.穿透,
    hitCount: 99,
    isViewKick: isLast,
  })),
);
