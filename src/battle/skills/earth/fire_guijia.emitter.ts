import { guijia } from '#assets/res/config/balance/skills/earth';
import { SECTION_FIRE_POS } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_hudun } from '#battle/emitters/fire_hudun';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

/** Shells that take a whole blow each and strike back. */
export default fire(
  fire_hudun,
  ...family(guijia, ({ size, count, triggerTime }) => ({
    node_bullet: circle('guijia', size),
    // All at once, so that another level takes effect immediately.
    chargeTime: 0.8 * count * triggerTime,
    chargeOnceCount: count,
    chargeMini: count,
    hudunOnceMax: count,
    lifeTime: 0,
    distance: 95,
    angleSpeed: 110,
    isBlock: true,
    sectionFire: section(burst('guijiashock', 190), { sectionFirePos: SECTION_FIRE_POS.绑定角色原点 }),
  })),
);
