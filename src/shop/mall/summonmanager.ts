import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { steppedPrice } from '#data/tools/steppedprice';
import type { MallCounts, MallGoods, MallRecord } from '#net/link/protocol';

export interface shopitemdata extends MallGoods {
  /** How often it was bought. */
  times: number;
  /** Price of the next one in diamonds; undefined: it isn't for sale. */
  price: number | undefined;
}

const NONE: MallRecord = { goods: {}, prices: [] };

/** The limited store, as its server pushes it. In spite of its name it has nothing to do with summons. */
export class summonmanager {
  static readonly instance = new summonmanager();
  #mall = NONE;
  #counts: MallCounts = { data: {} };

  constructor() {
    onRoleEnd(() => this.setShopItemData(NONE));
  }

  setShopItemData(record: MallRecord): void {
    this.#mall = record;
    this.setMallDB(record.mallDB);
  }

  setMallDB(counts: MallCounts = { data: {} }): void {
    this.#counts = counts;
  }

  /** All goods in their order. */
  getShopItems(): shopitemdata[] {
    const { goods, prices } = this.#mall;
    const textOf = (text: string | number) => clientdb.instance.getConfigTextByID(text);
    return Object.values(goods)
      .map((one) => {
        const times = this.#counts.data[one.index] ?? 0;
        const steps = prices.filter(({ jdIndex }) => jdIndex === one.index);
        return { ...one, title: textOf(one.title), desc: textOf(one.desc), times, price: steppedPrice(steps, times) };
      })
      .sort((a, b) => a.sort - b.sort);
  }
}
