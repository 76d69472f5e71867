import { exchangepage } from '#activity/exchange/exchangepage';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { countOf } from '#ui/icons/recordof';
import { type Gated, isRowOpen } from '#ui/rewards/rowgate';
import { uihelper } from '#ui/uihelper';

/** A shop for which the player pays with one item; shows how much of it he has. */
export class convert extends exchangepage {
  img_cost!: Sprite;
  text_cost!: Label;

  override updateView(): void {
    super.updateView();
    const cost = this.entries()[0]?.currency;
    this.img_cost.node.active = !!cost;
    if (cost) this.img_cost.picture = uihelper.instance.getIconResByID(cost);
    this.text_cost.text = cost ? countOf(cost) : '';
  }

  protected override isShown(row: Gated): boolean {
    return isRowOpen(row, 'strict');
  }
  protected override isOptional({ optional }: { optional?: number }): boolean {
    return optional !== 0;
  }
}
