import { SECTION_FIRE_OPPO } from '#battle/emitters/baseprop';
import { circle, sector } from '#battle/emitters/bulletnode';
import { fire_dingdian } from '#battle/emitters/fire_dingdian';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire, section } from '#battle/emitters/fireprefab';
import { ANGLE_SYNC_TYPE } from '#battle/emitters/yuandiprop';

const swords = fire(fire_dingdian, {
  fireCount: 1,
  node_bullet: circle('wanjian', 64),
  count: 24,
  interval: 50,
  isOpenWarn: true,
  warnTime: 200,
  lifeTime: 300,
});

/** One cut all around, then swords from the sky. */
export default fire(fire_yuandi, {
  id: 1,
  fireCount: 1,
  node_bullet: sector('duanyue', 420, 150),
  count: 2,
  angles: [0, 180, 90],
  intervals: [0, 120, 240],
  angleSyncType: ANGLE_SYNC_TYPE.同步朝向,
  isFollow: false,
  lifeTime: 260,
  sectionFire: section(swords, {
    sectionFireOppo: SECTION_FIRE_OPPO.发射器触发时触发,
    firstTiggerTime: 300,
    dmgFactor: 5000,
  }),
});
