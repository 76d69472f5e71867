import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';

/** A wide poisonous mist that stays with the hero. */
export default fire(fire_yuandi, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('zhangwu', 240),
  parentType: BULLET_PARENT_TYPE.地图底层,
  distance: [0, 360],
  lifeTime: 8000,
  hurtDelay: 400,
});
