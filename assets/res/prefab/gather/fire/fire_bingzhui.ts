import { FLY_CREATE_MODEL } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { burst } from '#battle/fire/stages';
import { SECTION_FIRE_OPPO } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { around, family } from '#battle/skill/family';
import { fire, section } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Icicles to all sides; at last they splinter. */
export default fire(
  fire_feixing,
  ...family(fights[15], ({ size, count, isLast }) => ({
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
