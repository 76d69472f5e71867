import { commondefine } from '#data/commondefine';
import { objectpurchasetip } from '#ui/purchase/objectpurchasetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/market/marketbuytip': marketbuytip;
  }
}

interface Sale<Offer> {
  goodsData: Offer;
  itemId: number;
  /** What one purchase gives, and what it costs; absent: the offer tells its price. */
  itemNum: number;
  costId: number;
  costNum?: number;
  /** 0: as many as are ever sold at once. */
  maxCount?: number;
  callFun?: (choice: { goodsData: Offer; sleNum: number }) => void;
}

/** How many of a shop's goods to buy. The caller sends the request. */
export class marketbuytip<Offer = unknown> extends objectpurchasetip {
  protected sale!: Sale<Offer>;

  override receive(sale: Sale<Offer>): void {
    this.sale = sale;
    this.goods = { id: sale.itemId, count: sale.itemNum };
    this.currency = sale.costId;
    this.price = sale.costNum ?? 0;
    this.limit = sale.maxCount || commondefine.G_CAN_BUY_ITEM_COUNT;
    this.refresh();
  }

  protected override buy(count: number): void {
    this.hide();
    this.sale.callFun?.({ goodsData: this.sale.goodsData, sleNum: count });
  }
}
