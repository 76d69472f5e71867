import { type PriceStep, steppedPrice } from '#data/tools/steppedprice';
import { marketbuytip } from '#shop/goods/marketbuytip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/market/marketbuytip3': marketbuytip3;
  }
}

/** The same for goods that get dearer with each purchase. */
export class marketbuytip3 extends marketbuytip<{ prices: readonly PriceStep[]; alreadyTimes: number }> {
  protected override priceOf(count: number): number {
    const { prices, alreadyTimes } = this.sale.goodsData;
    return steppedPrice(prices, alreadyTimes, count) ?? Number.POSITIVE_INFINITY;
  }

  protected override most(): number {
    let count = 0;
    while (count < this.limit && this.priceOf(count + 1) <= this.owned) count++;
    return count;
  }
}
