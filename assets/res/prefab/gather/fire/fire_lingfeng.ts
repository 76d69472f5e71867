import { aimed, FLY_MODEL } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Bees that sting one after another; at last with poison, and farther apart. */
export default fire(
  fire_feixing,
  ...family(fights[13], ({ size, foes, isLast }) => ({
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
