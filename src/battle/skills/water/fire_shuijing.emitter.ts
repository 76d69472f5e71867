import { shuijing } from '#assets/res/config/balance/skills/water';
import { SECTION_FIRE_POS } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { family } from '#battle/emitters/family';
import { fire_hudun } from '#battle/emitters/fire_hudun';
import { fire, section } from '#battle/emitters/fireprefab';
import { burst } from '#battle/emitters/stages';

/** Mirrors of water that take a part of each blow; at the last level frost follows. */
export default fire(
  fire_hudun,
  ...family(shuijing, ({ size, count, triggerTime, isLast }) => ({
    node_bullet: circle('shuijing', size),
    // All at once, so that another level takes effect immediately.
    chargeTime: 0.8 * count * triggerTime,
    chargeOnceCount: count,
    chargeMini: count,
    hudunOnceMax: count,
    lifeTime: 0,
    distance: 105,
    angleSpeed: 150,
    isBlock: true,
    blockPer: 6000,
    blockEftID: 1020,
    blockBuff: ['111+1'],
    sectionFire: isLast
      ? section(burst('shuanghuan', 190, { lifeTime: 450 }), { sectionFirePos: SECTION_FIRE_POS.绑定角色原点 })
      : undefined,
  })),
);
