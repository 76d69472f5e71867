import { READY, TAKEN } from '#data/goalstate';
import { DIAMOND, GOLD, INSTRUMENT_LOT } from '#data/goods';
import { themeGoals } from '#server/activitykinds/deeds';
import { goals, rows, tally } from '#server/activitykinds/goals';
import { TICKET, themePage } from '#server/activitykinds/themes';

const [CHESTS, WINS, HURRIES, DRAWS, ALL] = [104, 102, 103, 805, 2020];

const cases = rows([
  [{ condType: ALL, number: 10 }, [TICKET, 10], [DIAMOND, 100]],
  [{ condType: CHESTS, number: 6, jump: 4 }, [TICKET, 3]],
  [{ condType: CHESTS, number: 14, jump: 4 }, [TICKET, 4]],
  [{ condType: CHESTS, number: 20, jump: 4 }, [TICKET, 5]],
  [{ condType: WINS, number: 20, jump: 1 }, [TICKET, 3]],
  [{ condType: WINS, number: 40, jump: 1 }, [TICKET, 4]],
  [{ condType: WINS, number: 60, jump: 1 }, [TICKET, 5]],
  [{ condType: HURRIES, number: 7 }, [TICKET, 3], [GOLD, 25_000]],
  [{ condType: HURRIES, number: 12 }, [TICKET, 3], [GOLD, 25_000]],
  [{ condType: DRAWS, number: 150, jump: 17 }, [INSTRUMENT_LOT, 2]],
  [{ condType: DRAWS, number: 300, jump: 17 }, [INSTRUMENT_LOT, 2]],
]);

/** The goals of a theme's fourteen days. */
export default goals({
  ...themePage({ activity: 30401, tp: 304, bianhao: 1, activity_name: '游历' }),
  cases,
  store: themeGoals,
  fresh: () => ({}),
  did(role, id, deed, times) {
    const record = themeGoals.get(role, id);
    for (const [key, v] of tally(cases, 'condType', (row) => record[row]?.v, deed, times)) {
      if (record[key]?.s !== TAKEN)
        themeGoals.change(role, id, { [key]: { v, s: v >= cases[key].number ? READY : 0 } });
    }
  },

  claim: 'takeThemeAward',
  isReached: (record, { number_1: key, number }) => (record[key]?.v ?? 0) >= number,
  isTaken: (record, { number_1: key }) => record[key]?.s === TAKEN,
  take: (record, { number_1: key }) => ({ [key]: { ...record[key], s: TAKEN } }),
});
