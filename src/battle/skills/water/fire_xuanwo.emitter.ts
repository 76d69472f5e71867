import { xuanwo } from '#assets/res/config/balance/skills/water';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

/** A whirlpool that pulls foes together; at the last level it ends in a fountain. */
export default fire(
  fire_dingdian,
  ...family(xuanwo, ({ size, isLast }) => ({
    node_bullet: circle('xuanwo', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    isCheckTriggerDis: true,
    triggerDis: 420,
    lifeTime: 2600,
    hurtDelay: 800,
    adsorbVal: 170,
    sectionFire: isLast ? section(burst('xuanwofountain', size), { dmgFactor: 30_000 }) : undefined,
  })),
);
