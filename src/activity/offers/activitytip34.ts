import { gifttip } from '#activity/offers/gifttip';
import { activitymamanager } from '#activity/running/activitymamanager';
import { NET_EVT } from '#data/events/eventdef';
import type { ActivityControlRecord } from '#net/link/protocol';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/activitytip34': activitytip34;
  }
}

const activities = activitymamanager.instance;

/** Gifts that come once only. */
export class activitytip34 extends gifttip {
  protected override readonly answers = [NET_EVT.ACTIVITY_LIMIT_ONCE_GIFT_REFRESH];

  override receive(record: ActivityControlRecord): void {
    activities.limitedOneTip = 0;
    super.receive(record);
  }

  protected override gifts() {
    return activities.getLimitedOnceDB();
  }
}
