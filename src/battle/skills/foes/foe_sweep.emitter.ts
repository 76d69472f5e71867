import type { Sweep } from '#assets/res/config/balance/blows';
import { strikesOf } from '#assets/res/config/balance/strikes';
import { BULLET_PARENT_TYPE } from '#battle/emitters/baseprop';
import { box, circle, sector } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import { ANGLE_SYNC_TYPE } from '#battle/emitters/yuandiprop';
import { BULLET_WARN_TYPE } from '#data/commondefine';

/** px by which the blow is smaller than its warning: it strikes only those whose middle is inside. */
const MERCY = 30;
/** Degrees by which a sector is narrower than its warning. */
const NARROWER = 20;

/** The area that strikes, and its warning. */
function shapeOf({ reach, arc, width, warn }: Sweep) {
  const mercy = warn && MERCY;
  if (width) {
    const warnSize = { width: reach, height: width };
    return { node_bullet: box('foeline', reach, width - mercy), warnType: BULLET_WARN_TYPE.方形, warnSize };
  }
  const warnSize = { width: 2 * reach, height: arc };
  const isFan = arc < 360;
  return {
    node_bullet: isFan
      ? sector('foefan', reach - mercy, arc - NARROWER)
      : circle(warn ? 'foeslam' : 'foefire', reach - mercy),
    ...{ warnType: isFan ? BULLET_WARN_TYPE.扇形 : BULLET_WARN_TYPE.圆形, warnSize },
  };
}

/** Foes that strike from where they stand. */
export default fire(
  fire_yuandi,
  ...strikesOf('sweep').map(({ ID, blow, first, every, within, isAtFoes }) => ({
    ...shapeOf(blow),
    ...{ id: ID, firstTiggerTime: first, triggerTime: every, isCheckTriggerDis: within > 0, triggerDis: within },
    ...{
      count: blow.angles.length,
      angles: blow.angles,
      intervals: blow.delays,
      distance: blow.width && blow.reach / 2,
    },
    ...{ angleSyncType: ANGLE_SYNC_TYPE.同步朝向, isFollow: false, parentType: BULLET_PARENT_TYPE.地图底层 },
    ...{ lifeTime: blow.lasts, hurtDelay: blow.period, isOpenWarn: blow.warn > 0, warnTime: blow.warn },
    isCheckDamage: !isAtFoes,
  })),
);
