import {
  BEAST_CAGE,
  BEAST_EXPERIENCE,
  CHEST_KEY,
  CLOTH,
  DIAMOND,
  GOLD,
  GRADE_STONE,
  INSTRUMENT_LOT,
  METHOD_PAGE,
  MIND_PAGE,
  MOUNT_EXPERIENCE,
  SOUL_STONE,
  STAR_STONE,
  WING_EXPERIENCE,
} from '#data/goods';
import { weekOf } from '#data/tools/calendar';
import type { Activity, Deed } from '#server/activitykinds/calendar';
import { purchases } from '#server/activitykinds/deeds';
import { rows, sendLeft } from '#server/activitykinds/goals';
import type { Goods } from '#server/base/role';
import { anyOf, demand, idsIn, price } from '#server/base/rules';

/** The things to choose from, and how many of each the pack holds. The free gift is a quarter of one thing. */
const choices: Goods[] = [
  [STAR_STONE, 24],
  [CLOTH, 20],
  [MIND_PAGE, 8],
  [SOUL_STONE, 12],
  [GRADE_STONE, 4],
  [METHOD_PAGE, 60],
  [GOLD, 32_000],
  [BEAST_EXPERIENCE, 600],
  [MOUNT_EXPERIENCE, 4800],
  [WING_EXPERIENCE, 4800],
];
const [SLOTS, SHARE] = [4, 4];
const PACK = 5300006;
const [FREE_SCORE, PACK_SCORE] = [10, 20];
const [ID, name] = [13701, '自选好礼'];

const boxes = rows(
  [
    [{ id: 1, score: 30 }, [DIAMOND, 20]],
    [{ id: 2, score: 70 }, [CHEST_KEY, 1], [GOLD, 10_000]],
    [{ id: 3, score: 140 }, [INSTRUMENT_LOT, 1]],
    [{ id: 4, score: 210 }, [BEAST_CAGE, 1]],
  ],
  ['item#', 'num#'],
);

/** The boxes that are reached and still closed. */
const reached = ({ score, progress }: Deed): Deed[] =>
  Object.values(boxes).filter((box: Deed) => box.score > progress && box.score <= score);

const goodsOf = (open: readonly Deed[]): Goods[] => open.flatMap((box) => price(box, 'item#', 'num#'));

const chosen = ({ optional }: Deed): Goods[] => optional.map((place: number) => choices[place - 1]);

export default {
  control: {
    activity: ID,
    tp: 37,
    indexType: 101,
    bianhao: 2,
    needLevel: 16,
    activity_name: name,
    desc: '四宝自选，日日有礼',
    activity_icon: 'activity/activity_2037',
    picture_resources: 'activity/activity_1037',
  },
  // In the weeks without a wheel or a tower, so that there is a daily gift in each week.
  from: 22,
  days: 14,
  every: 28,
  // Places count from 1, so that index 0 is never offered.
  cases: {
    1: {
      choice_item: [0, ...choices.map(([item]) => item)],
      buy_number: [0, ...choices.map(([, count]) => count)],
      cost: PACK,
      free_score: FREE_SCORE,
      buy_score: PACK_SCORE,
    },
  },
  extras: boxes,
  store: purchases,
  fresh: (role) => ({
    score: 0,
    progress: 0,
    reward: 0,
    buy: 0,
    optional: Array(SLOTS).fill(0),
    week: weekOf(role.world.now()),
  }),

  /** The choice stays; points and boxes begin anew on Mondays. */
  newDay(role) {
    const record = purchases.get(role, ID);
    const week = weekOf(role.world.now());
    purchases.change(role, ID, { reward: 0, buy: 0 });
    if (week === record.week) return;
    const left = reached(record);
    purchases.change(role, ID, { score: 0, progress: 0, week });
    sendLeft(role, name, goodsOf(left));
  },

  left: (role) => goodsOf(reached(purchases.get(role, ID))),

  requests: {
    dailyOptionalChooseItem(role, _, list) {
      const optional = idsIn(list);
      demand(optional.length === SLOTS && optional.every((place) => choices[place - 1]), 'activity_join_choose');
      demand(!purchases.get(role, ID).reward, 'activity_login_gift_dup');
      purchases.change(role, ID, { optional });
      return {};
    },

    dailyOptionalFreeReward(role) {
      const record = purchases.get(role, ID);
      demand(!record.reward, 'activity_login_gift_dup');
      demand(record.optional.every(Boolean), 'activity_join_choose');
      purchases.change(role, ID, { reward: 1, score: record.score + FREE_SCORE });
      const [item, count] = anyOf(chosen(record));
      return { dropData: role.give([[item, count / SHARE]]) };
    },

    dailyOptionalScoreReward(role) {
      const record = purchases.get(role, ID);
      const open = reached(record);
      demand(open.length, 'activity_mission_not_completed');
      purchases.change(role, ID, { progress: open.at(-1).score });
      return { dropData: role.give(goodsOf(open)) };
    },
  },

  sells(role, _, topupID) {
    const record = purchases.get(role, ID);
    demand(topupID === PACK, 'topup_illegal_topupid');
    demand(record.reward && !record.buy, 'activity_package_exist');
    purchases.change(role, ID, { buy: 1, score: record.score + PACK_SCORE });
    return chosen(record);
  },
} satisfies Activity;
