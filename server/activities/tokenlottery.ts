import type { Activity } from '#server/activities';
import { chances, entries, type Lot, lotColumns } from '#server/activitykinds/lots';
import { scores } from '#server/activitykinds/scores';
import type { Goods } from '#server/base/role';
import { columns } from '#server/base/rules';
import { payPlace } from '#server/rankings/settlements';
import { ranked } from '#server/rankings/standings';

const ID = 11501;
const DAYS = 7;
const LANTERN = 45007;

/** What lanterns bring, and how likely; each list has two places in the sky. The second one is what all hope for. */
const prizes: Lot[][] = [
  [
    [40103, 20, 60],
    [40401, 15, 60],
    [40304, 10, 60],
    [40101, 5, 60],
    [43202, 600, 60],
    [43001, 10_000, 80],
  ],
  [
    [43002, 100, 6],
    [45002, 2, 16],
    [42003, 1, 10],
    [45006, 1, 12],
    [42106, 1, 6],
    [43002, 888, 1],
  ],
  [
    [41002, 1, 50],
    [41001, 1, 60],
    [41005, 2, 60],
    [42001, 1, 80],
    [40013, 1, 80],
    [41003, 1, 50],
  ],
];

/** By score. */
const boxes: Record<number, Goods[]> = {
  50: [
    [LANTERN, 1],
    [43001, 10_000],
  ],
  100: [
    [43002, 20],
    [41005, 3],
  ],
  300: [
    [43002, 100],
    [40103, 60],
    [41001, 3],
  ],
  600: [
    [45002, 3],
    [40401, 80],
    [42104, 1],
  ],
  1000: [
    [43002, 300],
    [42105, 2],
    [45006, 2],
  ],
  2000: [
    [43002, 600],
    [42106, 3],
    [45002, 10],
    [41005, 50],
  ],
};

/** For these places, the last one and the first one, at the end. */
const ranks: [last: number, first: number, ...goods: Goods[]][] = [
  [1, 1, [43002, 1000], [45002, 10], [42106, 5], [42105, 5]],
  [2, 2, [43002, 700], [45002, 7], [42106, 3], [42105, 3]],
  [3, 3, [43002, 500], [45002, 5], [42106, 2], [42105, 2]],
  [10, 4, [43002, 300], [45002, 3], [42105, 1]],
  [20, 11, [43002, 150], [45002, 1]],
];
const LEAST_SCORE = 100;

const reward = (goods: readonly Goods[]) => columns(goods, 'rewardid#', 'reward_number#');
const extras = [
  ...Object.entries(boxes).map(([score, goods], i) => ({
    rewardType: 1,
    number_1: i + 1,
    param1: Number(score),
    ...reward(goods),
  })),
  ...ranks.map(([param1, param2, ...goods], i) => ({
    rewardType: 2,
    number_1: i + 1,
    param1,
    param2,
    ...reward(goods),
  })),
];

export default {
  control: {
    activity: ID,
    tp: 115,
    needLevel: 18,
    indexType: 215,
    indexType2: 3,
    modeltype: 3,
    indexTypeIcon2: 'asian-lantern@gold',
    activity_name: '千灯祈愿',
    desc: '每日赠灯两盏，盏盏皆有所得',
    activity_icon: 'plate/asian-lantern@5',
  },
  from: 22,
  days: DAYS,
  every: 28,
  daily: [[LANTERN, 2]],
  get cases() {
    return entries({
      draw_item_id: LANTERN,
      draw_one_cost: 1,
      draw_ten_cost: 10,
      draw_desc: `每盏灯带回一份奖励：\n${chances(prizes.flat())}`,
      list_min_score: LEAST_SCORE,
      ...Object.assign({}, ...prizes.map((list, i) => lotColumns(list, i + 1))),
    });
  },
  extras: Object.fromEntries(extras.map((row, i) => [i + 1, row])),

  fresh: () => ({ score: 0, rewarded: [] }),
  ended(role) {
    const { own } = ranked(role, { ...scores(role.world, ID, DAYS), least: LEAST_SCORE }, ({ rank }) => rank);
    const rewards = ranks.map(([rankMax, rankMin, ...goods]) => ({
      rankMin,
      rankMax,
      ...columns(goods, 'reward#', 'num#'),
    }));
    payPlace(role, '千灯祈愿', own, rewards);
  },
} satisfies Activity;
