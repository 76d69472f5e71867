import type { ObjectRecord } from '#data/records/objectkinds';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { c_icon } from '#ui/icons/c_icon';
import { basetip } from '#ui/popups/basetip';
import type { c_counter } from '#ui/purchase/c_counter';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/onekeytip': onekeytip;
  }
}

interface Choice {
  /** The kind of goods; ignored here. */
  showType?: number;
  showdata: ObjectRecord;
  func?: (count: number) => void;
  /** The most to choose; absent or 0: all that the player has. */
  maxCnt?: number;
}

/** Asks how many of a thing to use at once. */
export class onekeytip extends basetip {
  icon_item!: c_icon;
  text_name!: Label;
  text_count!: Label;
  count_use!: c_counter;
  btn_cancel!: Button;
  btn_buy!: Button;

  override receive({ showdata, func, maxCnt }: Choice): void {
    const owned = showdata.getCount();
    const most = Math.max(1, maxCnt || owned);
    this.icon_item.setItem(showdata);
    this.text_name.text = showdata.getBase().name;
    this.text_count.text = owned;
    this.count_use.accept = (wanted) => Math.min(most, Math.max(1, wanted));
    this.count_use.count = 1;
    this.onPress(this.btn_cancel, this.hide);
    this.onPress(this.btn_buy, () => {
      this.hide();
      func?.(this.count_use.count);
    });
  }
}
