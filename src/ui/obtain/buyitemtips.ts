import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { objectpurchasetip } from '#ui/purchase/objectpurchasetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/obtain/buyitemtips': buyitemtips;
  }
}

/** Buys an object that is always for sale. The popup stays open for further purchases. */
export class buyitemtips extends objectpurchasetip {
  override receive(id: number): void {
    const offer = clientdb.instance.getItemIsCanBuy(id);
    this.goods = { id, count: offer?.itemNum };
    this.currency = offer?.priceItem ?? 0;
    this.price = offer?.priceNum ?? 0;
    this.refresh();
  }

  protected override buy(count: number): void {
    ask.buyShopItem(this.goods.id, count);
  }
}
