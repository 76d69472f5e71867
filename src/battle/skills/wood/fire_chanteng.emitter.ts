import { chanteng } from '#assets/res/config/balance/skills/wood';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** Vines that hold a few foes; at the last level they are poisonous. */
export default fire(
  fire_dingdian,
  ...family(chanteng, ({ size }) => ({
    node_bullet: circle('chanteng', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    isCheckTriggerDis: true,
    triggerDis: 460,
    lifeTime: 2200,
    hurtDelay: 500,
  })),
);
