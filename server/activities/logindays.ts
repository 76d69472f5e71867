import { BEAST_CAGE, CLOTH, DIAMOND, STAR_STONE } from '#data/goods';
import { ofDays } from '#server/activitykinds/counts';
import { goals, rows } from '#server/activitykinds/goals';
import type { Goods } from '#server/base/role';

/** For each day on which the player comes. */
const gifts: Goods[][] = [
  [
    [DIAMOND, 30],
    [CLOTH, 10],
  ],
  [
    [DIAMOND, 30],
    [BEAST_CAGE, 1],
  ],
  [
    [DIAMOND, 40],
    [CLOTH, 20],
    [STAR_STONE, 10],
  ],
  [
    [DIAMOND, 40],
    [BEAST_CAGE, 1],
  ],
  [
    [DIAMOND, 50],
    [CLOTH, 30],
    [STAR_STONE, 10],
  ],
  [
    [DIAMOND, 50],
    [BEAST_CAGE, 1],
  ],
  [
    [DIAMOND, 60],
    [CLOTH, 60],
    [STAR_STONE, 20],
  ],
];

export default goals({
  control: {
    activity: 10201,
    tp: 2,
    indexType: 101,
    activity_name: '登录好礼',
    desc: '日日登临，仙缘不断',
    activity_icon: 'activity/activity_2001',
  },
  from: 29,
  days: 7,
  every: 28,
  cases: rows(gifts.map((goods, i) => [{ number: i + 1, type: 1701, jump: 0 }, ...goods])),
  ...ofDays,
});
