import { circle } from '#battle/emitters/bulletnode';
import { around } from '#battle/emitters/family';
import { fire_weirao } from '#battle/emitters/fire_weirao';
import { fire } from '#battle/emitters/fireprefab';

/** Nine swords that circle the hero for ten seconds. */
export default fire(fire_weirao, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('jianwu', 40),
  count: 9,
  angles: around(9),
  distance: 190,
  angleSpeed: 220,
  lifeTime: 10_000,
});
