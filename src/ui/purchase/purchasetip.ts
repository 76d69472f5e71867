import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Sprite } from '#engine/picture/sprite';
import type { RichText } from '#engine/text/richtext';
import type { Button } from '#engine/touch/button';
import { canPay } from '#ui/growth/spend';
import { countOf } from '#ui/icons/recordof';
import { stockText } from '#ui/icons/stocktext';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { c_counter } from '#ui/purchase/c_counter';
import { uihelper } from '#ui/uihelper';

/** Base of popups in which the player chooses how many to buy; `purchase` builds them. */
export abstract class purchasetip extends basetip {
  count_buy!: c_counter;
  img_cost!: Sprite;
  text_cost!: RichText;
  btn_buy!: Button;
  /** Id of the currency, and the price of one. */
  protected currency = 0;
  protected price = 0;
  /** The most that can be bought at once. */
  protected limit: number = commondefine.G_CAN_BUY_ITEM_COUNT;

  /** The most that the player can buy now. */
  protected abstract most(): number;
  protected abstract buy(count: number): void;
  /** Id of the message if nothing can be bought. */
  protected abstract readonly refusal: number;

  override onLoad(): void {
    super.onLoad();
    this.count_buy.accept = (wanted) => this.#accept(wanted);
    this.btn_buy.onClick(this.#press, this);
    this.addEvt(NET_EVT.PLAYER_BUY_ITEM, this.refresh);
    this.redrawSoon();
  }

  /** The player's money may have changed. Keeps the chosen number, and doesn't disturb typing. */
  override redraw(): void {
    const { count, edit_count } = this.count_buy;
    if (edit_count.focused) return;
    this.refresh();
    this.count_buy.count = Math.max(1, count);
  }

  /** Shows the price and goes back to the number 1, as after a purchase. */
  refresh(): void {
    this.img_cost.picture = uihelper.instance.getIconResByID(this.currency);
    this.count_buy.count = 1;
  }

  protected priceOf(count: number): number {
    return this.price * count;
  }

  protected showPrice(count: number): void {
    this.text_cost.text = stockText(this.owned, this.priceOf(count));
  }

  protected get owned(): number {
    return countOf(this.currency);
  }

  #accept(wanted: number): number {
    if (wanted < 1) tipsmanager.instance.flyMsg(text(421003));
    const most = Math.min(this.limit, this.most());
    const count = Math.max(0, Math.min(most, Math.max(1, wanted)));
    this.showPrice(Math.max(1, count));
    return count;
  }

  #press(): void {
    const { count } = this.count_buy;
    if (count < 1) tipsmanager.instance.flyMsg(text(this.refusal));
    else if (canPay([{ itemId: this.currency, need: this.priceOf(count) }])) this.buy(count);
  }
}
