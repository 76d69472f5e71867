// What draws of all kinds have in common.
import { commondefine, kindOf } from '#data/commondefine';
import { type Goods, perRole, type Role } from '#server/base/role';
import { pieces } from '#server/growth/equipment';
import type { Drop } from '#ui/goods/goods';

/** Rows of `reward`: for the first draw, for each draw whose number is a multiple of `every`, and for the others. */
interface Rewards {
  first: number;
  normal: number;
  special: number;
  every: number;
}

/** Draws made so far, by pool. */
const made = perRole((): Record<string, number> => ({}));

/** The row of the next draw from a pool. */
export function nextReward(role: Role, pool: string, { first, normal, special, every }: Rewards): number {
  const nth = (made(role)[pool] ?? 0) + 1;
  made(role)[pool] = nth;
  if (nth === 1 && first) return first;
  return every && nth % every === 0 ? special : normal;
}

/** Each draw is an entry of its own in the list of drops. */
export function give(role: Role, goods: Goods): Drop {
  const [drop] = role.give([goods]);
  const isPiece = kindOf(goods[0]) === commondefine.T_EQUIP;
  return isPiece ? { ...drop, equipID: Math.max(...Object.keys(pieces.of(role)).map(Number)) } : drop;
}
