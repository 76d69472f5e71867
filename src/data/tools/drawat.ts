import type { Rows } from '#data/tables/rows';

type Chest = Rows['draw'];

/** The row of a market chest for a player level, or the highest one if none reaches it. `rows` are sorted by level. */
export function drawAt(level: number, rows: readonly Chest[]): Chest | undefined {
  return rows.find((row) => row.maxLv >= level) ?? rows.find((row) => row.maxLv === rows.at(-1)!.maxLv);
}
