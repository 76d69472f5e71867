import { circle } from '#battle/emitters/bulletnode';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** Three bolts of lightning. */
export default fire(fire_dingdian, {
  ...{ id: 1, triggerTime: 2800, node_bullet: circle('luolei', 60), count: 3, interval: 160, lifeTime: 260 },
  ...{ isCheckTriggerDis: true, triggerDis: 560 },
});
