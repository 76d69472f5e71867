import { activitymamanager } from '#activity/running/activitymamanager';
import { DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Cost } from '#data/tools/costs';
import { vipmanager } from '#shop/vip/vipmanager';

const FREE = 3;
/** Prices of the others in `costcount`. */
const COSTS = 801;

/** How often the player has dug today. */
export const digsDone = () => activitymamanager.instance.getGoldMineDB()?.digNum ?? 0;

/** How often he still can: for nothing, and in all. */
export function digsLeft(): { free: number; all: number } {
  const done = digsDone();
  return { free: Math.max(0, FREE - done), all: Math.max(0, FREE + vipmanager.instance.getMoneyTreeBuyTimes() - done) };
}

/** What the next one costs. */
export function digPrice(): Cost[] {
  const count = digsDone() + 1 - FREE;
  const need = clientdb.instance.find('costcount', { costType: COSTS, count })?.cost;
  return need ? [{ itemId: DIAMOND, need }] : [];
}
