import { fire_yuandi } from '#battle/fire/fire_yuandi';
import { circle } from '#battle/skill/bulletnode';
import { fire } from '#battle/skill/fireprefab';

/** Its call heals the hero, and hurts whoever is near. */
export default fire(fire_yuandi, {
  ...{ id: 1, triggerTime: 7000, node_bullet: circle('luming', 170), lifeTime: 600, isFollow: false },
});
