import { giftPack, type PackRow } from '#activity/packs/giftpack';
import { activitymamanager } from '#activity/running/activitymamanager';
import { Server } from '#net/link/csdefmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { packrow } from '#ui/rewards/packrow';
import { isRowOpen } from '#ui/rewards/rowgate';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { basepagecontent } from '#ui/views/basepagecontent';

const activities = activitymamanager.instance;

/** The packs of the day, a page of the recharge screen. */
export class layer_daygift extends basepagecontent {
  lv_packs!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    Server.ActivityDaily.queryDailyDB();
  }

  override redraw(): void {
    const [activity] = activities.getActivityConfigByIndexType(SYS_VIEW_ENUM.RECHARGE);
    if (!activity) return;
    const { activity: id } = activity;
    const bought = activities.packsBought(id);
    const packs = Object.values<PackRow & { sort: number }>(activities.getActivityCaseConfig(id))
      .filter((row) => isRowOpen(row, 'open'))
      .sort((a, b) => a.sort - b.sort)
      .flatMap((row) => giftPack(id, row, bought[row.number_1]));
    this.lv_packs.show(packs, packrow, (row, pack) => row.setData(pack));
  }
}
