import type { Button } from '#engine/touch/button';
import type { Goods } from '#ui/goods/goods';
import { type choicelist, MOST_CHOICES } from '#ui/lists/choicelist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/choosetip': choosetip;
  }
}

interface Choice {
  data: readonly Goods[];
  /** Called with the position in `data`, counted from 1. */
  func?: (place: number) => void;
}

/** Lets the player take one of several things. */
export class choosetip extends basetip {
  lv_item!: choicelist;
  btn_ok!: Button;
  #chosen = 0;

  override receive({ data, func }: Choice): void {
    const choose = (index: number) => {
      this.#chosen = index;
      this.lv_item.showChoices(data, index, choose);
    };
    choose(0);
    this.frame!.fitList(this.lv_item, MOST_CHOICES);
    this.onPress(this.btn_ok, () => {
      this.hide();
      func?.(this.#chosen + 1);
    });
  }
}
