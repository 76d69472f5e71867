import { huichun } from '#assets/res/config/balance/skills/wood';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { DINGDIAN_CREATE_TYPE } from '#battle/emitters/dingdianprop';
import { family } from '#battle/emitters/family';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire } from '#battle/emitters/fireprefab';

/** A lotus beneath the hero that heals him and hurts foes who stand there. */
export default fire(
  fire_dingdian,
  ...family(huichun, ({ size }) => ({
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
