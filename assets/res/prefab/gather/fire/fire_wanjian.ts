import { fire_dingdian } from '#battle/fire/fire_dingdian';
import { burst } from '#battle/fire/stages';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire, section } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** Swords fall from the sky all over the view; at last light rises where they fell. */
export default fire(
  fire_dingdian,
  ...family(fights[36], ({ size, isLast }) => ({
    node_bullet: circle('wanjian', size),
    interval: 60,
    isOpenWarn: true,
    warnTime: 200,
    lifeTime: 300,
    sectionFire: isLast ? section(burst('wanjianlight', size), { dmgFactor: 4000 }) : undefined,
  })),
);
