import { shuanghuan } from '#assets/res/config/balance/skills/water';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';

/** A ring of frost around the hero; at the last level a second one follows. */
export default fire(
  fire_yuandi,
  ...family(shuanghuan, ({ size }) => ({
    node_bullet: circle('shuanghuan', size),
    intervals: [0, 400, 800, 1200, 1600],
    lifeTime: 450,
    isFollow: false,
  })),
);
