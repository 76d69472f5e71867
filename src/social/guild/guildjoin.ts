import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';

/** Everybody may join. */
export const EVERYBODY = 1;
/** `guildjoinset.type` of conditions that ask for a level. */
const BY_LEVEL = 1;

const joinRow = (condition = EVERYBODY): Row<'guildjoinset'> | undefined =>
  clientdb.instance.getData('guildjoinset')?.[condition];

/** Who may join, in words. */
export function joinText(condition?: number): string {
  const row = joinRow(condition);
  if (!row) return text(122145);
  return row.type === BY_LEVEL ? commontool.instance.format(row.desc, row.param) : row.desc;
}

/** The level that a new member needs; 0: any. */
export function joinLevel(condition?: number): number {
  const row = joinRow(condition);
  return row?.type === BY_LEVEL ? (row.param[0] ?? 0) : 0;
}
