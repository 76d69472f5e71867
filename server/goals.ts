// Activities whose rows pay once each for something that was reached.
import type { ActivityRows } from '#net/link/protocol';
import type { Activity, Deed } from '#server/activities';
import { deeds } from '#server/deeds';
import { sendLetter } from '#server/modules/AwardCenter';
import type { Goods, Role } from '#server/role';
import { columns, demand, price } from '#server/rules';

/** The columns of a row's rewards. */
type Columns = readonly [id: string, count: string];
const USUAL: Columns = ['rewardid#', 'reward_number#'];

/** Rows by their numbers, from 1 on: `rows([[{ level: 10 }, [DIAMOND, 50]], ...])`. */
export const rows = (
  list: readonly (readonly [fields: object, ...goods: Goods[]])[],
  [id, count]: Columns = USUAL,
): ActivityRows =>
  Object.fromEntries(
    list.map(([fields, ...goods], i) => [i + 1, { number_1: i + 1, ...fields, ...columns(goods, id, count) }]),
  );

interface Goals extends Omit<Activity, 'requests' | 'ended'> {
  /** The request that claims a row. */
  claim: keyof NonNullable<Activity['requests']>;
  /** The column that the request names a row by. */
  by?: string;
  /** The columns of what a claim pays, if they have other names or follow from the record. */
  rewards?: Columns | ((record: Deed, row: Deed) => Columns);
  /** Whether a role may claim a row. */
  isReached(record: Deed, row: Deed): boolean;
  /** Whether it has, and what its record says from then on; a map `awardNum` by the rows' names, unless given. */
  isTaken?(record: Deed, row: Deed): boolean;
  take?(record: Deed, row: Deed): Deed;
}

/** What was reached and not taken comes by letter when the round ends. */
export function goals({ claim, by = 'number_1', rewards = USUAL, isReached, ...activity }: Goals): Activity {
  const { activity: id, activity_name: name } = activity.control;
  const {
    isTaken = (record: Deed, row: Deed) => !!record.awardNum?.[row[by]],
    take = (record: Deed, row: Deed) => ({ awardNum: { ...record.awardNum, [row[by]]: 1 } }),
  } = activity;
  const list: Deed[] = Object.values(activity.cases);
  const pay = (role: Role, row: Deed) => {
    const record = deeds.get(role, id);
    const columns = typeof rewards === 'function' ? rewards(record, row) : rewards;
    deeds.change(role, id, take(record, row));
    return price(row, ...columns);
  };
  return {
    ...activity,
    requests: {
      [claim]: (role: Role, _: Activity, key: number) => {
        const row = list.find((one) => one[by] === key);
        demand(row && isReached(deeds.get(role, id), row), 'activity_mission_not_completed');
        demand(!isTaken(deeds.get(role, id), row), 'activity_login_gift_dup');
        return { dropData: role.give(pay(role, row)) };
      },
    },
    ended(role) {
      const left = list.flatMap((row) => {
        const goods: Goods[] = [];
        while (isReached(deeds.get(role, id), row) && !isTaken(deeds.get(role, id), row)) goods.push(...pay(role, row));
        return goods;
      });
      if (left.length) sendLetter(role, name, `道友在${name}中尚有奖励未领，特为道友送来。`, left);
    },
  };
}
