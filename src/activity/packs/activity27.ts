import { ALL } from '#activity/goals/countgoal';
import { listpage } from '#activity/hub/listpage';
import { giftPack, type PackRow } from '#activity/packs/giftpack';
import { activitymamanager } from '#activity/running/activitymamanager';
import type { Pack } from '#ui/rewards/packrow';
import { isRowOpen } from '#ui/rewards/rowgate';
import { phaseTime } from '#ui/rewards/timeleft';

export interface DiscountRow extends PackRow {
  type?: number;
  isDraw?: number;
}

/** Packs that are cheaper for a while. */
export class activity27 extends listpage<DiscountRow> {
  protected override readonly timeLeft = phaseTime;

  protected override entries(): Pack[] {
    return discounts(this.viewInfo.activity, this.rows);
  }
}

export function discounts(activity: number, rows: DiscountRow[]): Pack[] {
  const bought = activitymamanager.instance.packsBought(activity);
  return rows
    .filter((row) => isRowOpen(row, 'open'))
    .sort(
      (a, b) =>
        Number(b.type === ALL) - Number(a.type === ALL) ||
        Number(!!b.isDraw) - Number(!!a.isDraw) ||
        a.number_1 - b.number_1,
    )
    .flatMap((row) => giftPack(activity, { ...row, quality: undefined }, bought[row.number_1]));
}
