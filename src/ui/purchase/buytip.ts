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

/** Something that is bought one at a time. What it tells is asked again after each purchase. */
export interface Sale {
  /** A text's number, with the price in the place of `{0}`; "buy one more chance?" unless given. */
  question?: number;
  cost: () => Cost;
  /** Purchases that today still allows; absent: this one alone. */
  left?: () => number;
  /** They are counted by the week instead. */
  isWeekly?: boolean;
  /** Asks the server for so many; says whether the request went out. */
  send: (count: number) => boolean;
  /** Event of the answer. */
  answer: EventName;
}

/** Asks whether the player pays for one more, and again while some are left. */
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
