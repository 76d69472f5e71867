import { fire_weirao } from '#battle/fire/fire_weirao';
import { circle } from '#battle/skill/bulletnode';
import { around, family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Wheels of fire that circle the hero farther and farther out. */
export default fire(
  fire_weirao,
  ...family(fights[28], ({ size, count }) => ({
    node_bullet: circle('chiri', size),
    angles: around(count),
    distance: 70,
    distanceAdd: 95,
    distanceMax: 420,
    angleSpeed: 230,
    lifeTime: 3500,
  })),
);
