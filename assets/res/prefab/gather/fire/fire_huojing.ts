import { DINGDIAN_CREATE_TYPE } from '#battle/fire/dingdianprop';
import { fire_dingdian } from '#battle/fire/fire_dingdian';
import { BULLET_PARENT_TYPE } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Fire in the hero’s footsteps. */
export default fire(
  fire_dingdian,
  ...family(fights[23], ({ at, size, triggerTime }) => ({
    node_bullet: circle('flames', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    createType: DINGDIAN_CREATE_TYPE.固定坐标,
    interval: triggerTime / 2,
    anchorY: 0,
    lifeTime: at(1900, 2100, 2300, 2500, 2800, 3200),
    hurtDelay: 700,
  })),
);
