import { aimed, FLY_MODEL, recall } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Flying swords at the nearest foe; at last they come back and strike again. */
export default fire(
  fire_feixing,
  ...family(fights[1], ({ size, foes, isLast }) => ({
    ...aimed(),
    node_bullet: circle('feijian', size),
    interval: 90,
    span: 900,
    lifeTime: 800,
    flyModel: FLY_MODEL.穿透,
    hitCount: foes,
    huishou: isLast ? recall({ span: 900 }) : undefined,
  })),
);
