import { aimed, FLY_MODEL } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { circle } from '#battle/skill/bulletnode';
import { fire } from '#battle/skill/fireprefab';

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
