import { cell_recharge } from '#shop/topup/cell_recharge';
import { getTiers } from '#shop/topup/tiers';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basepagecontent } from '#ui/views/basepagecontent';

/** The page with all tiers. */
export class layer_recharge extends basepagecontent {
  lv_content!: pxlistview;

  override redraw(): void {
    this.lv_content.show(getTiers(), cell_recharge, (cell, tier) => cell.setData(tier));
  }
}
