import type { Label } from '#engine/text/label';
import type { BoxContent } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/sevenday/boxrewardtip': boxrewardtip;
  }
}

/** Shows the contents of a box. */
export class boxrewardtip extends basetip {
  lv_item!: goodslist;
  text_desc!: Label;

  override receive({ data, desc = '' }: { data: BoxContent; desc?: string }): void {
    this.text_desc.text = desc;
    this.lv_item.showGoods(Object.values(data).map(({ itemID, itemNum }) => ({ id: itemID, count: itemNum })));
  }
}
