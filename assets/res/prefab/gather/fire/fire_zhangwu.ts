import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { BULLET_PARENT_TYPE } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** A poisonous mist about the hero; at last it slows. */
export default fire(
  fire_yuandi,
  ...family(fights[11], ({ size }) => ({
    node_bullet: circle('zhangwu', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    distance: [0, 1.5 * size],
    lifeTime: 6000,
    hurtDelay: 500,
  })),
);
