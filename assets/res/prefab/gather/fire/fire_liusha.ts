import { fire_dingdian } from '#battle/fire/fire_dingdian';
import { BULLET_PARENT_TYPE } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Quicksand that slows; at last it draws to its middle. */
export default fire(
  fire_dingdian,
  ...family(fights[33], ({ size, isLast }) => ({
    node_bullet: circle('liusha', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    isCheckTriggerDis: true,
    triggerDis: 420,
    lifeTime: 4200,
    hurtDelay: 900,
    adsorbVal: isLast ? 60 : 0,
  })),
);
