import { fire_link } from '#battle/fire/fire_link';
import { box } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Lightning that hops from foe to foe; at last twice. */
export default fire(
  fire_link,
  ...family(fights[8], ({ foes }) => ({
    node_bullet: box('leilian', 100, 10, 0.25),
    isCheckTriggerDis: true,
    triggerDis: 620,
    interval: 250,
    linkMax: foes - 2,
    checkDis: 240,
    linkInterval: 90,
  })),
);
