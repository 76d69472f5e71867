import {
  BEAST_CAGE,
  CHEST_KEY,
  CLOTH,
  CULTIVATION,
  DIAMOND,
  GOLD,
  INSTRUMENT_LOT,
  MIND_PAGE,
  SENIOR_ORDER,
  STAR_STONE,
} from '#data/goods';
import { ofDays } from '#server/activitykinds/counts';
import { deeds } from '#server/activitykinds/deeds';
import { goals, rows } from '#server/activitykinds/goals';

const [ID, DAYS] = [12601, 7];

/** For each of the first seven days on which the player comes; it shows until all was taken. */
export default goals({
  control: {
    activity: ID,
    tp: 26,
    indexType: 100,
    activity_name: '七日登录',
    desc: '连来七日，宝物相迎',
    activity_icon: 'plate/sun@6',
  },
  isFor: (role) => deeds.of(role)[ID]?.take.length !== DAYS,
  days: DAYS,
  claimDays: DAYS,
  cases: rows([
    [{}, [INSTRUMENT_LOT, 3], [DIAMOND, 30]],
    [{}, [SENIOR_ORDER, 2], [DIAMOND, 30], [CULTIVATION, 600], [GOLD, 8000]],
    [{}, [BEAST_CAGE, 1], [DIAMOND, 30]],
    [{}, [CHEST_KEY, 2], [CLOTH, 20]],
    [{}, [46201, 1], [GOLD, 10_000]],
    [{}, [STAR_STONE, 40], [MIND_PAGE, 20]],
    [{}, [46301, 1], [DIAMOND, 60], [INSTRUMENT_LOT, 2]],
  ]),
  ...ofDays,
});
