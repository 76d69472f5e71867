import { CLOTH, DIAMOND, GOLD, MIND_PAGE, SOUL_STONE, STAR_STONE } from '#data/goods';
import { DAY, dayOf } from '#data/tools/calendar';
import type { Activity } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { rows, sendLeft } from '#server/activitykinds/goals';
import { CARD_DAYS, missedDays } from '#server/activitykinds/monthcards';
import type { Goods } from '#server/base/role';
import { demand, price } from '#server/base/rules';

const [ID, PACK, name] = [13101, 5310068, '月度基金'];
const DAILY: Goods = [DIAMOND, 30];
/** Further rewards, by day modulo 5. */
const more: Goods[] = [
  [CLOTH, 20],
  [STAR_STONE, 20],
  [MIND_PAGE, 8],
  [SOUL_STONE, 12],
  [GOLD, 25_000],
];

const cases = rows(Array.from({ length: CARD_DAYS }, (_, i) => [{ ID: i + 1 }, DAILY, more[(i + 1) % more.length]]));
const goodsOf = (day: number) => price(cases[day], 'rewardid#', 'reward_number#');

export default {
  control: {
    activity: ID,
    tp: 31,
    indexType: 207,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: name,
    desc: '三十日，日日回礼',
    activity_icon: 'plate/moon@5',
    time_type: 0,
  },
  cases,
  extras: { 1: { cost: PACK } },
  fresh: () => ({ buy_time: 0, reward_time: 0 }),
  /** Days that nobody has claimed come by letter. After the last one it can be bought again. */
  newDay(role, id) {
    const { buy_time: bought, reward_time: taken } = deeds.get(role, id);
    if (!bought) return;
    const missed = missedDays(role, bought, taken);
    const now = role.world.now();
    if (dayOf(now) >= dayOf(bought) + CARD_DAYS) deeds.change(role, id, { buy_time: 0, reward_time: 0 });
    else if (missed.length) deeds.change(role, id, { reward_time: now - DAY });
    sendLeft(role, name, missed.flatMap(goodsOf));
  },
  sells(role, _, topupID) {
    demand(topupID === PACK, 'topup_illegal_topupid');
    demand(!deeds.get(role, ID).buy_time, 'activity_fund_already');
    deeds.change(role, ID, { buy_time: role.world.now(), reward_time: 0 });
    return [];
  },
  requests: {
    takeMonthFund(role, { control: { activity } }) {
      const { buy_time: bought, reward_time: taken } = deeds.get(role, activity);
      const today = dayOf(role.world.now());
      demand(bought, 'activity_fund_none');
      demand(!taken || dayOf(taken) < today, 'activity_mcard_dup');
      deeds.change(role, activity, { reward_time: role.world.now() });
      return { dropData: role.give(goodsOf(today - dayOf(bought) + 1)) };
    },
  },
} satisfies Activity;
