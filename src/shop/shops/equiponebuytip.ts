import { NET_EVT } from '#data/events/eventdef';
import type { Cost } from '#data/tools/costs';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { costlist } from '#ui/growth/costlist';
import { spendOn } from '#ui/growth/spend';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/equip/equiponebuytip': equiponebuytip;
  }
}

/** Goods of a shop, and how often they are bought. */
export interface Order {
  ID: number;
  needNum: number;
  objID: number;
  /** How many of them one purchase brings. */
  objNum?: number;
  currencyType: readonly number[];
  currencyValue: readonly number[];
}

/** What they cost together, each currency by itself. */
function sumOf(orders: readonly Order[]): Cost[] {
  const sums = new Map<number, number>();
  for (const { needNum, currencyType, currencyValue } of orders) {
    for (const [i, id] of currencyType.entries()) sums.set(id, (sums.get(id) ?? 0) + currencyValue[i] * needNum);
  }
  return [...sums].map(([itemId, need]) => ({ itemId, need }));
}

/** Buys several goods of a shop at once. */
export class equiponebuytip extends basetip {
  lv_goods!: goodslist;
  costs_all!: costlist;
  btn_buy!: Button;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.addEvt(NET_EVT.SHOP_BUYALL, this.hide);
  }

  override receive({ shopType, currency: orders }: { shopType: number; currency: readonly Order[] }): void {
    this.lv_goods.showGoods(orders.map(({ objID, objNum = 1, needNum }) => ({ id: objID, count: objNum * needNum })));
    this.costs_all.show(sumOf(orders));
    spendOn(this.btn_buy, {
      costs: () => sumOf(orders),
      send: () =>
        Server.Shop.buyAll(
          shopType,
          orders.map(({ ID: id, needNum: num }) => ({ id, num })),
        ),
    });
  }
}
