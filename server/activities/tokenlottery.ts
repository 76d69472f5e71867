import {
  BEAST_CAGE,
  BEAST_EXPERIENCE,
  CHEST_KEY,
  CLOTH,
  DIAMOND,
  GEAR_KEY,
  GOLD,
  GRADE_STONE,
  INSTRUMENT_LOT,
  LANTERN,
  LARGE_STAMINA_PILL,
  MIND_PAGE,
  SENIOR_ORDER,
  SMALL_STAMINA_PILL,
  STAR_STONE,
  TREASURE_ORDER,
} from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { chances, entries, type Lot, lotColumns } from '#server/activitykinds/lots';
import { scores } from '#server/activitykinds/scores';
import type { Goods } from '#server/base/role';
import { columns } from '#server/base/rules';
import { payPlace } from '#server/rankings/settlements';
import { ranked } from '#server/rankings/standings';

const ID = 11501;
const DAYS = 7;

/** Prizes with their weights: three lists, each with two places in the sky. The second list has the best prizes. */
const prizes: Lot[][] = [
  [
    [STAR_STONE, 20, 60],
    [CLOTH, 15, 60],
    [MIND_PAGE, 10, 60],
    [GRADE_STONE, 5, 60],
    [BEAST_EXPERIENCE, 600, 60],
    [GOLD, 10_000, 80],
  ],
  [
    [DIAMOND, 100, 6],
    [SENIOR_ORDER, 2, 16],
    [LARGE_STAMINA_PILL, 1, 10],
    [TREASURE_ORDER, 1, 12],
    [42106, 1, 6],
    [DIAMOND, 888, 1],
  ],
  [
    [CHEST_KEY, 1, 50],
    [BEAST_CAGE, 1, 60],
    [INSTRUMENT_LOT, 2, 60],
    [SMALL_STAMINA_PILL, 1, 80],
    [40013, 1, 80],
    [GEAR_KEY, 1, 50],
  ],
];

/** Boxes by the score that they need. */
const boxes: Record<number, Goods[]> = {
  50: [
    [LANTERN, 1],
    [GOLD, 10_000],
  ],
  100: [
    [DIAMOND, 20],
    [INSTRUMENT_LOT, 3],
  ],
  300: [
    [DIAMOND, 100],
    [STAR_STONE, 60],
    [BEAST_CAGE, 3],
  ],
  600: [
    [SENIOR_ORDER, 3],
    [CLOTH, 80],
    [42104, 1],
  ],
  1000: [
    [DIAMOND, 300],
    [42105, 2],
    [TREASURE_ORDER, 2],
  ],
  2000: [
    [DIAMOND, 600],
    [42106, 3],
    [SENIOR_ORDER, 10],
    [INSTRUMENT_LOT, 50],
  ],
};

/** The ranking's prizes at the end, for the places from `first` to `last`. */
const ranks: [last: number, first: number, ...goods: Goods[]][] = [
  [1, 1, [DIAMOND, 1000], [SENIOR_ORDER, 10], [42106, 5], [42105, 5]],
  [2, 2, [DIAMOND, 700], [SENIOR_ORDER, 7], [42106, 3], [42105, 3]],
  [3, 3, [DIAMOND, 500], [SENIOR_ORDER, 5], [42106, 2], [42105, 2]],
  [10, 4, [DIAMOND, 300], [SENIOR_ORDER, 3], [42105, 1]],
  [20, 11, [DIAMOND, 150], [SENIOR_ORDER, 1]],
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
  left(role) {
    const { score, rewarded } = deeds.get(role, ID);
    return Object.entries(boxes).flatMap(([least, goods], i) =>
      score >= Number(least) && !rewarded.includes(i + 1) ? goods : [],
    );
  },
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
