import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Goods } from '#ui/goods/goods';
import type { c_icon } from '#ui/icons/c_icon';
import { countOf } from '#ui/icons/recordof';
import { purchasetip } from '#ui/purchase/purchasetip';

/** Base of popups that sell objects, as many as the player can pay; `objectPurchase` builds them. */
export abstract class objectpurchasetip extends purchasetip {
  icon_item!: c_icon;
  text_name!: Label;
  text_itemcount!: Label;
  text_desc!: Label;
  protected override readonly refusal = 421003;
  /** What one purchase gives. */
  protected goods: Goods = { id: 0 };

  override refresh(): void {
    const { id, count = 0 } = this.goods;
    const row = this.icon_item.setItemId(id)?.getBase();
    this.icon_item.setCount(count);
    this.text_name.text = row?.name ?? '';
    this.text_desc.text = row?.instruction ?? row?.desc ?? '';
    this.text_itemcount.text = `${text(421001)}：${countOf(id)}`;
    super.refresh();
  }

  protected override most(): number {
    return this.price > 0 ? Math.floor(this.owned / this.price) : 0;
  }
}
