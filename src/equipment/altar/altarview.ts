import type { Button } from '#engine/touch/button';
import { AssetType, resmanager } from '#startup/resmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabview } from '#ui/views/tabview';

/** The screen where the player breaks down goods that he no longer needs, and exchanges the remains. */
export class altarview extends tabview {
  btn_exchange!: Button;
  override sysID = SYS_VIEW_ENUM.ALTAR;

  override onLoad(): void {
    super.onLoad();
    this.btn_exchange.active = !!resmanager.instance.getBundle(AssetType.Prefab, 'prefab/shop/shopexchangetip');
    this.onPress(this.btn_exchange, () => tipsmanager.instance.showShopExchangeTip(SYS_VIEW_ENUM.ALTAR));
  }
}
