import { listpage } from '#activity/hub/listpage';
import { giftPack, type PackRow } from '#activity/packs/giftpack';
import { activitymamanager } from '#activity/running/activitymamanager';
import type { Pack } from '#ui/rewards/packrow';
import { isRowOpen } from '#ui/rewards/rowgate';

/** Gift packs for paid diamonds; those that are sold out stand last. */
export class activity16 extends listpage<PackRow & { sort: number }> {
  protected readonly order: 'sort' | 'number_1' = 'sort';

  protected override entries(): Pack[] {
    const { activity } = this.viewInfo;
    const bought = activitymamanager.instance.packsBought(activity);
    const isGone = ({ number_1, buyCount }: PackRow) => (bought[number_1] ?? 0) >= buyCount;
    return this.rows
      .filter((row) => isRowOpen(row, 'kind'))
      .sort((a, b) => Number(isGone(a)) - Number(isGone(b)) || a[this.order] - b[this.order])
      .flatMap((row) => giftPack(activity, row, bought[row.number_1]));
  }
}
