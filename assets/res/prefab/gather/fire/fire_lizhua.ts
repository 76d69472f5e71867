import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { circle } from '#battle/skill/bulletnode';
import { fire } from '#battle/skill/fireprefab';

/** Claws for whoever is near. */
export default fire(fire_yuandi, {
  ...{ id: 1, triggerTime: 1300, node_bullet: circle('lizhua', 110), lifeTime: 260, isCheckTriggerDis: true },
  ...{ triggerDis: 150, repel: 30 },
});
