import { tuilang } from '#assets/res/config/balance/skills/water';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { FLY_CREATE_MODEL, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** A wave that pushes foes out of the way; at the last level one to each side. */
export default fire(
  fire_feixing,
  ...family(tuilang, ({ size }) => ({
    node_bullet: circle('tuilang', size),
    createModel: FLY_CREATE_MODEL.角色朝向分布发射,
    angles: [0, 180, 90, 270, 45, 225, 135],
    span: 380,
    lifeTime: 1200,
    flyModel: FLY_MODEL.穿透,
    hitCount: 99,
    repel: 90,
  })),
);
