import { circle } from '#battle/emitters/bulletnode';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** Twenty burning stones all over the view. */
export default fire(fire_dingdian, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('yunxing', 95),
  count: 20,
  interval: 90,
  isOpenWarn: true,
  warnTime: 350,
  lifeTime: 350,
});
