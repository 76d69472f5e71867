import { activitymamanager } from '#activity/running/activitymamanager';
import { DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Cost } from '#data/tools/costs';
import { vipmanager } from '#shop/vip/vipmanager';

const FREE = 3;
/** `costType` of paid digs in `costcount`. */
const COSTS = 801;

/** The free digs that the player has used this week, and the paid ones of today. */
export const digsDone = () => activitymamanager.instance.getGoldMineDB()?.digNum ?? 0;

/** How many digs he has left: free ones, and all together. */
export function digsLeft(): { free: number; all: number } {
  const done = digsDone();
  return { free: Math.max(0, FREE - done), all: Math.max(0, FREE + vipmanager.instance.getMoneyTreeBuyTimes() - done) };
}

/** The price of the next dig. */
export function digPrice(): Cost[] {
  const count = digsDone() + 1 - FREE;
  const need = clientdb.instance.find('costcount', { costType: COSTS, count })?.cost;
  return need ? [{ itemId: DIAMOND, need }] : [];
}
