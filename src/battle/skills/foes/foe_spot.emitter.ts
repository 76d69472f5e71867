import type { Spot } from '#assets/res/config/balance/blows';
import { strikesOf } from '#assets/res/config/balance/strikes';
import { BULLET_PARENT_TYPE, SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import { circle } from '#battle/emitters/bulletnode';
import { DINGDIAN_CREATE_TYPE, type dingdianprop } from '#battle/emitters/dingdianprop';
import { fire_chongzhuang } from '#battle/emitters/fire_chongzhuang';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire, section } from '#battle/emitters/fireprefab';
import { after } from '#battle/emitters/stages';

const { 随机目标, 固定坐标 } = DINGDIAN_CREATE_TYPE;
/** px by which the blow is smaller than its warning: it strikes only those whose middle is inside. */
const MERCY = 30;
const ANYWHERE = 9999;
const INTERVAL = 80;
/** Milliseconds that a leap takes; it ends with the blow. */
const LEAP = 400;

const mark = ({ radius, warn, pull, lasts }: Spot): Partial<dingdianprop> => ({
  ...{ node_bullet: circle(pull ? 'foewhirl' : 'foeslam', radius - MERCY), parentType: BULLET_PARENT_TYPE.地图底层 },
  ...{ isOpenWarn: true, warnSize: { width: 2 * radius, height: 2 * radius }, warnTime: warn },
  ...{ lifeTime: lasts, adsorbVal: pull },
});

/** The second stage: the foe's leap to the place, or blows beside the first one. */
function company(blow: Spot) {
  const { beside, leap, warn } = blow;
  if (leap) {
    const way = { ramDis: leap, ramSpeed: (1000 * leap) / LEAP, triggerDis: ANYWHERE, fireCount: 1 };
    return after(warn - LEAP, fire(fire_chongzhuang, way));
  }
  if (!beside.length) return;
  const places = { createType: 固定坐标, createPosList: beside.map((x) => ({ x, y: 0 })), count: beside.length };
  const others = fire(fire_dingdian, { ...mark(blow), ...places, fireCount: 1 });
  return section(others, { sectionFireOppo: SECTION_FIRE_OPPO.子弹生成时触发 });
}

/** Foes that strike the hero's place, or many places. */
export default fire(
  fire_dingdian,
  ...strikesOf('spot').map(({ ID, blow, first, every, within }) => ({
    ...mark(blow),
    ...{ id: ID, firstTiggerTime: first, triggerTime: every, createType: 随机目标 },
    ...{ isCheckTriggerDis: !blow.rain, triggerDis: within || ANYWHERE, count: blow.rain || 1, interval: INTERVAL },
    sectionFire: company(blow),
  })),
);
