import { dilong } from '#assets/res/config/balance/skills/earth';
import { BULLET_PARENT_TYPE, SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { aimed, FIND_TARGET_TYPE, FLY_MODEL, homing } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

/** An earth dragon burrows after the crowd; at the last level it leaves spikes behind. */
export default fire(
  fire_feixing,
  ...family(dilong, ({ at, size, isLast }) => ({
    ...aimed(),
    node_bullet: circle('dilong', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    interval: 300,
    span: 380,
    lifeTime: at(2800, 3000, 3300, 3600, 3900, 4500),
    flyModel: FLY_MODEL.穿透,
    hitCount: 99,
    autofindtarget: homing({
      findTargetType: FIND_TARGET_TYPE.离当前子弹最近,
      lockAngleSpeed: 150,
      lockAngleSpeedAdd: 0,
    }),
    sectionFire: isLast
      ? section(burst('dilongspikes', size, { lifeTime: 600 }), {
          sectionFireOppo: SECTION_FIRE_OPPO.子弹生成时触发,
          firstTiggerTime: 300,
          tiggerDelay: 300,
          tiggerCount: 14,
          dmgFactor: 4000,
        })
      : undefined,
  })),
);
