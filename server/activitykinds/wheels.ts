import type { ActivityRows } from '#net/link/protocol';
import { anyOf } from '#server/base/rules';

/** Draws a cell that a wheel hasn't given yet; undefined when all were won. */
export function cellOf(cells: ActivityRows, won: readonly number[]): number | undefined {
  const open = Object.keys(cells)
    .map(Number)
    .filter((cell) => !won.includes(cell));
  return open.length ? anyOf(open, (cell) => cells[cell].weight) : undefined;
}
