import { deeds } from '#server/deeds';
import { neighbours } from '#server/neighbours';
import type { Ranking } from '#server/standings';
import type { World } from '#server/world';

/** Score for a draw. */
export const SCORE = 10;
/** How often the busiest neighbour draws on a day; each of the others once less. */
const MOST = 26;

/** The ranking of a lottery; `day`: of the round, from 1. */
export function scores(world: World, lottery: number, day: number): Ranking {
  for (const [i, one] of neighbours(world).entries()) deeds.of(one)[lottery] = { score: SCORE * day * (MOST - i) };
  return { value: (role) => deeds.of(role)[lottery]?.score ?? 0 };
}
