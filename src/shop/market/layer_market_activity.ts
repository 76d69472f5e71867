import { features } from '#main/features';
import { activityEntry } from '#main/scene/systemui';
import { cell_market_activity, marketActivityCell } from '#shop/market/cell_market_activity';
import { marketpage } from '#shop/market/marketpage';

/** Banners of running activities, as far as they lead anywhere. */
export class layer_market_activity extends marketpage {
  protected override offer(): void {
    const banners = features.marketBanners().filter((banner) => activityEntry(banner));
    this.fill(this.node_info, marketActivityCell, cell_market_activity, banners);
  }
}
