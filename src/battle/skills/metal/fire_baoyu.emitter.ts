import { baoyu } from '#assets/res/config/balance/skills/metal';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Needles in all directions; at the last level they bounce off the edge of the view. */
export default fire(
  fire_feixing,
  ...family(baoyu, ({ size, isLast }) => ({
    node_bullet: circle('baoyu', size),
    interval: 25,
    span: 800,
    lifeTime: isLast ? 1500 : 900,
    isViewKick: isLast,
  })),
);
