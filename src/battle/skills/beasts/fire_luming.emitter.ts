import { circle } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';

/** Its call heals the hero, and hurts foes nearby. */
export default fire(fire_yuandi, {
  ...{ id: 1, triggerTime: 7000, node_bullet: circle('luming', 170), lifeTime: 600, isFollow: false },
});
