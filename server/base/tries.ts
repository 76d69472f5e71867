// Tries per day, of which more can be bought:
//
//   const tries = new Tries(beast, {
//     used: 'times', // or `left: 'sweeps'`, as the record counts
//     bought: 'buyTimes',
//     free: () => setting('gold_challenge_free_time'),
//     limit: () => setting('gold_challenge_buy_time'),
//     price: () => [DIAMOND, setting('gold_challenge_buy_num')], // or `dearer(1001)`
//   });
//
//   newDay: (role) => tries.renew(role),
//   requests: { challenge(role) { tries.take(role); ... }, buyChallengeNum(role) { tries.buy(role); ... } }
import { DIAMOND } from '#data/goods';
import type { Goods, Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { rows } from '#server/base/tables';

/** The record with the counts: a `Progress`, one thing of `Belongings` (`maps.at(id)`), or the like. */
interface Counts<Field extends string> {
  of(role: Role): Readonly<Record<Field, number>>;
  change(role: Role, changes: Partial<Record<Field, number>>): void;
}

type Rules<Field> = ({ used: Field } | { left: Field }) & {
  /** The field that counts bought tries. Without it, all tries used beyond the free ones count as bought. */
  bought?: Field;
  /** Free tries per day; by default none. */
  free?: (role: Role) => number;
  /** How many can be bought per day; by default none. */
  limit?: (role: Role) => number;
  /** The price of the first, second ... try bought that day. */
  price?: (nth: number) => Goods;
  /** The error code when no try is left. */
  code?: string;
};

export class Tries<Field extends string> {
  constructor(
    private readonly counts: Counts<Field>,
    private readonly rules: Rules<Field>,
  ) {}

  left(role: Role): number {
    const { counts, rules } = this;
    if ('left' in rules) return counts.of(role)[rules.left];
    return (rules.free?.(role) ?? 0) + this.#bought(role) - counts.of(role)[rules.used];
  }

  take(role: Role, count = 1): void {
    demand(count > 0 && count <= this.left(role), this.rules.code ?? 'break_number_not');
    this.#count(role, count, 0);
  }

  buy(role: Role, count = 1): void {
    const { limit, price } = this.rules;
    const bought = this.#bought(role);
    demand(count > 0, 'common_game_praram');
    demand(price && bought + count <= (limit?.(role) ?? 0), 'break_buy_number_not');
    role.pay(Array.from({ length: count }, (_, i) => price(bought + i + 1)));
    this.#count(role, 0, count);
  }

  /** Refuses a role that has no try left and can't buy one. Takes none: the battle may still be lost. */
  demandOne(role: Role): void {
    if (this.left(role) > 0) return;
    const bought = this.#bought(role);
    const { limit, price } = this.rules;
    demand(price && bought < (limit?.(role) ?? 0), 'break_buy_number_not');
    const [id, count] = price(bought + 1);
    demand(role.count(id) >= count, 'item_not_enough');
  }

  /** Takes a try; buys it first if none is left. */
  takeOrBuy(role: Role): void {
    if (this.left(role) < 1) this.buy(role);
    this.#count(role, 1, 0);
  }

  /** To be called when a day begins. */
  renew(role: Role): void {
    const { rules } = this;
    this.#set(role, 'left' in rules ? { [rules.left]: rules.free?.(role) ?? 0 } : { [rules.used]: 0 });
    if (rules.bought) this.#set(role, { [rules.bought]: 0 });
  }

  #bought(role: Role): number {
    const { counts, rules } = this;
    if (rules.bought) return counts.of(role)[rules.bought];
    return 'used' in rules ? Math.max(0, counts.of(role)[rules.used] - (rules.free?.(role) ?? 0)) : 0;
  }

  #count(role: Role, taken: number, bought: number): void {
    const { rules } = this;
    const record = this.counts.of(role);
    this.#set(
      role,
      'left' in rules
        ? { [rules.left]: record[rules.left] + bought - taken }
        : { [rules.used]: record[rules.used] + taken },
    );
    if (rules.bought) this.#set(role, { [rules.bought]: record[rules.bought] + bought });
  }

  #set(role: Role, counts: Record<string, number>): void {
    this.counts.change(role, counts as Partial<Record<Field, number>>);
  }
}

/** A price in diamonds that rises with each purchase, by the rows of `costcount` of a type; the last one repeats. */
export const dearer =
  (type: number) =>
  (nth: number): Goods => [
    DIAMOND,
    rows('costcount').findLast((row) => row.costType === type && row.count <= nth)!.cost,
  ];
