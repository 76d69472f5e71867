import { lingfeng } from '#assets/res/config/balance/skills/wood';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { aimed, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Bees that sting one foe after another; at the last level with poison, and foes may be further apart. */
export default fire(
  fire_feixing,
  ...family(lingfeng, ({ size, foes, isLast }) => ({
    ...aimed(),
    node_bullet: circle('lingfeng', size),
    interval: 200,
    span: 720,
    lifeTime: 3000,
    flyModel: FLY_MODEL.弹射,
    hitCount: foes,
    tansheCheckDis: isLast ? 340 : 260,
  })),
);
