export const CELLS = 16;

/** Whole rounds before the light may stop: the fewer cells are left, the shorter a round is. */
const laps = (won: number) => (won > 13 ? 4 : won > 11 ? 3 : won > 8 ? 2 : 1);

/**
 * The cells that light up one after another, from the one after `from` to the one that is won, without those that were
 * won before. Empty if the result can't be won.
 */
export function route(won: readonly number[], result: number, from = CELLS): number[] {
  const round = Array.from({ length: CELLS }, (_, i) => ((from + i) % CELLS) + 1).filter((cell) => !won.includes(cell));
  const last = round.slice(0, round.indexOf(result) + 1);
  if (!last.length || round.length === 1) return last;
  return [...Array.from({ length: laps(won.length) }, () => round).flat(), ...last];
}

/** Seconds that the light takes to the next cell: it gets going, runs, and slows down towards the end. */
export function pace(step: number, steps: number): number {
  const start = Math.max(0, 1 - step / 4);
  const end = Math.max(0, 1 - (steps - 1 - step) / 9);
  return 0.05 + 0.14 * start ** 2 + 0.45 * end ** 2.5;
}
