import { range, table } from './balance/table';

/** Prices that rise with each purchase: up to which purchase, and how many diamonds. */
// biome-ignore format: a row a line
const PRICES: Record<number, readonly (readonly [last: number, cost: number])[]> = {
  // Digging in the gold mine
  801: [[10, 50], [20, 100], [30, 200], [40, 400]],
  // Sweeping the tower
  1001: [[2, 50], [6, 100], [10, 150], [20, 200], [30, 300], [50, 400]],
  // Speeding a building of the territory up
  1101: [[2, 50], [4, 100], [6, 150], [8, 200], [10, 250], ...range(31, 11).map((n) => [n, 190 + 10 * n] as const)],
  // Other blessings of an expedition
  1201: [[3, 0], [5, 20], [10, 50], [15, 100], [20, 150], [25, 200], [30, 300]],
};

export default table({ int: 'id costType count', number: 'cost' }, () =>
  Object.entries(PRICES).flatMap(([type, steps]) =>
    range(steps.at(-1)![0]).map((count) => ({
      id: Number(type) * 100 + count,
      costType: Number(type),
      count,
      cost: steps.find(([last]) => count <= last)![1],
    })),
  ),
);
