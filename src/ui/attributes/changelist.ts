import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import type { Place } from '#engine/prefab';
import { changeCell } from '#ui/attributes/changerow';
import { type AttributeChange, eftchangecell } from '#ui/attributes/eftchangecell';
import { pxlistview } from '#ui/lists/pxlistview';

/** Lists the attributes that an upgrade changes, one per row. */
export class changelist extends pxlistview {
  override cell = changeCell;

  /** `grew`: after an upgrade; each row counts up to its new value. At the highest level only the values are shown. */
  showChanges(changes: readonly AttributeChange[], grew = false): void {
    const grows = changes.some(({ cur = 0, next }) => next && next !== cur);
    let counts = grew;
    this.show(changes, eftchangecell, (row, change) => {
      row.setType(grows ? 0 : 3);
      row.setData(change, counts);
    });
    counts = false;
  }
}

/** Shows four rows and scrolls to more. Named `lv_...` it fills the field of the same name. */
export const changeList = (name: string, place: Place): Node =>
  scroll(name, { as: changelist, size: [620, 4 * 52], ...place });
