// The gold mine: a few free digs a week; after them each dig of a day costs more than the last.
import { DIAMOND } from '#data/goods';
import { DAY, weekOf } from '#data/tools/calendar';
import type { ActivityDailyRecord } from '#net/link/protocol';
import { activityOf } from '#server/activitykinds/calendar';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { demand, price, rowOf } from '#server/base/rules';
import { vipRights } from '#server/player/vip';

const ACTIVITY = 10401;
/** Their prices in `costcount`. */
export const COSTS = 801;
const FREE = 3;

export const goldMine = new Progress<NonNullable<ActivityDailyRecord['goldMineDB']>>(
  () => ({ digNum: 0, digTime: 0, digRound: 0, digAccu: 0 }),
  (role, goldMineDB) => role.push('ActivityDaily', 'onUpdateDailyDB', { goldMineDB }),
);

/** Its weeks begin on Thursdays; other weekly gifts come on Mondays. */
const digWeek = (seconds: number) => weekOf(seconds - 3 * DAY);

/** Called on each day: the paid digs are counted anew, and in a new week the free ones, too. */
export function renewDigs(role: Role): void {
  const { digNum, digTime } = goldMine.of(role);
  const isNewWeek = digWeek(digTime) < digWeek(role.world.now());
  goldMine.change(role, { digNum: isNewWeek ? 0 : Math.min(digNum, FREE) });
}

export function dig(role: Role) {
  const { cases } = activityOf(role, ACTIVITY);
  const { digNum, digAccu } = goldMine.of(role);
  const paid = digNum + 1 - FREE;
  demand(paid <= vipRights(role).moneyTreeBuyTimes, 'common_game_praram');
  if (paid > 0) {
    role.pay([[DIAMOND, rowOf('costcount', { costType: COSTS, count: paid }, 'common_game_config').cost]]);
  }
  goldMine.change(role, { digNum: digNum + 1, digAccu: digAccu + 1, digTime: role.world.now() });
  return { dropData: role.give(price(cases[digNum + 1], 'rewardid#', 'reward_number#')) };
}
