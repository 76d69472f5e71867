import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { lockButton } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/buytip': buytip;
  }
}

/** Confirms purchases, several in a row while `count` allows them. Whether one is possible, `buy` decides. */
export class buytip extends basetip {
  text_tips_1!: Label;
  text_tips_2!: Label;
  btn_cancel!: Button;
  btn_buy!: Button;
  #buy: (() => void) | undefined;
  #count = 0;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_buy, this.#press);
    this.onPress(this.btn_cancel, this.hide);
  }

  /** Called again after each purchase, with the new price and what is left. */
  setData(line1: string, line2: string, buy?: () => void, count = 0): void {
    this.text_tips_1.text = line1;
    this.text_tips_2.text = line2;
    this.#buy = buy;
    this.#count = count;
    this.btn_buy.locked = false;
  }

  #press(): void {
    lockButton(this.btn_buy, [], 1);
    this.#buy?.();
    this.#count--;
    if (this.#count <= 0) this.hide();
  }
}
