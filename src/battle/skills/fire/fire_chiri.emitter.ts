import { chiri } from '#assets/res/config/balance/skills/fire';
import { circle } from '#battle/emitters/bulletnode';
import { around, family } from '#battle/emitters/family';
import { fire_weirao } from '#battle/emitters/fire_weirao';
import { fire } from '#battle/emitters/fireprefab';

/** Wheels of fire that circle the hero farther and farther out. */
export default fire(
  fire_weirao,
  ...family(chiri, ({ size, count }) => ({
    node_bullet: circle('chiri', size),
    angles: around(count),
    distance: 70,
    distanceAdd: 95,
    distanceMax: 420,
    angleSpeed: 230,
    lifeTime: 3500,
  })),
);
