import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { circle } from '#battle/skill/bulletnode';
import { fire } from '#battle/skill/fireprefab';

/** Petals that heal the hero and hurt the foes. */
export default fire(fire_yuandi, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('baihua', 260),
  intervals: [0, 350],
  lifeTime: 700,
});
