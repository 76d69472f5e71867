import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { c_icon } from '#ui/icons/c_icon';
import { recordOf } from '#ui/icons/recordof';
import { lockButton } from '#ui/nodes/lockbutton';
import { purchasetip } from '#ui/purchase/purchasetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/obtain/buyitemtips': buyitemtips;
  }
}

/** Buys an object that is always for sale; it stays open for more. */
export class buyitemtips extends purchasetip {
  icon_item!: c_icon;
  text_name!: Label;
  text_itemcount!: Label;
  text_desc!: Label;
  protected override readonly refusal = 421003;
  #id = 0;

  override receive(id: number): void {
    this.#id = id;
    const offer = clientdb.instance.getItemIsCanBuy(id);
    this.currency = offer?.priceItem ?? 0;
    this.price = offer?.priceNum ?? 0;
    this.refresh();
  }

  override refresh(): void {
    const row = this.icon_item.setItemId(this.#id)?.getBase();
    this.icon_item.setCount(clientdb.instance.getItemIsCanBuy(this.#id)?.itemNum ?? 0);
    this.text_name.text = row?.name ?? '';
    this.text_desc.text = row?.instruction ?? row?.desc ?? '';
    this.text_itemcount.text = `${text(421001)}：${recordOf(this.#id)?.getCount() ?? 0}`;
    super.refresh();
  }

  protected override most(): number {
    return this.price > 0 ? Math.floor(this.owned / this.price) : 0;
  }

  protected override buy(count: number): void {
    lockButton(this.btn_buy, [NET_EVT.PLAYER_BUY_ITEM]);
    ask.buyShopItem(this.#id, count);
  }
}
