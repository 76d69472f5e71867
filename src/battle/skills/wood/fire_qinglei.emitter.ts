import { box } from '#battle/emitters/bulletnode';
import { fire_link } from '#battle/emitters/fire_link';
import { fire } from '#battle/emitters/fireprefab';

/** Lightning that hops from foe to foe. */
export default fire(fire_link, {
  ...{ id: 1, triggerTime: 2600, node_bullet: box('leilian', 100, 10, 0.4), isCheckTriggerDis: true, triggerDis: 560 },
  ...{ linkMax: 4, checkDis: 260, linkInterval: 90 },
});
