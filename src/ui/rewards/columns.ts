// What rows of tables say in their columns.

import { commontool } from '#data/tools/commontool';
import { costs } from '#data/tools/costs';
import type { Goods } from '#ui/goods/goods';
import { obtainmanager } from '#ui/obtain/obtainmanager';

/** Up to ten rewards; `#` in the columns' names stands for 1 to 10. */
export const goodsIn = (row: object | null | undefined, id = 'rewardid#', count = 'reward_number#'): Goods[] =>
  costs(row, id, count, 10).map(({ itemId, need }) => ({ id: itemId, count: need }));

/** What a mission of this type asks for: "log in on 3 days". */
export const missionText = (type: number, ...values: number[]): string =>
  commontool.instance.format(commontool.instance.transitionStrByID(type), values);

/** The same with how far the player is; some types tell both in their own way, such as stages by their chapters. */
export function missionState(type: number, value: number, params: number[]) {
  const tools = commontool.instance;
  const { str, prgNum, totalNum } = tools.getMissionData(tools.transitionStrByID(type) ?? '', type, value, params);
  return { title: str, progress: [prgNum, totalNum] as const };
}

/** Follows an obtain way; there is nowhere to go without one. */
export const goBy = (way: number | undefined): (() => void) | undefined =>
  way ? () => obtainmanager.instance.follow(way) : undefined;
