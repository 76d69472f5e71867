import { fire_weirao } from '#battle/fire/fire_weirao';
import { circle } from '#battle/skill/bulletnode';
import { around, family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Swords that circle the hero; at last without a pause. */
export default fire(
  fire_weirao,
  ...family(fights[3], ({ at, size, count, isLast }) => ({
    node_bullet: circle('jianhuan', size),
    lifeTime: isLast ? 7000 : at(4000, 4000, 4500, 5000, 5500, 7000),
    angles: around(count),
    distance: 150,
    angleSpeed: 200,
  })),
);
