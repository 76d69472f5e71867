import { luobao } from '#assets/res/config/balance/skills/water';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire, section } from '#battle/emitters/fireprefab';
import { patch } from '#battle/emitters/stages';

/** Hail on the crowd; at the last level ice stays where it fell. */
export default fire(
  fire_dingdian,
  ...family(luobao, ({ size, isLast }) => ({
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
