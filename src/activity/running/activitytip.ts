import { activitymamanager } from '#activity/running/activitymamanager';
import { CITY_MSG } from '#data/events/eventdef';
import type { ActivityControlRecord } from '#net/link/protocol';
import { basetip } from '#ui/popups/basetip';

const activities = activitymamanager.instance;

/** The popup of an activity; it closes when that ends. */
export abstract class activitytip extends basetip {
  #activity!: ActivityControlRecord;

  override receive(activity: ActivityControlRecord): void {
    this.#activity = activity;
    this.redrawOn(CITY_MSG.RED_POINT);
  }

  /** As it runs now: another round may have begun. */
  protected get activity(): ActivityControlRecord {
    return activities.renewed(this.#activity);
  }

  // Rows and records have other columns for each kind of activity.
  // biome-ignore-start lint/suspicious/noExplicitAny: the popup knows them

  protected get rows(): any[] {
    return Object.values(activities.getActivityCaseConfig(this.#activity.activity));
  }
  /** What the player did there. */
  protected get record(): any {
    return activities.getActivityDB()[this.#activity.activity] ?? {};
  }
  // biome-ignore-end lint/suspicious/noExplicitAny: the popup knows them

  override redraw(): void {
    if (activities.getActivityConfigByID(this.#activity.activity)) this.draw();
    else this.hide();
  }

  protected abstract draw(): void;
}
