import { DINGDIAN_CREATE_TYPE } from '#battle/fire/dingdianprop';
import { fire_dingdian } from '#battle/fire/fire_dingdian';
import { BULLET_PARENT_TYPE } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** A lotus beneath the hero that heals it and hurts who stands there. */
export default fire(
  fire_dingdian,
  ...family(fights[14], ({ size }) => ({
    node_bullet: circle('huichun', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    createType: DINGDIAN_CREATE_TYPE.固定坐标,
    createPosList: [
      { x: 0, y: 0 },
      { x: 1.5 * size, y: 0 },
    ],
    anchorY: 0,
    lifeTime: 3600,
    hurtDelay: 700,
  })),
);
