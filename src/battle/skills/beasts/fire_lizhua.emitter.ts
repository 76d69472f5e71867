import { circle } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';

/** Claws for foes nearby. */
export default fire(fire_yuandi, {
  ...{ id: 1, triggerTime: 1300, node_bullet: circle('lizhua', 110), lifeTime: 260, isCheckTriggerDis: true },
  ...{ triggerDis: 150, repel: 30 },
});
