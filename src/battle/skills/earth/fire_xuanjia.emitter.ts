import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';

/** The beast stamps on the ground, and its hero gets a shield. */
export default fire(fire_yuandi, {
  ...{ id: 1, firstTiggerTime: 3000, triggerTime: 12_000, node_bullet: circle('zhenshan', 150), lifeTime: 320 },
  ...{ isFollow: false, repel: 60, parentType: BULLET_PARENT_TYPE.地图底层 },
});
