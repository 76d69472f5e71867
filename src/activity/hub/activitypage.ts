import { activitymamanager } from '#activity/running/activitymamanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { baseview } from '#ui/views/baseview';

const activities = activitymamanager.instance;

/**
 * A page of the activity hub. It stays as long as the hub, and shows only while its activity is the one chosen.
 * `Row`, `Done` and `Extra` say what it reads of the activity's rows, of the player's record and of the extra rows.
 */
export abstract class activitypage<Row = object, Done = object, Extra = object> extends baseview {
  #record!: ActivityControlRecord;

  /** Called once, before everything else. */
  setViewInfo(record: ActivityControlRecord): void {
    this.#record = record;
  }
  protected get viewInfo(): ActivityControlRecord {
    return activities.renewed(this.#record);
  }

  /** Shows what the store holds now; called at any time. */
  abstract updateView(): void;

  protected get rows(): Row[] {
    return Object.values(activities.getActivityCaseConfig(this.viewInfo.activity));
  }
  /** Extra rows, which several activities can share. */
  protected get extras(): Record<string, Extra> {
    return activities.getActivityExtraConfig(this.viewInfo.extra);
  }
  /** What the player did here, as far as the servers tell it: they leave out what is 0 or empty. */
  protected get record(): Partial<Done> {
    return activities.getActivityDB()[this.viewInfo.activity] ?? {};
  }
}
