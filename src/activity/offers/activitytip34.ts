import { gifttip } from '#activity/offers/gifttip';
import { activitymamanager } from '#activity/running/activitymamanager';
import type { ActivityControlRecord } from '#net/link/protocol';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/activitytip34': activitytip34;
  }
}

const activities = activitymamanager.instance;

/** Gifts that come once only. */
export class activitytip34 extends gifttip {
  override receive(record: ActivityControlRecord): void {
    activities.limitedOneTip = 0;
    super.receive(record);
  }

  protected override gifts() {
    return activities.getLimitedOnceDB();
  }
}
