import { BEAST_CAGE, CLOTH } from '#data/goods';
import { ofRecharges } from '#server/activitykinds/counts';
import { deeds } from '#server/activitykinds/deeds';
import { goals, rows, sendLeft } from '#server/activitykinds/goals';

/** Rewards for the recharges of a day; those that weren't taken are sent at midnight. */
const recharges = goals({
  control: {
    activity: 12501,
    tp: 25,
    indexType: 209,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '每日充值',
    desc: '每日一充，日日有礼',
    activity_icon: 'plate/coins-pile@6',
  },
  from: 15,
  days: 7,
  every: 28,
  cases: rows([
    [{ Recharge_number: 6 }, [CLOTH, 20]],
    [{ Recharge_number: 30 }, [BEAST_CAGE, 1]],
  ]),
  ...ofRecharges,
});

export default {
  ...recharges,
  newDay(role, id) {
    sendLeft(role, recharges.control.activity_name, recharges.left!(role));
    deeds.change(role, id, { accu: 0, awardNum: {} });
  },
} satisfies typeof recharges;
