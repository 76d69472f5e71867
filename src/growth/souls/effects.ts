// What artifacts are worth. Client and servers reckon alike.
import type { Rows } from '#data/tables/rows';

/** The value of an effect on an artifact of a quality and level. */
export function effectAt(row: Rows['artifacteffect'], quality: number, level: number): number {
  const column = quality as 3;
  return row[`effectNum${column}`] + row[`effectGrow${column}`] * (level - 1);
}

/** Experience that an artifact of a quality and level comes apart into: a new one only its own. */
export function worthAt(own: number, levels: readonly Rows['artifactlevel'][], quality: number, level: number): number {
  const made = level > 1 ? levels.filter((row) => row.level <= level) : [];
  return made.reduce((sum, row) => sum + row[`recastExp${quality as 3}`], own);
}
