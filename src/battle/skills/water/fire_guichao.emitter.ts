import { circle } from '#battle/emitters/bulletnode';
import { around } from '#battle/emitters/family';
import { FLY_CREATE_MODEL, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Great waves to all sides. */
export default fire(fire_feixing, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('tuilang', 150),
  createModel: FLY_CREATE_MODEL.地图固定角度分布发射,
  count: 8,
  angles: around(8),
  span: 420,
  lifeTime: 1300,
  flyModel: FLY_MODEL.穿透,
  hitCount: 99,
  repel: 220,
});
