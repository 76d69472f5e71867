import { GOLD, GOLD_SAND } from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';
import { rows } from '#server/activitykinds/goals';
import { COSTS } from '#server/activitykinds/goldmine';
import type { Goods } from '#server/base/role';
import { rows as tableOf } from '#server/base/tables';

/** Gold from each free dig of a week, and sand from each of them. */
const [FREE, SAND] = [[21_000, 28_000, 35_000], 7];
/** Gold for each diamond that a dig costs. */
const WORTH = 1000;

/** Its rows are the digs of a day. Digging is a request of its own, in `server/activitykinds/goldmine.ts`. */
export default {
  control: {
    activity: 10401,
    tp: 104,
    indexType: 101,
    bianhao: 3,
    needLevel: 20,
    activity_name: '聚宝金矿',
    desc: '一锄一金，周周有得',
    activity_icon: 'activity/activity_2104',
    picture_resources: 'activity/activity_1104',
    time_type: 0,
  },
  get cases() {
    const paid = tableOf('costcount').filter(({ costType }) => costType === COSTS);
    return rows([
      ...FREE.map((gold): [object, ...Goods[]] => [{}, [GOLD, gold], [GOLD_SAND, SAND]]),
      ...paid.map(({ cost }): [object, ...Goods[]] => [{}, [GOLD, WORTH * cost], [GOLD_SAND, 1]]),
    ]);
  },
} satisfies Activity;
