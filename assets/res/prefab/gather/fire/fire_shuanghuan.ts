import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** A ring of frost about the hero; at last a second one follows. */
export default fire(
  fire_yuandi,
  ...family(fights[19], ({ size }) => ({
    node_bullet: circle('shuanghuan', size),
    intervals: [0, 400, 800, 1200, 1600],
    lifeTime: 450,
    isFollow: false,
  })),
);
