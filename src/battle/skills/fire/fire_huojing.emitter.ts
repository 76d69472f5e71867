import { huojing } from '#assets/res/config/balance/skills/fire';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { DINGDIAN_CREATE_TYPE } from '#battle/emitters/dingdianprop';
import { family } from '#battle/emitters/family';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** Fire in the hero’s footsteps. */
export default fire(
  fire_dingdian,
  ...family(huojing, ({ at, size, triggerTime }) => ({
    node_bullet: circle('flames', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    createType: DINGDIAN_CREATE_TYPE.固定坐标,
    interval: triggerTime / 2,
    anchorY: 0,
    lifeTime: at(1900, 2100, 2300, 2500, 2800, 3200),
    hurtDelay: 700,
  })),
);
