import { GOLD_SHOP, shopmanager } from '#shop/goods/shopmanager';
import { cell_market_gold } from '#shop/market/cell_market_gold';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/market/marketgoldtip': marketgoldtip;
  }
}

const HIGHEST = 804;
const shops = shopmanager.instance;

/** Sells gold; opens wherever there is too little of it. */
export class marketgoldtip extends basetip {
  sv_node!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.redraw();
    shops.queryShop(GOLD_SHOP);
  }

  override redraw(): void {
    this.sv_node.show(shops.goldOffers(), cell_market_gold, (cell, offer) => cell.setData(offer));
    this.frame!.fitList(this.sv_node, HIGHEST);
  }
}
