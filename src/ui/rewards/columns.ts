// Reads rewards and missions from rows of tables.

import { commontool } from '#data/tools/commontool';
import { costs } from '#data/tools/costs';
import type { Goods } from '#ui/goods/goods';
import { obtainmanager } from '#ui/obtain/obtainmanager';

/** Up to ten rewards; `#` in the names of the columns stands for 1 to 10. */
export const goodsIn = (row: object | null | undefined, id = 'rewardid#', count = 'reward_number#'): Goods[] =>
  costs(row, id, count, 10).map(({ itemId, need }) => ({ id: itemId, count: need }));

/** The text of a mission: "log in on 3 days". */
export const missionText = (type: number, ...values: number[]): string =>
  commontool.instance.format(commontool.instance.transitionStrByID(type), values);

/** The same with the player's progress. Some types have rules of their own, see `missionRules`. */
export function missionState(type: number, value: number, params: number[]) {
  const tools = commontool.instance;
  const { str, prgNum, totalNum } = tools.getMissionData(tools.transitionStrByID(type) ?? '', type, value, params);
  return { title: str, progress: [prgNum, totalNum] as const };
}

/** Returns a function that goes an obtain way; undefined without a way. */
export const goBy = (way: number | undefined): (() => void) | undefined =>
  way ? () => obtainmanager.instance.follow(way) : undefined;
