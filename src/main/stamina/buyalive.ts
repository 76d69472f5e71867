import { LARGE_STAMINA_PILL, SMALL_STAMINA_PILL, STAMINA, STAMINA_PILL } from '#data/goods';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { adsmanager } from '#main/adverts/adsmanager';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { lacking, spendOn } from '#ui/growth/spend';
import type { c_icon } from '#ui/icons/c_icon';
import type { pricetag } from '#ui/icons/pricetag';
import { countOf } from '#ui/icons/recordof';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/buyalive': buyalive;
  }
}

const PILLS = [SMALL_STAMINA_PILL, STAMINA_PILL, LARGE_STAMINA_PILL];

/** Sells stamina for diamonds, a few times a day. Players with stamina pills can use those instead. */
export class buyalive extends basetip {
  icon_item!: c_icon;
  label_count!: Label;
  label_surplus!: Label;
  price_buy!: pricetag;
  btn_buy!: Button;
  btn_use!: Button;
  readonly #cost = { itemId: setting('role_hp_buy_item'), need: setting('role_hp_buy_item_num') };

  override onLoad(): void {
    super.onLoad();
    this.icon_item.setItemId(STAMINA);
    this.label_count.text = `x${setting('role_hp_buy_num')}`;
    spendOn(this.btn_buy, {
      allowed: () => {
        if (!this.#left) tipsmanager.instance.refuse('今日购买次数已达到上限！');
        return this.#left > 0;
      },
      costs: () => [this.#cost],
      send: () => Server.Player.buyHp(),
    });
    this.onPress(this.btn_use, () => {
      tipsmanager.instance.showUseItemTips(this.#pill);
      this.hide();
    });
    this.redrawSoon();
  }

  override redraw(): void {
    this.label_surplus.text = text(203736, this.#left);
    this.price_buy.show(this.#cost);
    // There is no room for it beside the advert button.
    this.btn_use.node.active = !!this.#pill && !adsmanager.instance.isOpenAds(2);
    this.btn_buy.node.getComponent(Sprite)!.grey = !this.#left || lacking([this.#cost]) !== undefined;
  }

  get #pill(): number | undefined {
    return PILLS.find(countOf);
  }

  /** Purchases that today still allows. */
  get #left(): number {
    return Math.max(0, setting('role_hp_buy_time') - playerdata.instance.getAliveCounter());
  }
}
