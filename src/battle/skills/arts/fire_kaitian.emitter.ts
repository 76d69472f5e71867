import { circle } from '#battle/emitters/bulletnode';
import { aimed, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** A wave of sword light through everything on its way. */
export default fire(fire_feixing, {
  ...aimed(2000),
  id: 1,
  fireCount: 1,
  node_bullet: circle('kaitian', 120),
  interval: 250,
  span: 1500,
  lifeTime: 900,
  flyModel: FLY_MODEL.穿透,
  hitCount: 99,
});
