import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import { colour, paperText } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/halotip': halotip;
  }
}

/** Camp -> number of its heroes in the formation. */
type Camps = Record<number, number>;

const CAMP_HALO = 1;

/** The camps that fulfil a halo's conditions, with the numbers of heroes; null if there are too few. */
export function campsOf(halo: Row<'battlegroup'>, camps: Camps): [camp: number, count: number][] | null {
  const needs = [halo.condParam1, halo.condParam2, halo.condParam3].filter(Boolean).sort((a, b) => b - a);
  const strongest = Object.entries(camps).sort((a, b) => b[1] - a[1]);
  if (needs.some((need, i) => !(strongest[i]?.[1] >= need))) return null;
  return needs.map((need, i): [number, number] => [Number(strongest[i][0]), need]).sort((a, b) => a[0] - b[0]);
}

/** Lists the halos, which are bonuses for heroes of the same camp in a formation; the active one is green. */
export class halotip extends basetip {
  node_list!: Node;

  override receive(camps: Camps): void {
    const halos = clientdb.instance.rows('battlegroup').filter((halo) => halo.type === CAMP_HALO);
    const active = halos.findLast((halo) => campsOf(halo, camps));
    for (const halo of halos) this.node_list.add(this.#line(halo, halo === active ? campsOf(halo, camps)! : null));
  }

  #line(halo: Row<'battlegroup'>, lit: [camp: number, count: number][] | null): Node {
    const db = clientdb.instance;
    const color = lit ? colour.green : 0x656565;
    const effects = [
      db.getAttrStr(halo.effectType1, halo.effectNum1, ' + '),
      db.getAttrStr(halo.effectType2, halo.effectNum2, ' + '),
    ];
    const camps = (lit ?? []).flatMap(([camp, count]) => Array.from({ length: count }, () => camp));
    const marks = camps.map((camp) => sprite('img_halo', uihelper.instance.getCampHaloRes(camp), { size: [32, 32] }));
    return sprite(
      'node_halo',
      'ui/row/light',
      { size: [540, 92] },
      paperText('text_desc', halo.desc, {
        at: [-246, 20],
        anchor: [0, 0.5],
        size: [260, 32],
        bold: true,
        color,
      }),
      paperText('text_attr', effects.join('    '), {
        at: [-246, -18],
        anchor: [0, 0.5],
        size: [490, 28],
        fontSize: 20,
        color,
      }),
      row('node_marks', { at: [246, 20], anchor: [1, 0.5], spacingX: 4 }, ...marks),
    );
  }
}
