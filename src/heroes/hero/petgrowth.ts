import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { ladder } from '#data/tools/ladder';
import { type AttributeMap, effectsOf, initAttr, setTypeAttr, setTypeAttrByAttr } from '#heroes/power/attributes';
import type { Growth, PetRecord } from '#net/link/protocol';

function addRow(map: AttributeMap, row: object | null | undefined, times = 1): void {
  for (const [id, value] of Object.entries(effectsOf(row))) setTypeAttr(map, value * times, Number(id));
}

/** What each way of growing has added to the hero's attributes. */
export const growthMaps = {
  praseLvAttr({ level, curpercent }: Growth): AttributeMap {
    const map = initAttr();
    const rows = clientdb.instance.getData('petlv');
    for (const row of ladder(rows, 1, level - 1)) addRow(map, row, row.times);
    addRow(map, rows?.[level], curpercent);
    return map;
  },

  breakLvAttr: ({ breakLv }: Growth) => sum('petBreak', breakLv),
  thoughLvAttr: ({ throughLv }: Growth) => sum('petThrough', throughLv),
  /** The first body level grants nothing. */
  bodyLvAttr: ({ body }: Growth) => sum('petRefiningLv', body.bodyId - 1),

  bodyPointAttr({ body }: Growth): AttributeMap {
    const map = initAttr();
    for (const [i, rows] of ladder(clientdb.instance.getData('petRefining'), 1, body.bodyId).entries()) {
      for (const [slot, row] of Object.entries(rows)) {
        addRow(map, row, i + 1 < body.bodyId ? row.times : (body.point[Number(slot)] ?? 0));
      }
    }
    return map;
  },
};

/** Attributes of a companion by his level, his grade and his awakenings. */
export function ownAttributes(base: Row<'pet'>, { level, grade, awake }: PetRecord): AttributeMap {
  const db = clientdb.instance;
  const { ID, baseQuality, hp, attack, defence } = base;
  const factor = db.getTrainCoefficient(Math.min(level, db.rows('petlevel').length)) ?? 1;
  const map = initAttr({ 1: hp * factor, 2: attack * factor, 3: defence * factor });
  for (const row of db.rows('petgrade').slice(0, grade)) {
    setTypeAttrByAttr(map, effectsOf(row, `effectType${baseQuality}`, `effectValue${baseQuality}`));
  }
  for (const row of db.rows('petstarlv')) if (row.petId === ID && row.awake <= awake.level) addRow(map, row);
  return map;
}

/** Sum of the rows from level 1 to this one. */
function sum(table: 'petBreak' | 'petThrough' | 'petRefiningLv', level: number): AttributeMap {
  const map = initAttr();
  for (const row of ladder<object>(clientdb.instance.getData(table), 1, level)) addRow(map, row);
  return map;
}
