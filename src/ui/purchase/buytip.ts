import type { EventName } from '#data/events/eventmanager';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { spendOn } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/buytip': buytip;
  }
}

/** Something that is bought one at a time. The functions are called again after each purchase. */
export interface Sale {
  /** Id of a text with the price as `{0}`; the usual one is "buy one more chance?". */
  question?: number;
  cost: () => Cost;
  /** Purchases left today; absent: only one. */
  left?: () => number;
  /** `left` is for this week instead. */
  isWeekly?: boolean;
  /** Sends the request; returns whether it could be sent. */
  send: (count: number) => boolean;
  /** The event that comes with the answer. */
  answer: EventName;
}

/** Asks whether the player wants to buy one more; stays open while more can be bought. */
export class buytip extends basetip {
  text_tips_1!: Label;
  text_tips_2!: Label;
  price_buy!: pricetag;
  btn_cancel!: Button;
  btn_buy!: Button;
  #sale!: Sale;

  override receive(sale: Sale): void {
    this.#sale = sale;
    spendOn(this.btn_buy, { costs: () => [sale.cost()], send: () => sale.send(1) });
    this.onPress(this.btn_cancel, this.hide);
    this.addEvt(sale.answer, this.#bought);
    this.redrawSoon();
  }

  override redraw(): void {
    const { question = 203735, cost, left, isWeekly } = this.#sale;
    this.text_tips_1.text = text(question, cost().need);
    this.text_tips_2.text = !left ? '' : isWeekly ? `本周剩余购买次数：${left()}` : text(203736, left());
    this.price_buy.show(cost());
  }

  #bought(): void {
    const { left } = this.#sale;
    if (left) tipsmanager.instance.flyMsg(text(112040));
    if (!left || left() <= 0) this.hide();
  }
}
