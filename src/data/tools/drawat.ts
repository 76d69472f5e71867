import type { Rows } from '#data/tables/rows';

type Chest = Rows['draw'];

/** Of a market chest's rows, the lowest levels first: the first one that serves the level, or else the highest. */
export function drawAt(level: number, rows: readonly Chest[]): Chest | undefined {
  return rows.find((row) => row.maxLv >= level) ?? rows.find((row) => row.maxLv === rows.at(-1)!.maxLv);
}
