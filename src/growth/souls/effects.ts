// Calculates the values of artifacts, for the client and the servers.
import type { Rows } from '#data/tables/rows';

/** The value of an effect on an artifact of a quality and level. */
export function effectAt(row: Rows['artifacteffect'], quality: number, level: number): number {
  const column = quality as 3;
  return row[`effectNum${column}`] + row[`effectGrow${column}`] * (level - 1);
}

/** Experience for taking an artifact apart; at level 1 it is only `own`. */
export function worthAt(own: number, levels: readonly Rows['artifactlevel'][], quality: number, level: number): number {
  const made = level > 1 ? levels.filter((row) => row.level <= level) : [];
  return made.reduce((sum, row) => sum + row[`recastExp${quality as 3}`], own);
}
