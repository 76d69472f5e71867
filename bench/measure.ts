export const median = (times: number[]): number => times.sort((a, b) => a - b)[times.length >> 1];

/** The median time of many runs, in milliseconds. */
export function timeOf(runs: number, run: () => void): number {
  const times: number[] = [];
  for (let i = 0; i < runs; i++) {
    const from = performance.now();
    run();
    times.push(performance.now() - from);
  }
  return median(times);
}
