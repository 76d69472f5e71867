import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { BULLET_PARENT_TYPE } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { fire } from '#battle/skill/fireprefab';

/** It stamps, and its hero is shielded. */
export default fire(fire_yuandi, {
  ...{ id: 1, firstTiggerTime: 3000, triggerTime: 12_000, node_bullet: circle('zhenshan', 150), lifeTime: 320 },
  ...{ isFollow: false, repel: 60, parentType: BULLET_PARENT_TYPE.地图底层 },
});
