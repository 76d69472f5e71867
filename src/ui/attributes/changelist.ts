import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import type { Place } from '#engine/prefab';
import { changeCell } from '#ui/attributes/changerow';
import { type AttributeChange, eftchangecell } from '#ui/attributes/eftchangecell';
import { pxlistview } from '#ui/lists/pxlistview';

/** The attributes that a step of growth changes, a row each. */
export class changelist extends pxlistview {
  override cell = changeCell;

  /** `grew`: the step was made; each row counts up to its new value. Where nothing grows any more, only the values stand. */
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

/** Four rows, more are scrolled to; named `lv_...` it is bound. */
export const changeList = (name: string, place: Place): Node =>
  scroll(name, { as: changelist, size: [620, 4 * 52], ...place });
