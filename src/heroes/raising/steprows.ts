import { clientdb } from '#data/tables/clientdb';
import { column } from '#engine/build';
import type { Node } from '#engine/node';
import type { Place } from '#engine/prefab';
import type { petdata } from '#heroes/hero/petdata';
import { supportOf } from '#heroes/hero/support';
import { changeRow } from '#ui/attributes/changerow';
import { eftchangecell } from '#ui/attributes/eftchangecell';

/** The attributes of a companion: life, attack and defence. */
export const ATTRIBUTES = [1, 2, 3];

/** A row for each of them. */
export const stepRows = (name: string, place?: Place): Node =>
  column(name, { ...place }, ...ATTRIBUTES.map((id) => changeRow(`eft_${id}`)));

/** Shows the values before and after the next step, or only the present ones. `grew`: a step was just made. */
export function showStep(rows: Node, hero: petdata, next: petdata | null, grew = false): void {
  for (const [i, type] of ATTRIBUTES.entries()) {
    const cell = rows.children[i].getComponent(eftchangecell)!;
    cell.setType(next ? 0 : 3);
    cell.setData({ type, cur: hero.getSumOnceAttr(type), next: next?.getSumOnceAttr(type) }, grew);
  }
}

/** How much he helps the protagonist, in percent of all attributes. */
export function showSupport(row: eftchangecell, hero: petdata, next: petdata | null): void {
  const percent = (one: petdata) =>
    `${+(supportOf([one.getData()], clientdb.instance.rows('petpanorama')) / 100).toFixed(3)}%`;
  row.setType(next ? 0 : 3);
  row.setShowData('助战', percent(hero), percent(next ?? hero));
}
