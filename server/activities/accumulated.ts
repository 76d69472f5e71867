import { BEAST_CAGE, CLOTH, GOLD, INSTRUMENT_LOT } from '#data/goods';
import { ofRecharges } from '#server/activitykinds/counts';
import { goals, rows } from '#server/activitykinds/goals';

export default goals({
  control: {
    activity: 10402,
    tp: 4,
    indexType: 102,
    bianhao: 3,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '累充有礼',
    desc: '本周所充，累计有礼',
    activity_icon: 'activity/activity_2004',
    picture_resources: 'activity/activity_1004',
  },
  from: 8,
  days: 7,
  every: 28,
  cases: rows([
    [{ Recharge_number: 6, userLv: 1 }, [CLOTH, 20]],
    [{ Recharge_number: 30, userLv: 1 }, [BEAST_CAGE, 1]],
    [{ Recharge_number: 98, userLv: 1 }, [INSTRUMENT_LOT, 3], [GOLD, 70_000]],
    [{ Recharge_number: 198, userLv: 1 }, [INSTRUMENT_LOT, 5], [GOLD, 50_000]],
    [{ Recharge_number: 328, userLv: 1 }, [INSTRUMENT_LOT, 7], [GOLD, 20_000]],
    [{ Recharge_number: 648, userLv: 1 }, [INSTRUMENT_LOT, 17], [GOLD, 70_000]],
  ]),
  ...ofRecharges,
});
