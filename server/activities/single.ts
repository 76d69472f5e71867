import { BEAST_CAGE, CLOTH, GOLD, INSTRUMENT_LOT } from '#data/goods';
import { deeds } from '#server/activitykinds/deeds';
import { goals, rows } from '#server/activitykinds/goals';

/** Each single recharge of a row's amount pays its reward, a limited number of times. */
export default goals({
  control: {
    activity: 10311,
    tp: 3,
    indexType: 102,
    bianhao: 3,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '单笔有礼',
    desc: '一笔一礼，笔笔不空',
    activity_icon: 'activity/activity_2003',
    picture_resources: 'activity/activity_1003',
  },
  from: 22,
  days: 7,
  every: 28,
  cases: rows([
    [{ Recharge_number: 6, number_of_times: 3, userLv: 1 }, [CLOTH, 20]],
    [{ Recharge_number: 30, number_of_times: 3, userLv: 1 }, [BEAST_CAGE, 1], [CLOTH, 20]],
    [{ Recharge_number: 98, number_of_times: 2, userLv: 1 }, [INSTRUMENT_LOT, 5], [GOLD, 40_000]],
    [{ Recharge_number: 198, number_of_times: 1, userLv: 1 }, [INSTRUMENT_LOT, 11]],
    [{ Recharge_number: 328, number_of_times: 1, userLv: 1 }, [INSTRUMENT_LOT, 18], [GOLD, 20_000]],
    [{ Recharge_number: 648, number_of_times: 1, userLv: 1 }, [INSTRUMENT_LOT, 36]],
  ]),
  fresh: () => ({ complete: {}, awardNum: {} }),
  paid(role, id, yuan) {
    const { complete } = deeds.get(role, id);
    deeds.change(role, id, { complete: { ...complete, [yuan]: (complete[yuan] ?? 0) + 1 } });
  },

  claim: 'takeTopupOnceAward',
  isReached: ({ complete, awardNum }, { number_1: key, Recharge_number: amount }) =>
    (complete[amount] ?? 0) > (awardNum[key] ?? 0),
  isTaken: ({ awardNum }, { number_1: key, number_of_times: most }) => (awardNum[key] ?? 0) >= most,
  take: ({ awardNum }, { number_1: key }) => ({ awardNum: { ...awardNum, [key]: (awardNum[key] ?? 0) + 1 } }),
});
