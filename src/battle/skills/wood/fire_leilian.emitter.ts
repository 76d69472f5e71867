import { leilian } from '#assets/res/config/balance/skills/wood';
import { box } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_link } from '#battle/emitters/fire_link';
import { fire } from '#battle/emitters/fireprefab';

/** Lightning that hops from foe to foe; at the last level twice. */
export default fire(
  fire_link,
  ...family(leilian, ({ foes }) => ({
    node_bullet: box('leilian', 100, 10, 0.25),
    isCheckTriggerDis: true,
    triggerDis: 620,
    interval: 250,
    linkMax: foes - 2,
    checkDis: 240,
    linkInterval: 90,
  })),
);
