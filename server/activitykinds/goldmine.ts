// The gold mine: a few free digs a day, and dearer ones after them.
import { DIAMOND, GOLD, GOLD_SAND } from '#data/goods';
import type { ActivityDailyRecord } from '#net/link/protocol';
import { activityOf } from '#server/activitykinds/calendar';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { demand, rowOf } from '#server/base/rules';
import { vipRights } from '#server/player/vip';

const ACTIVITY = 10401;
/** Their prices in `costcount`. */
const COSTS = 801;
/** What the free ones bring. */
const FREE = [3000, 4000, 5000];
/** Gold for each diamond that a dig costs. */
const WORTH = 1000;

export const goldMine = new Progress<NonNullable<ActivityDailyRecord['goldMineDB']>>(
  () => ({ digNum: 0, digTime: 0, digRound: 0, digAccu: 0 }),
  (role, goldMineDB) => role.push('ActivityDaily', 'onUpdateDailyDB', { goldMineDB }),
);

export function dig(role: Role) {
  activityOf(role, ACTIVITY);
  const { digNum, digAccu } = goldMine.of(role);
  const paid = digNum + 1 - FREE.length;
  demand(paid <= vipRights(role).moneyTreeBuyTimes, 'common_game_praram');
  const cost = paid > 0 ? rowOf('costcount', { costType: COSTS, count: paid }, 'common_game_config').cost : 0;
  if (cost) role.pay([[DIAMOND, cost]]);
  goldMine.change(role, { digNum: digNum + 1, digAccu: digAccu + 1, digTime: role.world.now() });
  const gold = cost ? WORTH * cost : FREE[digNum];
  return {
    dropData: role.give([
      [GOLD, gold],
      [GOLD_SAND, 1],
    ]),
  };
}
