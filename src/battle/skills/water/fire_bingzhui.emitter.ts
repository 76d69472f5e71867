import { bingzhui } from '#assets/res/config/balance/skills/water';
import { SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { around, family } from '#battle/emitters/family';
import { FLY_CREATE_MODEL } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

/** Icicles to all sides; at the last level they splinter. */
export default fire(
  fire_feixing,
  ...family(bingzhui, ({ size, count, isLast }) => ({
    node_bullet: circle('bingzhui', size),
    createModel: FLY_CREATE_MODEL.角色朝向分布发射,
    angles: around(count),
    span: 700,
    lifeTime: 800,
    sectionFire: isLast
      ? section(burst('bingzhuisplinters', 3 * size), {
          sectionFireOppo: SECTION_FIRE_OPPO.子弹命中后触发,
          dmgFactor: 3500,
        })
      : undefined,
  })),
);
