import { circle } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';

/** The five elements burst one after another. */
export default fire(fire_yuandi, {
  id: 1,
  fireCount: 5,
  triggerTime: 600,
  node_bullet: circle('guiyi', 380),
  intervals: [0, 300],
  lifeTime: 500,
});
