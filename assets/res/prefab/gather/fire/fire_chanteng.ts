import { fire_dingdian } from '#battle/fire/fire_dingdian';
import { BULLET_PARENT_TYPE } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Vines that hold a few foes; at last they are poisonous. */
export default fire(
  fire_dingdian,
  ...family(fights[9], ({ size }) => ({
    node_bullet: circle('chanteng', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    isCheckTriggerDis: true,
    triggerDis: 460,
    lifeTime: 2200,
    hurtDelay: 500,
  })),
);
