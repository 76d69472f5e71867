import { goals, rows } from '#server/activitykinds/goals';
import { deeds } from '#server/base/deeds';

const DIAMOND = 43002;

/** For each of the first seven days on which the player comes. */
export default goals({
  control: {
    activity: 12601,
    tp: 26,
    indexType: 100,
    activity_name: '七日登录',
    desc: '连来七日，宝物相迎',
    activity_icon: 'plate/sun@6',
  },
  days: 7,
  claimDays: 7,
  cases: rows([
    [{}, [41005, 3], [DIAMOND, 50]],
    [{}, [45002, 2], [DIAMOND, 50]],
    [{}, [41001, 2], [DIAMOND, 50]],
    [{}, [41002, 3], [40401, 20]],
    [{}, [46201, 1], [43001, 10_000]],
    [{}, [40103, 40], [40304, 20]],
    [{}, [46301, 1], [DIAMOND, 100], [41005, 5]],
  ]),
  fresh: () => ({ day: 0, take: [] }),
  newDay: (role, id) => deeds.change(role, id, { day: deeds.get(role, id).day + 1 }),

  claim: 'takeLoginGift',
  isReached: ({ day }, row) => day >= row.number_1,
  isTaken: ({ take }, row) => take.includes(row.number_1),
  take: ({ take }, row) => ({ take: [...take, row.number_1] }),
});
