import { feijian } from '#assets/res/config/balance/skills/metal';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { aimed, FLY_MODEL, recall } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Flying swords at the nearest foe; at the last level they come back and strike again. */
export default fire(
  fire_feixing,
  ...family(feijian, ({ size, foes, isLast }) => ({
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
