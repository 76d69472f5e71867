import { NET_EVT } from '#data/events/eventdef';
import { cell_market_recharge } from '#shop/market/cell_market_recharge';
import { getTiers } from '#shop/topup/tiers';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/market/marketdiamondtip': marketdiamondtip;
  }
}

const HIGHEST = 804;

/** Sells diamonds; every shortage of them leads here. */
export class marketdiamondtip extends basetip {
  sv_node!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.TOPUP_QUERY_TOPUP, this.redraw);
    this.redraw();
  }

  override redraw(): void {
    this.sv_node.show(getTiers(), cell_market_recharge, (cell, tier) => cell.setData(tier));
    this.frame!.fitList(this.sv_node, HIGHEST);
  }
}
