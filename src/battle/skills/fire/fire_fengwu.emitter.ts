import { circle } from '#battle/emitters/bulletnode';
import { around } from '#battle/emitters/family';
import { FLY_CREATE_MODEL, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** Six firebirds in a wide circle. */
export default fire(fire_feixing, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('huofeng', 66),
  createModel: FLY_CREATE_MODEL.地图固定角度分布发射,
  count: 6,
  angles: around(6),
  angleSpeedCfg: around(6).map(() => ({ angleSpeed: 105, angleSpeedAdd: 0 })),
  span: 430,
  lifeTime: 3400,
  flyModel: FLY_MODEL.穿透,
  hitCount: 99,
});
