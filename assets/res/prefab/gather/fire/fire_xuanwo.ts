import { fire_dingdian } from '#battle/fire/fire_dingdian';
import { burst } from '#battle/fire/stages';
import { BULLET_PARENT_TYPE } from '#battle/skill/baseprop';
import { circle } from '#battle/skill/bulletnode';
import { family } from '#battle/skill/family';
import { fire, section } from '#battle/skill/fireprefab';
import { fights } from '../../../config/balance/skills';

/** A whirlpool that gathers the stragglers; at last it ends in a fountain. */
export default fire(
  fire_dingdian,
  ...family(fights[18], ({ size, isLast }) => ({
    node_bullet: circle('xuanwo', size),
    parentType: BULLET_PARENT_TYPE.地图底层,
    isCheckTriggerDis: true,
    triggerDis: 420,
    lifeTime: 2600,
    hurtDelay: 800,
    adsorbVal: 170,
    sectionFire: isLast ? section(burst('xuanwofountain', size), { dmgFactor: 30_000 }) : undefined,
  })),
);
