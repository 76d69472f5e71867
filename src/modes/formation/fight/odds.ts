// How likely a hero beats whom he challenges, as free players' fights go (`bench/duels.ts` measures them). `support`: how much
// companions strengthen him there, in ten-thousandths; his fight point doesn't count it.
import { BOUTS, edgeOf } from '#modes/formation/fight/leads';

/** Whoever challenges strikes first: against somebody so much stronger he wins every other time. */
const EVEN = 1.07;
/** How much a bout tips with strength, and with a leading instrument that overcomes its counterpart. */
const [STRENGTH, LEAD] = [27, 7e-4];

/** He wins every other time against somebody of so many times his fight point. */
export const evenTimes = (support: number): number => EVEN * (1 + support / 10_000);

type Schools = readonly number[];

/**
 * The chance against somebody of so many times his fight point; `schools`, his own and the other's, where two of three
 * bouts decide.
 */
export function chanceAgainst(times: number, support: number, schools?: readonly [Schools, Schools]): number {
  const bout = (edge = 0) => 1 / (1 + Math.exp(STRENGTH * (times / evenTimes(support) - 1) - LEAD * edge));
  if (!schools) return bout();
  const [own, others] = schools;
  const [a, b, c] = Array.from({ length: BOUTS }, (_, i) => bout(edgeOf(own, others, i) - edgeOf(others, own, i)));
  return a * b + a * c + b * c - 2 * a * b * c;
}
