import { circle } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';

/** Petals that heal the hero and hurt the foes. */
export default fire(fire_yuandi, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('baihua', 260),
  intervals: [0, 350],
  lifeTime: 700,
});
