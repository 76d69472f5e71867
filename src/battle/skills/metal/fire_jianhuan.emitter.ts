import { jianhuan } from '#assets/res/config/balance/skills/metal';
import { circle } from '#battle/emitters/bulletnode';
import { around, family } from '#battle/emitters/family';
import { fire_weirao } from '#battle/emitters/fire_weirao';
import { fire } from '#battle/emitters/fireprefab';

/** Swords that circle the hero; at the last level without a pause. */
export default fire(
  fire_weirao,
  ...family(jianhuan, ({ at, size, count, isLast }) => ({
    node_bullet: circle('jianhuan', size),
    lifeTime: isLast ? 7000 : at(4000, 4000, 4500, 5000, 5500, 7000),
    angles: around(count),
    distance: 150,
    angleSpeed: 200,
  })),
);
