import { FLY_CREATE_MODEL, FLY_MODEL } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** A wave that pushes a way free; at last one to each side. */
export default fire(
  fire_feixing,
  ...family(fights[17], ({ size }) => ({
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
