import { chuanyun } from '#assets/res/config/balance/skills/metal';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { aimed, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Long arrows through everybody on their line; at the last level they bounce off the edge of the view. */
export default fire(
  fire_feixing,
  ...family(chuanyun, ({ size, isLast }) => ({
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
