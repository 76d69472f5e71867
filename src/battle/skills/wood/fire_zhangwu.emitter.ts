import { zhangwu } from '#assets/res/config/balance/skills/wood';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';

/** A poisonous mist around the hero; at the last level it slows. */
export default fire(
  fire_yuandi,
  ...family(zhangwu, ({ size }) => ({
    node_bullet: circle('zhangwu', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    distance: [0, 1.5 * size],
    lifeTime: 6000,
    hurtDelay: 500,
  })),
);
