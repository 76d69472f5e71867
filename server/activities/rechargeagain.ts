import { BEAST_CAGE, CLOTH } from '#data/goods';
import { dayOf } from '#data/tools/calendar';
import { activityOf, firstDayOf } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { goals, rows } from '#server/activitykinds/goals';
import type { Goods } from '#server/base/role';

const gift: Goods[] = [
  [BEAST_CAGE, 1],
  [CLOTH, 20],
];

/** Counts the days on which enough was recharged. */
export default goals({
  control: {
    activity: 11401,
    tp: 114,
    indexType: 209,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '连充有礼',
    desc: '任选三日，日日有礼',
    activity_icon: 'plate/calendar@6',
  },
  from: 29,
  days: 7,
  every: 28,
  cases: rows(
    [1, 2, 3].map((day_num) => [{ day_num, Recharge_number: 30, number_of_times: 1, optional: 0, userLv: 1 }, ...gift]),
  ),
  fresh: () => ({ topup: {}, received: {} }),
  paid(role, id, yuan) {
    const { topup } = deeds.get(role, id);
    const day = dayOf(role.world.now()) - firstDayOf(role, activityOf(role, id)) + 1;
    deeds.change(role, id, { topup: { ...topup, [day]: (topup[day] ?? 0) + yuan } });
  },

  claim: 'takeTopupAccuSignInReward',
  by: 'day_num',
  isReached: ({ topup, received }, { day_num: days, Recharge_number: amount }) => {
    const asked = amount * ((received[days] ?? 0) + 1);
    return Object.values<number>(topup).filter((paid) => paid >= asked).length >= days;
  },
  isTaken: ({ received }, { day_num: days, number_of_times: most }) => (received[days] ?? 0) >= most,
  take: ({ received }, { day_num: days }) => ({ received: { ...received, [days]: (received[days] ?? 0) + 1 } }),
});
