import { yuelun } from '#assets/res/config/balance/skills/metal';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { FLY_CREATE_MODEL, FLY_HUISHOU_MODEL, FLY_MODEL, recall } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Moons thrown backwards that return to the hand. */
export default fire(
  fire_feixing,
  ...family(yuelun, ({ size, isLast }) => ({
    node_bullet: circle('yuelun', size),
    createModel: FLY_CREATE_MODEL.角色朝向分布发射,
    angles: [180, 0, 90, 270, 135],
    span: 620,
    flyModel: FLY_MODEL.穿透,
    hitCount: 99,
    huishou: recall({ model: FLY_HUISHOU_MODEL.距离回收, dis: 360, span: isLast ? 1100 : 620 }),
  })),
);
