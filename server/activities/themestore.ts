import { CAMP_ORDER, CLOTH, INSTRUMENT_LOT, SENIOR_ORDER } from '#data/goods';
import { deeds } from '#server/activitykinds/deeds';
import { exchange, trades } from '#server/activitykinds/exchanges';
import { TICKET, themePage } from '#server/activitykinds/themes';
import type { Goods } from '#server/base/role';

const ID = 30601;

/** New goods: some come with each theme, others a week later, and all of them stay. */
type News = readonly [name: string, cost: number, times: number, ...goods: Goods[]];

const fashion = (name: string, id: number, cost = 80): News => [name, cost, 1, [id, 1]];
/** One weapon for each way to fight. */
const weapons = (name: string, first: number, cost?: number): News[] =>
  ['刀', '杖', '扇', '飞剑', '锤'].map((kind, i) => fashion(name + kind, first + 5 * i, cost));
const souls = (name: string, id: number): News => [name, 80, 4, [id, 10]];

/** The new goods of each week, from the second one on. */
const news: (News | News[])[] = [
  fashion('玄冥道袍', 46203),
  ['天机匣', 20, 2, [42106, 1]],
  fashion('玄冥灵驹', 46303),
  ['阵营招募令', 24, 5, [CAMP_ORDER, 1]],
  fashion('玄冥羽翼', 46403),
  souls('赤松魂玉', 47009),
  fashion('玄冥真气', 46503),
  fashion('太初灵驹', 46305, 160),
  fashion('玄冥道韵', 46603),
  souls('紫烟魂玉', 47010),
  fashion('紫电道袍', 46204),
  ['仙缘宝箱', 15, 3, [42105, 1]],
  fashion('紫电羽翼', 46404),
  weapons('太初', 46105, 160),
  fashion('紫电真气', 46504),
  fashion('太初羽翼', 46405, 160),
  fashion('紫电道韵', 46604),
  souls('南星魂玉', 47011),
  weapons('玄冥', 46103),
  fashion('太初真气', 46505, 160),
  weapons('紫电', 46104),
  souls('寒江魂玉', 47012),
  fashion('太初道袍', 46205, 160),
  fashion('太初道韵', 46605, 160),
  fashion('紫电灵驹', 46304),
];

const always: News[] = [
  ['法器灵签', 6, 10, [INSTRUMENT_LOT, 1]],
  ['流云锦', 1, 20, [CLOTH, 10]],
  ['高级招募令', 15, 2, [SENIOR_ORDER, 1]],
];

const trade = ([name, cost, times, ...goods]: News, fromDay = 0) => ({
  name,
  cost: [TICKET, cost] as Goods,
  times,
  quality: cost >= 160 ? 7 : cost >= 80 ? 6 : 4,
  goods,
  fields: { fromDay },
});

const isOne = (one: News | News[]): one is News => typeof one[0] === 'string';
const cases = trades([
  ...news.flatMap((one, i) => (isOne(one) ? [one] : one).map((goods) => trade(goods, 8 + 7 * i))).reverse(),
  ...always.map((one) => trade(one)),
]);

/** Takes the tickets of all themes. The newest goods come first. */
export default exchange({
  ...themePage({ activity: ID, tp: 306, bianhao: 3, activity_name: '集市' }),
  cases,
  /** Purchases of fashions are remembered, because each is sold only once. */
  fresh(role) {
    const before = deeds.of(role)[ID] ?? {};
    return Object.fromEntries(Object.entries(before).filter(([key]) => cases[key].number_of_times === 1));
  },
});
