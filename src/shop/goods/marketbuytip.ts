import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import { paperText } from '#ui/blocks';
import { countOf } from '#ui/icons/recordof';
import { stockText } from '#ui/icons/stocktext';
import { objectPurchase } from '#ui/purchase/objectpurchase';
import { objectpurchasetip } from '#ui/purchase/objectpurchasetip';
import { costPill } from '#ui/purchase/purchase';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/market/marketbuytip': marketbuytip;
  }
}

export interface Sale<Offer> {
  goodsData: Offer;
  itemId: number;
  /** Goods and price of one purchase; without `costNum` the offer determines the price. */
  itemNum: number;
  costId: number;
  costNum?: number;
  /** A second thing that it costs as well. */
  alsoCosts?: Cost;
  /** How many are left, in words. */
  limit?: string;
  /** Highest count at once; 0: `G_CAN_BUY_ITEM_COUNT`. */
  maxCount?: number;
  /** The present state of the same offer, because limits begin anew; undefined if it is no longer sold. */
  later?: () => Sale<Offer> | undefined;
  callFun?(choice: { goodsData: Offer; sleNum: number }): void;
}

/** How many of a shop's goods to buy. The caller sends the request. */
export class marketbuytip<Offer = unknown> extends objectpurchasetip {
  text_limit!: Label;
  node_cost!: Node;
  node_cost_2!: Node;
  img_cost_2!: Sprite;
  text_cost_2!: RichText;
  protected sale!: Sale<Offer>;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.SHOP_QUERY, this.#askAgain);
  }

  override receive(sale: Sale<Offer>): void {
    this.sale = sale;
    this.goods = { id: sale.itemId, count: sale.itemNum };
    this.currency = sale.costId;
    this.price = sale.costNum ?? 0;
    this.limit = sale.maxCount || commondefine.G_CAN_BUY_ITEM_COUNT;
    this.text_limit.text = sale.limit ?? '';
    const { alsoCosts } = sale;
    this.node_cost_2.active = !!alsoCosts;
    if (alsoCosts) {
      this.node_cost.x = -this.node_cost_2.x;
      this.img_cost_2.picture = uihelper.instance.getIconResByID(alsoCosts.itemId);
    }
    this.refresh();
  }

  #askAgain(): void {
    const [sale, { count }] = [this.sale.later?.(), this.count_buy];
    if (!sale) return;
    this.receive(sale);
    this.count_buy.count = Math.max(1, count);
  }

  protected override most(): number {
    const { itemId, need } = this.sale.alsoCosts ?? { itemId: 0, need: 0 };
    return need ? Math.min(super.most(), Math.floor(countOf(itemId) / need)) : super.most();
  }

  protected override showPrice(count: number): void {
    super.showPrice(count);
    const { alsoCosts } = this.sale;
    if (alsoCosts) this.text_cost_2.text = stockText(countOf(alsoCosts.itemId), alsoCosts.need * count);
  }

  protected override buy(count: number): void {
    this.hide();
    this.sale.callFun?.({ goodsData: this.sale.goodsData, sleNum: count });
  }
}

/** Its prefab; limit and second cost stand around the first one. */
export const shopPurchase = (name: string, component: objectpurchasetip): Node =>
  objectPurchase(
    name,
    component,
    411813,
    costPill('_2', { at: [142, -56], active: false }),
    paperText('text_limit', '', { at: [0, -98], size: [400, 28], fontSize: 20 }),
  );
