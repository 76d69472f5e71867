import { BEAST_CAGE, DIAMOND, INSTRUMENT_LOT, STAR_STONE } from '#data/goods';
import { deeds } from '#server/activitykinds/deeds';
import { goals, rows, tally } from '#server/activitykinds/goals';

const cases = rows([
  [{ type: 103, number: 5, jump: 0 }, [DIAMOND, 50]],
  [{ type: 102, number: 20, jump: 1 }, [DIAMOND, 50]],
  [{ type: 805, number: 120, jump: 17 }, [INSTRUMENT_LOT, 3]],
  [{ type: 806, number: 8, jump: 15 }, [BEAST_CAGE, 1]],
  [{ type: 908, number: 12, jump: 0 }, [STAR_STONE, 30]],
  [{ type: 2020, number: 5, jump: 0 }, [DIAMOND, 50], [42104, 1]],
]);

/** Counts what the player does in a week. */
export default goals({
  control: {
    activity: 10601,
    tp: 6,
    indexType: 101,
    bianhao: 5,
    activity_name: '七日勤修',
    desc: '勤修七日，必有所得',
    activity_icon: 'activity/activity_2006',
    picture_resources: 'activity/activity_1006',
  },
  from: 8,
  days: 7,
  every: 28,
  cases,
  fresh: () => ({}),
  did(role, id, deed, times) {
    const record = deeds.get(role, id);
    for (const [key, accu] of tally(cases, 'type', (row) => record[row]?.accu, deed, times)) {
      deeds.change(role, id, { [key]: { accu, awardNum: record[key]?.awardNum ?? 0 } });
    }
  },

  claim: 'takeJoinTimeAward',
  isReached: (record, { number_1: key, number }) => (record[key]?.accu ?? 0) >= number,
  isTaken: (record, { number_1: key }) => !!record[key]?.awardNum,
  take: (record, { number_1: key }) => ({ [key]: { ...record[key], awardNum: 1 } }),
});
