import { listpage } from '#activity/hub/listpage';
import { requests } from '#data/requests';
import { Server } from '#net/link/csdefmanager';
import { canPay } from '#ui/growth/spend';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import { present } from '#ui/rewards/leads';
import type { Pack } from '#ui/rewards/packrow';
import type { Gated } from '#ui/rewards/rowgate';

interface Trade extends Gated {
  number_1: number;
  desc: string;
  quality: number;
  costID: number;
  costNum: number;
  realCostNum: number;
  number_of_times: number;
  optional?: number;
}

/** Goods for other goods, each so many times in a round; the record counts them by row. */
export abstract class exchangepage extends listpage<Trade, Record<string, number>> {
  /** Where rows that are sold out stand: 1 below the others, -1 above. */
  protected readonly goneStand: 1 | -1 = -1;

  protected override entries(): Pack[] {
    const { record } = this;
    const isGone = ({ number_1, number_of_times }: Trade) => Number((record[number_1] ?? 0) >= number_of_times);
    return this.rows
      .filter((row) => this.isShown(row))
      .sort((a, b) => this.goneStand * (isGone(a) - isGone(b)) || a.number_1 - b.number_1)
      .map((row) => ({
        lead: present(row.quality),
        title: row.desc,
        goods: goodsIn(row),
        currency: row.costID,
        price: row.realCostNum,
        oldPrice: row.costNum,
        bought: record[row.number_1] ?? 0,
        most: row.number_of_times,
        buy: () => {
          if (canPay([{ itemId: row.costID, need: row.realCostNum }])) this.#exchange(row);
        },
      }));
  }

  protected isShown(_row: Trade): boolean {
    return true;
  }

  /** The player chooses one thing where the row doesn't give all of them. */
  #exchange(row: Trade): void {
    const { activity } = this.viewInfo;
    const ask = (choice: number) =>
      requests.use(row.costID) && Server.ActivityDaily.exchangeObject(activity, row.number_1, choice);
    const goods = goodsIn(row);
    if (this.isOptional(row)) tipsmanager.instance.showChooseTip(goods, (place) => ask(goods[place - 1].id));
    else ask(0);
  }

  protected isOptional(_row: Trade): boolean {
    return false;
  }
}
