import { clientdb } from '#data/tables/clientdb';

/** What a row of `reward` may give: one of these, by weight. */
export function dropsOf(rewardId: number): { id: number; count: number; weight: number }[] {
  const row = clientdb.instance.getData('reward')![rewardId];
  const ids = [...row.item, ...row.equip, ...row.holy];
  const counts = [...row.itemNum, ...row.equipNum, ...row.holyNum];
  return ids.map((id, i) => ({ id, count: counts[i], weight: row.weight[i] }));
}
