import { wanjian } from '#assets/res/config/balance/skills/metal';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

/** Swords fall from the sky all over the view; at the last level light rises where they fell. */
export default fire(
  fire_dingdian,
  ...family(wanjian, ({ size, isLast }) => ({
    node_bullet: circle('wanjian', size),
    interval: 60,
    isOpenWarn: true,
    warnTime: 200,
    lifeTime: 300,
    sectionFire: isLast ? section(burst('wanjianlight', size), { dmgFactor: 4000 }) : undefined,
  })),
);
