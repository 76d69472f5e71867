import { activitymamanager } from '#activity/running/activitymamanager';
import { CITY_MSG } from '#data/events/eventdef';
import type { ActivityControlRecord } from '#net/link/protocol';
import { basetip } from '#ui/popups/basetip';

const activities = activitymamanager.instance;

/** The popup of an activity; it closes when the activity ends. `Row` and `Done` are as in the hub's pages. */
export abstract class activitytip<Row = object, Done = object> extends basetip {
  #activity!: ActivityControlRecord;

  override receive(activity: ActivityControlRecord): void {
    this.#activity = activity;
    this.redrawOn(CITY_MSG.RED_POINT);
  }

  /** The current record: another round may have begun since the popup was opened. */
  protected get activity(): ActivityControlRecord {
    return activities.renewed(this.#activity);
  }

  protected get rows(): Row[] {
    return Object.values(activities.getActivityCaseConfig(this.#activity.activity));
  }
  /** What the player did there, without what is 0 or empty. */
  protected get record(): Partial<Done> {
    return activities.getActivityDB()[this.#activity.activity] ?? {};
  }

  override redraw(): void {
    if (activities.getActivityConfigByID(this.#activity.activity)) this.draw();
    else this.hide();
  }

  protected abstract draw(): void;
}
