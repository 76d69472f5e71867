import { GOLD_SHOP, shopmanager } from '#shop/goods/shopmanager';
import { cell_market_gold, marketGoldCell } from '#shop/market/cell_market_gold';
import { marketpage } from '#shop/market/marketpage';

/** Gold for diamonds; what has to be earned first doesn't show before. */
export class layer_market_gold extends marketpage {
  protected override offer(): void {
    const [goods = []] = shopmanager.instance.getShopGoodLsit(GOLD_SHOP)?.goodsList ?? [];
    const open = goods.filter((one) => shopmanager.instance.getCondState(one).state === 1);
    this.fill(this.node_info, marketGoldCell, cell_market_gold, open);
  }
}
