import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { Goods } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/rewardpreviewtip': rewardpreviewtip;
  }
}

/** Shows the possible rewards. */
export class rewardpreviewtip extends basetip {
  text_tips!: Label;
  lv_item!: goodslist;
  btn_confirm!: Button;

  override receive({ text, items }: { text: string; items: readonly Goods[] }): void {
    this.text_tips.text = text;
    this.lv_item.showGoods(items.filter((item) => item.id));
    this.onPress(this.btn_confirm, this.hide);
  }
}
