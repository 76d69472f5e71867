import { fire_dingdian } from '#battle/fire/fire_dingdian';
import { patch } from '#battle/fire/stages';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire, section } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Hail on the crowd; at last ice stays where it fell. */
export default fire(
  fire_dingdian,
  ...family(fights[16], ({ size, isLast }) => ({
    node_bullet: circle('luobao', size),
    isCheckTriggerDis: true,
    triggerDis: 560,
    interval: 150,
    isOpenWarn: true,
    warnTime: 180,
    lifeTime: 400,
    sectionFire: isLast ? section(patch('luobaoice', size, 2000), { dmgFactor: 1500 }) : undefined,
  })),
);
