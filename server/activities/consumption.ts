import { CLOTH, DIAMOND, INSTRUMENT_LOT, STAR_STONE } from '#data/goods';
import { deeds } from '#server/activitykinds/deeds';
import { goals, rows } from '#server/activitykinds/goals';
import { isCounted } from '#server/activitykinds/missions';

const INSTRUMENTS = 805;
/** Diamonds to spend before the fund opens. */
const COST = 300;

const cases = rows([
  [{ condType: INSTRUMENTS, condParam: 50, jump: 17 }, [INSTRUMENT_LOT, 2]],
  [{ condType: INSTRUMENTS, condParam: 100, jump: 17 }, [CLOTH, 40]],
  [{ condType: INSTRUMENTS, condParam: 150, jump: 17 }, [STAR_STONE, 40]],
  [{ condType: INSTRUMENTS, condParam: 200, jump: 17 }, [DIAMOND, 100]],
]);

export default goals({
  control: {
    activity: 30901,
    tp: 309,
    indexType: 101,
    bianhao: 5,
    activity_name: '惠心基金',
    desc: '所费皆有回报',
    activity_icon: 'activity/activity_2309',
    picture_resources: 'activity/activity_1309',
  },
  from: 22,
  days: 7,
  every: 28,
  cases,
  extras: { 1: { costNum: COST } },
  /** `accu`: diamonds spent; `value`: how often the player has drawn. */
  fresh: () => ({ accu: 0, value: 0, reward: {} }),
  spent(role, id, item, count) {
    if (item === DIAMOND) deeds.change(role, id, { accu: deeds.get(role, id).accu + count });
  },
  did(role, id, deed, times) {
    if (isCounted(INSTRUMENTS, deed)) deeds.change(role, id, { value: deeds.get(role, id).value + times });
  },

  claim: 'takeCostFundRebate',
  isReached: ({ accu, value }, { condParam }) => accu >= COST && value >= condParam,
  isTaken: ({ reward }, { number_1: key }) => !!reward[key],
  take: ({ reward }, { number_1: key }) => ({ reward: { ...reward, [key]: 1 } }),
});
