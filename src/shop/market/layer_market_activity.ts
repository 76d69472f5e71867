import { ask } from '#data/ask';
import { features } from '#main/features';
import { activityEntry } from '#main/scene/systemui';
import { cell_market_activity, marketActivityCell } from '#shop/market/cell_market_activity';
import { marketpage } from '#shop/market/marketpage';

/** Banners of the activities that still run and lead somewhere. */
export class layer_market_activity extends marketpage {
  protected override offer(): void {
    const now = ask.serverTime();
    const banners = features
      .marketBanners()
      .filter((banner) => (!banner.endsAt || banner.endsAt > now) && activityEntry(banner));
    this.fill(this.node_info, marketActivityCell, cell_market_activity, banners);
  }
}
