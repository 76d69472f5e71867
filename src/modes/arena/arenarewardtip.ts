import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Goods } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/arena/arenarewardtip': arenarewardtip;
  }
}

/** The daily rewards of the player's place, and those of the next better places. */
export class arenarewardtip extends basetip {
  text_tip_1!: Label;
  text_tip_2!: Label;
  lv_icon_1!: goodslist;
  lv_icon_2!: goodslist;

  override onLoad(): void {
    super.onLoad();
    this.setTitle(text(203987));
  }

  setData(own: string, next: string, rewards: readonly Goods[], better: readonly Goods[]): void {
    this.text_tip_1.text = own;
    this.text_tip_2.text = next;
    this.lv_icon_1.showGoods(rewards);
    this.lv_icon_2.showGoods(better);
  }
}
