// Activities in which each row pays once for a goal that was reached.
import type { ActivityRows } from '#net/link/protocol';
import type { Activity, Deed } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { isCounted } from '#server/activitykinds/missions';
import type { Deed as Happening } from '#server/base/happenings';
import type { Goods, Role } from '#server/base/role';
import { columns, demand, price } from '#server/base/rules';
import { sendLetter } from '#server/player/letters';

/** The columns of a row's rewards. */
type Columns = readonly [id: string, count: string];
export const USUAL: Columns = ['rewardid#', 'reward_number#'];

/** Rows by their numbers, from 1 on: `rows([[{ level: 10 }, [DIAMOND, 50]], ...])`. */
export const rows = (
  list: readonly (readonly [fields: object, ...goods: Goods[]])[],
  [id, count]: Columns = USUAL,
): ActivityRows =>
  Object.fromEntries(
    list.map(([fields, ...goods], i) => [i + 1, { number_1: i + 1, ...fields, ...columns(goods, id, count) }]),
  );

/** The type of a mission that counts the other goals. */
const ALL = 2020;

/**
 * The counts that a deed changes, by the rows' `number_1`. `type`: the column with the kind of mission; the column
 * `number` is the goal.
 */
export function tally(
  cases: ActivityRows,
  type: string,
  counted: (key: number) => number | undefined,
  deed: Happening,
  times: number,
): [key: number, count: number][] {
  const list: Deed[] = Object.values(cases);
  const before = (row: Deed) => counted(row.number_1) ?? 0;
  const counts = new Map(list.map((row) => [row, before(row) + (isCounted(row[type], deed) ? times : 0)]));
  for (const row of list.filter((one) => one[type] === ALL)) {
    counts.set(row, list.filter((one) => one !== row && counts.get(one)! >= one.number).length);
  }
  return [...counts].filter(([row, count]) => count !== before(row)).map(([row, count]) => [row.number_1, count]);
}

/** Sends rewards that weren't taken in time by letter. */
export function sendLeft(role: Role, name: string, left: Goods[]): void {
  if (left.length) sendLetter(role, name, `道友在${name}中尚有奖励未领，特为道友送来。`, left);
}

export interface Goals extends Omit<Activity, 'requests' | 'left'> {
  /** The request that claims a row. */
  claim: keyof NonNullable<Activity['requests']>;
  /** The column that the request names a row by. */
  by?: string;
  /** The columns of the rewards, if they aren't the usual ones or depend on the record. */
  rewards?: Columns | ((record: Deed, row: Deed) => Columns);
  /** Whether a role may claim a row. */
  isReached(record: Deed, row: Deed): boolean;
  /** Whether a row was claimed, and how a claim changes the record. By default `awardNum` marks the claimed rows. */
  isTaken?(record: Deed, row: Deed): boolean;
  take?(record: Deed, row: Deed): Deed;
}

export function goals({ claim, by = 'number_1', rewards = USUAL, isReached, ...activity }: Goals): Activity {
  const { store = deeds } = activity;
  const { activity: id } = activity.control;
  const {
    isTaken = (record: Deed, row: Deed) => !!record.awardNum?.[row[by]],
    take = (record: Deed, row: Deed) => ({ awardNum: { ...record.awardNum, [row[by]]: 1 } }),
  } = activity;
  const list: Deed[] = Object.values(activity.cases);
  const pay = (role: Role, row: Deed) => {
    const record = store.get(role, id);
    const columns = typeof rewards === 'function' ? rewards(record, row) : rewards;
    store.change(role, id, take(record, row));
    return price(row, ...columns);
  };
  return {
    ...activity,
    requests: {
      [claim]: (role: Role, _: Activity, key: number) => {
        const row = list.find((one) => one[by] === key);
        demand(row && isReached(store.get(role, id), row), 'activity_mission_not_completed');
        demand(!isTaken(store.get(role, id), row), 'activity_login_gift_dup');
        return { dropData: role.give(pay(role, row)) };
      },
    },
    left: (role) =>
      list.flatMap((row) => {
        const goods: Goods[] = [];
        while (isReached(store.get(role, id), row) && !isTaken(store.get(role, id), row)) goods.push(...pay(role, row));
        return goods;
      }),
  };
}
