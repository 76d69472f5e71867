import { box } from '#battle/emitters/bulletnode';
import { fire_link } from '#battle/emitters/fire_link';
import { fire } from '#battle/emitters/fireprefab';

/** Lightning for up to twelve foes. */
export default fire(fire_link, {
  id: 1,
  fireCount: 1,
  node_bullet: box('leilian', 100, 10, 0.4),
  isCheckTriggerDis: true,
  triggerDis: 2000,
  interval: 300,
  linkMax: 10,
  checkDis: 400,
  linkInterval: 50,
});
