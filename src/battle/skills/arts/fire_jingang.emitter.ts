import { circle } from '#battle/emitters/bulletnode';
import { aimed, FLY_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire } from '#battle/emitters/fireprefab';

/** A golden palm that throws everybody back. */
export default fire(fire_feixing, {
  ...aimed(2000),
  id: 1,
  fireCount: 1,
  node_bullet: circle('jingang', 150),
  interval: 400,
  span: 520,
  lifeTime: 1100,
  flyModel: FLY_MODEL.穿透,
  hitCount: 99,
  repel: 200,
});
