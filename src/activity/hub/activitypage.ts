import { activitymamanager } from '#activity/running/activitymamanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { baseview } from '#ui/views/baseview';

const activities = activitymamanager.instance;

/** A page of the activity hub. It stays as long as the hub, and shows only while its activity is the one chosen. */
export abstract class activitypage extends baseview {
  #record!: ActivityControlRecord;

  /** Once, before anything else. */
  setViewInfo(record: ActivityControlRecord): void {
    this.#record = record;
  }
  protected get viewInfo(): ActivityControlRecord {
    return activities.renewed(this.#record);
  }

  /** Shows what the store holds now; called at any time. */
  abstract updateView(): void;

  // Rows and records have other columns for each kind of activity.
  // biome-ignore-start lint/suspicious/noExplicitAny: the page knows them

  protected get rows(): any[] {
    return Object.values(activities.getActivityCaseConfig(this.viewInfo.activity));
  }
  /** Those that belong to several activities. */
  protected get extras(): Record<string, any> {
    return activities.getActivityExtraConfig(this.viewInfo.extra);
  }
  /** What the player did here. */
  protected get record(): any {
    return activities.getActivityDB()[this.viewInfo.activity] ?? {};
  }
  // biome-ignore-end lint/suspicious/noExplicitAny: the page knows them
}
