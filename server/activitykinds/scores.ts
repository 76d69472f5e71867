import { deeds } from '#server/activitykinds/deeds';
import type { World } from '#server/base/world';
import { cast } from '#server/cast/cast';
import type { Ranking } from '#server/rankings/standings';

/** Score for a draw. */
export const SCORE = 10;
/** How often somebody as strong as a player who pays nothing draws on a day. */
const DRAWS = 12;

/** The ranking of a lottery; `day`: of the round, from 1. */
export function scores(world: World, lottery: number, day: number): Ranking {
  for (const one of cast(world))
    deeds.of(one)[lottery] = { score: SCORE * day * Math.round(DRAWS * one.strength ** 2) };
  return { value: (role) => deeds.of(role)[lottery]?.score ?? 0 };
}
