import { gifttip } from '#activity/offers/gifttip';
import { activitymamanager } from '#activity/running/activitymamanager';
import type { ActivityControlRecord } from '#net/link/protocol';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/limitgift': limitgift;
  }
}

const activities = activitymamanager.instance;

/** Gift packs that are on sale for a while after a victory. */
export class limitgift extends gifttip {
  override receive(record: ActivityControlRecord): void {
    activities.limitedTip = 0;
    super.receive(record);
  }

  protected override gifts() {
    return activities
      .getLimitedDB()
      .map((gift) => ({ ...gift, giftId: gift.id }))
      .sort((a, b) => a.time - b.time);
  }
}
