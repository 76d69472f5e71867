import { liehuo } from '#assets/res/config/balance/skills/fire';
import { SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { aimed } from '#battle/emitters/feixingprop';
import { fire_feixing } from '#battle/emitters/fire_feixing';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst, patch } from '#battle/emitters/stages';

/** Balls of fire that burst; at the last level the ground burns on. */
export default fire(
  fire_feixing,
  ...family(liehuo, ({ size, isLast }) => ({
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
