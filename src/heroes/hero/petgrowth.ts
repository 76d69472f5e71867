import { clientdb } from '#data/tables/clientdb';
import { type AttributeMap, effectsOf, initAttr, setTypeAttr } from '#heroes/power/attributes';
import type { Growth } from '#net/link/protocol';

function addRow(map: AttributeMap, row: object | null | undefined, times = 1): void {
  for (const [id, value] of Object.entries(effectsOf(row))) setTypeAttr(map, value * times, Number(id));
}

/** What each way of growing has added to the hero's attributes. */
export const growthMaps = {
  praseLvAttr({ level, curpercent }: Growth): AttributeMap {
    const map = initAttr();
    const rows = clientdb.instance.getData('petlv');
    for (let at = 1; at < level; at++) addRow(map, rows?.[at], rows?.[at]?.times);
    addRow(map, rows?.[level], curpercent);
    return map;
  },

  breakLvAttr: ({ breakLv }: Growth) => sum('petBreak', breakLv),
  thoughLvAttr: ({ throughLv }: Growth) => sum('petThrough', throughLv),
  /** The first body level grants nothing. */
  bodyLvAttr: ({ body }: Growth) => sum('petRefiningLv', body.bodyId - 1),

  bodyPointAttr({ body }: Growth): AttributeMap {
    const map = initAttr();
    for (let at = 1; at <= body.bodyId; at++) {
      for (const [slot, row] of Object.entries(clientdb.instance.getData('petRefining')?.[at] ?? {})) {
        addRow(map, row, at < body.bodyId ? row.times : (body.point[Number(slot)] ?? 0));
      }
    }
    return map;
  },
};

/** The rows of the levels from 1 on. */
function sum(table: 'petBreak' | 'petThrough' | 'petRefiningLv', level: number): AttributeMap {
  const map = initAttr();
  for (let at = 1; at <= level; at++) addRow(map, clientdb.instance.getData(table)?.[at]);
  return map;
}
