import { fire_dingdian } from '#battle/fire/fire_dingdian';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Slow and heavy: stars that fall on single foes. */
export default fire(
  fire_dingdian,
  ...family(fights[26], ({ size }) => ({
    node_bullet: circle('yunxing', size),
    isCheckTriggerDis: true,
    triggerDis: 520,
    interval: 220,
    isOpenWarn: true,
    warnTime: 450,
    lifeTime: 400,
  })),
);
