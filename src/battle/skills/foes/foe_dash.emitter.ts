import type { Dash } from '#assets/res/config/balance/blows';
import { strikesOf } from '#assets/res/config/balance/strikes';
import { circle } from '#battle/emitters/bulletnode';
import type { chongzhuangprop } from '#battle/emitters/chongzhuangprop';
import { fire_chongzhuang } from '#battle/emitters/fire_chongzhuang';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import { after } from '#battle/emitters/stages';

/** px: a distance that is always enough; ms before a second run. */
const ANYWHERE = 9999;
const PAUSE = 350;

/** The record of a run, with the bullet that hurts on its way. */
function run(blow: Dash): Partial<chongzhuangprop> {
  const { way, speed, warn, radius, share, isTwice } = blow;
  const lifeTime = (1000 * way) / speed;
  const body = fire(fire_yuandi, {
    ...{ node_bullet: circle('foebody', radius), lifeTime, fireCount: 1 },
    sectionFire: isTwice
      ? after(lifeTime + PAUSE, fire(fire_chongzhuang, { ...run({ ...blow, isTwice: false }), fireCount: 1 }))
      : undefined,
  });
  return {
    ...{ ramDis: way, ramSpeed: speed, isOpenWarn: warn > 0, warnTime: warn, triggerDis: ANYWHERE },
    sectionFire: share ? after(warn, body) : undefined,
  };
}

/** Foes that run at the hero. */
export default fire(
  fire_chongzhuang,
  ...strikesOf('dash').map(({ ID, blow, first, every, within }) => ({
    ...run(blow),
    ...{ id: ID, firstTiggerTime: first, triggerTime: every, triggerDis: within || ANYWHERE },
  })),
);
