import { shopmanager } from '#shop/goods/shopmanager';
import { cell_market_gold, marketGoldCell } from '#shop/market/cell_market_gold';
import { marketpage } from '#shop/market/marketpage';

/** Gold for diamonds. */
export class layer_market_gold extends marketpage {
  protected override offer(): void {
    this.fill(this.node_info, marketGoldCell, cell_market_gold, shopmanager.instance.goldOffers());
  }
}
