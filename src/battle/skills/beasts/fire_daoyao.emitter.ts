import { circle } from '#battle/emitters/bulletnode';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** A pestle falls into the crowd. */
export default fire(fire_dingdian, {
  ...{ id: 1, triggerTime: 3400, node_bullet: circle('daoyao', 95), lifeTime: 400 },
  ...{ isCheckTriggerDis: true, triggerDis: 480, isOpenWarn: true, warnTime: 350 },
});
