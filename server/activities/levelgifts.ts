import { DIAMOND, INSTRUMENT_LOT } from '#data/goods';
import { deeds } from '#server/activitykinds/deeds';
import { goals, rows } from '#server/activitykinds/goals';
import type { Goods } from '#server/base/role';

const COLUMNS = ['rewardID#', 'rewardNum#'] as const;
const ID = 11701;

/** For each ten levels: first a box of choice, later lots. */
const gifts = Array.from({ length: 11 }, (_, i): [object, ...Goods[]] => {
  const level = 10 * (i + 1);
  const goods: Goods[] = i < 6 ? [[42142 + i, 1], [DIAMOND, 30]] : [[INSTRUMENT_LOT, 10], [DIAMOND, 100]]; // biome-ignore format: a gift a half
  return [{ level, type: 1005 }, ...goods];
});

export default goals({
  control: {
    activity: ID,
    tp: 17,
    indexType: 101,
    bianhao: 2,
    activity_name: '升级有礼',
    desc: '每长十级，一份厚礼',
    activity_icon: 'activity/activity_2017',
    picture_resources: 'activity/activity_1017',
    time_type: 0,
  },
  cases: rows(gifts, COLUMNS),
  fresh: (role) => ({ level: role.record.level, take: {} }),
  levelUp: (role, id) => deeds.change(role, id, { level: role.record.level }),

  claim: 'takeRoleLevelGift',
  by: 'level',
  rewards: COLUMNS,
  isReached: ({ level }, row) => level >= row.level,
  isTaken: ({ take }, row) => !!take[row.level],
  take: ({ take }, row) => ({ take: { ...take, [row.level]: 1 } }),
});
