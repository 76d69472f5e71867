import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** A storm that carries everybody to one place. */
export default fire(fire_dingdian, {
  id: 1,
  fireCount: 1,
  node_bullet: circle('fengjuan', 320),
  parentType: BULLET_PARENT_TYPE.地图底层,
  isCheckTriggerDis: true,
  triggerDis: 2000,
  lifeTime: 2500,
  hurtDelay: 500,
  adsorbVal: 320,
});
