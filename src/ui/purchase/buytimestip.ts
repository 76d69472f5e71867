import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import { purchasetip } from '#ui/purchase/purchasetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/cruise/buytimestip': buytimestip;
  }
}

interface TimesOffer {
  curTimes: number;
  /** The most that the player can have. */
  maxTimes: number;
  costId: number;
  /** Price of one. */
  costNum: number;
  /** Purchases left today; absent: any number. */
  maxCount?: number;
  goodsData?: unknown;
  callFun?: (choice: { goodsData: unknown; sleNum: number }) => void;
}

/** Buys daily tries. The caller sends the request. */
export class buytimestip extends purchasetip {
  text_desc!: Label;
  text_remainder!: RichText;
  protected override readonly refusal = 204272;
  #offer!: TimesOffer;

  override receive(offer: TimesOffer): void {
    const { curTimes, maxTimes, maxCount } = offer;
    this.#offer = offer;
    this.currency = offer.costId;
    this.price = offer.costNum;
    this.text_desc.text = `购买巡游次数(当前${curTimes}/${maxTimes})`;
    this.text_remainder.text = maxCount === undefined ? '' : `今日购买次数剩余<color=#00520c>${maxCount}</color>次`;
    this.refresh();
  }

  protected override most(): number {
    const { curTimes, maxTimes, maxCount = Number.POSITIVE_INFINITY } = this.#offer;
    return Math.min(maxCount, maxTimes - curTimes);
  }

  protected override buy(count: number): void {
    this.hide();
    this.#offer.callFun?.({ goodsData: this.#offer.goodsData, sleNum: count });
  }
}
