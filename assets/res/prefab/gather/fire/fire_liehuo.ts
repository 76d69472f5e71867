import { aimed } from '#battle/fire/feixingprop';
import { fire_feixing } from '#battle/fire/fire_feixing';
import { burst, patch } from '#battle/fire/stages';
import { SECTION_FIRE_OPPO } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire, section } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Balls of fire that burst; at last the ground burns on. */
export default fire(
  fire_feixing,
  ...family(fights[22], ({ size, isLast }) => ({
    ...aimed(),
    node_bullet: circle('liehuo', 20),
    interval: 160,
    span: 620,
    lifeTime: 1200,
    isCheckDamage: false,
    sectionFire: section(
      burst('liehuoburst', size, {
        sectionFire: isLast ? section(patch('flames', 0.7 * size, 2000), { dmgFactor: 2000 }) : undefined,
      }),
      { sectionFireOppo: SECTION_FIRE_OPPO.子弹命中后触发 },
    ),
  })),
);
