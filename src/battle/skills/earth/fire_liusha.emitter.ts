import { liusha } from '#assets/res/config/balance/skills/earth';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** Quicksand that slows; at the last level it draws foes to its middle. */
export default fire(
  fire_dingdian,
  ...family(liusha, ({ size, isLast }) => ({
    node_bullet: circle('liusha', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    isCheckTriggerDis: true,
    triggerDis: 420,
    lifeTime: 4200,
    hurtDelay: 900,
    adsorbVal: isLast ? 60 : 0,
  })),
);
