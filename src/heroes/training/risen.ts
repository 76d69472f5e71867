import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { feast, feastTip } from '#heroes/training/feast';
import { changeList, type changelist } from '#ui/attributes/changelist';
import type { AttributeChange } from '#ui/attributes/eftchangecell';
import { colour, heading, paperTitle } from '#ui/blocks';

/** Something has reached its next stage: shows the old and the new one, and the changed attributes. */
export class risen extends feast {
  text_cur!: Label;
  text_next!: Label;
  lv_changes!: changelist;

  protected tell(from: string, to: string, changes: readonly AttributeChange[]): void {
    this.text_cur.text = from;
    this.text_next.text = to;
    this.lv_changes.showChanges(changes);
  }
}

/** `rows`: attributes that it brings; `more` stands below them. */
export const risenTip = (name: string, component: risen, title: string, rows: number, ...more: Node[]) =>
  feastTip(
    name,
    component,
    title,
    heading('text_cur', '', { at: [-150, 96], size: [220, 50], fontSize: 34 }),
    sprite('', 'ui/arrow/right', { at: [0, 96], size: [46, 46] }),
    heading('text_next', '', { at: [150, 96], size: [240, 60], fontSize: 44, color: colour.straw }),
    sprite('', 'ui/panel/medium', { at: [0, 10 - 26 * rows], size: [690, 130 + 52 * rows] }),
    paperTitle('text_title', 410006, { at: [0, 26] }),
    changeList('lv_changes', { at: [0, -26 * rows], size: [620, 52 * rows] }),
    ...more,
  );
