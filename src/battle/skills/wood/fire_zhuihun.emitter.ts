import { zhuihun } from '#assets/res/config/balance/skills/wood';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { FIND_TARGET_TYPE, FLY_MODEL, homing } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Leaves that scatter and then find their foes; at the last level each finds two. */
export default fire(
  fire_feixing,
  ...family(zhuihun, ({ size, isLast }) => ({
    node_bullet: circle('zhuihun', size),
    span: 460,
    lifeTime: 2600,
    flyModel: FLY_MODEL.穿透,
    hitCount: isLast ? 2 : 1,
    autofindtarget: homing({ findTargetType: FIND_TARGET_TYPE.离当前子弹最近, lockAngleSpeed: 240 }),
  })),
);
