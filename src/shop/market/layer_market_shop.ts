import { DIAMOND_SHOP, type DiamondOffer, shopmanager } from '#shop/goods/shopmanager';
import { cell_market_shop, marketShopCell } from '#shop/market/cell_market_shop';
import { marketpage } from '#shop/market/marketpage';

/** Goods for diamonds; the more a player buys of one, the dearer it gets. */
export class layer_market_shop extends marketpage {
  protected override offer(): void {
    const [goods = []] = shopmanager.instance.getShopGoodLsit<DiamondOffer>(DIAMOND_SHOP)?.goodsList ?? [];
    this.fill(this.node_info, marketShopCell, cell_market_shop, goods);
  }
}
