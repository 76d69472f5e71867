// Activities in which goods are traded for other goods.
import { type Activity, type Deed, isOffered } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { rows } from '#server/activitykinds/goals';
import type { Goods } from '#server/base/role';
import { demand, price } from '#server/base/rules';

interface Trade {
  name: string;
  /** The price of one; `before`: the usual price, which is shown beside it. */
  cost: Goods;
  before?: number;
  times: number;
  quality?: number;
  /** Of these goods the player chooses one. */
  isOptional?: boolean;
  goods: Goods[];
  /** Further columns of its row. */
  fields?: object;
}

export const trades = (list: readonly Trade[]) =>
  rows(
    list.map(({ name, cost: [costID, count], before = count, times, quality = 4, isOptional, goods, fields }) => [
      {
        ...{ desc: name, costID, costNum: before, realCostNum: count, number_of_times: times, quality },
        ...{ optional: Number(isOptional ?? false), userLv: 1, ...fields },
      },
      ...goods,
    ]),
  );

export function exchange({ ...activity }: Omit<Activity, 'requests'>): Activity {
  return {
    fresh: () => ({}),
    ...activity,
    requests: {
      exchangeObject(role, { control: { activity: id }, cases }, key, choice) {
        const row: Deed = cases[key];
        demand(row && isOffered(role, row), 'common_game_praram');
        const done = deeds.get(role, id)[key] ?? 0;
        demand(done < row.number_of_times, 'activity_exchange_max');
        const goods = price(row, 'rewardid#', 'reward_number#');
        const chosen = row.optional ? goods.filter(([item]) => item === choice) : goods;
        demand(chosen.length, 'activity_join_choose');
        role.pay([[row.costID, row.realCostNum]], 'activity_exchange_cond');
        deeds.change(role, id, { [key]: done + 1 });
        return { dropData: role.give(chosen) };
      },
    },
  };
}
