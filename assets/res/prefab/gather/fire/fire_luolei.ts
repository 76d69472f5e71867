import { fire_dingdian } from '#battle/fire/fire_dingdian';
import { circle } from '#battle/skill/bulletnode';
import { fire } from '#battle/skill/fireprefab';

/** Three bolts out of the blue. */
export default fire(fire_dingdian, {
  ...{ id: 1, triggerTime: 2800, node_bullet: circle('luolei', 60), count: 3, interval: 160, lifeTime: 260 },
  ...{ isCheckTriggerDis: true, triggerDis: 560 },
});
