import { baorui } from '#assets/res/config/balance/skills/wood';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { DINGDIAN_CREATE_TYPE } from '#battle/emitters/dingdianprop';
import { around, family } from '#battle/emitters/family';
import { FLY_CREATE_MODEL } from '#battle/emitters/feixingprop';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

const seeds = fire(fire_feixing, {
  node_bullet: circle('baoruiseed', 14),
  createModel: FLY_CREATE_MODEL.地图固定角度分布发射,
  count: 6,
  angles: around(6),
  span: 600,
  lifeTime: 500,
  fireCount: 1,
});

/** Buds on the hero’s way that burst when they are touched; at the last level their seeds fly. */
export default fire(
  fire_dingdian,
  ...family(baorui, ({ size, isLast }) => ({
    node_bullet: circle('baorui', 34),
    parentType: BULLET_PARENT_TYPE.地图底层,
    createType: DINGDIAN_CREATE_TYPE.固定坐标,
    createPosList: [
      { x: 0, y: 0 },
      { x: 90, y: 0 },
    ],
    anchorY: 0,
    isCheckDamage: false,
    maxHurtCount: 1,
    lifeTime: 9000,
    sectionFire: section(
      burst('baoruipetals', size, { sectionFire: isLast ? section(seeds, { dmgFactor: 4000 }) : undefined }),
    ),
  })),
);
