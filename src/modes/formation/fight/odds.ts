// The chance that a hero beats the player whom he challenges, as `bench/duels.ts` measures it among free players.
// `support`: how much companions strengthen him, in ten-thousandths; his fight point doesn't include it.
import { BOUTS, edgeOf } from '#modes/formation/fight/leads';

/** The challenger strikes first: he wins half of his fights against an opponent who is this many times as strong. */
const EVEN = 1.07;
/** How much the chance in a bout depends on strength, and on leading instruments that overcome their counterparts. */
const [STRENGTH, LEAD] = [27, 7e-4];

/** The hero wins half of his fights against an opponent who has this many times his fight point. */
export const evenTimes = (support: number): number => EVEN * (1 + support / 10_000);

type Schools = readonly number[];

/**
 * The chance against an opponent of `times` the hero's fight point. `schools`: his own and the opponent's, for battles
 * in which two of three bouts decide.
 */
export function chanceAgainst(times: number, support: number, schools?: readonly [Schools, Schools]): number {
  const bout = (edge = 0) => 1 / (1 + Math.exp(STRENGTH * (times / evenTimes(support) - 1) - LEAD * edge));
  if (!schools) return bout();
  const [own, others] = schools;
  const [a, b, c] = Array.from({ length: BOUTS }, (_, i) => bout(edgeOf(own, others, i) - edgeOf(others, own, i)));
  return a * b + a * c + b * c - 2 * a * b * c;
}
