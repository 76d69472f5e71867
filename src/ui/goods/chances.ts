import { clientdb } from '#data/tables/clientdb';
import { recordOf } from '#ui/icons/recordof';
import { uihelper } from '#ui/uihelper';

/** The chances of a row of `reward` as a text: one thing per line, the likeliest first. */
export function chances(rewardId: number): string {
  const row = clientdb.instance.getData('reward')![rewardId];
  const things = [
    ...row.item.map((id, i) => `${itemName(id)} ×${row.itemNum[i]}`),
    ...row.equip.map(pieceName),
    ...row.holy.map((_, i) => `随机宝石 ×${row.holyNum[i]}`),
  ];
  const weights = new Map<string, number>();
  for (const [i, thing] of things.entries()) weights.set(thing, (weights.get(thing) ?? 0) + row.weight[i]);
  const sum = row.weight.reduce((all, weight) => all + weight, 0);
  return [...weights]
    .sort(([, a], [, b]) => b - a)
    .map(([thing, weight]) => `${thing}　${Number(((100 * weight) / sum).toFixed(2))}%`)
    .join('\n');
}

const inColour = (words: string, quality: number) =>
  `<color=#${uihelper.instance.getLabelColorHexByQuality(quality)}>${words}</color>`;

function itemName(id: number): string {
  const { name, quality } = recordOf(id)!.getBase();
  return inColour(name, quality);
}

/** Equipment is named by its quality only. */
function pieceName(id: number): string {
  const { quality } = recordOf(id)!.getBase();
  return inColour(`${uihelper.instance.getWordByQuality(quality)}装备`, quality);
}
