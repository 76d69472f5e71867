// What the red points of several kinds of activities ask.
import { activitymamanager } from '#activity/running/activitymamanager';
import type { Fields, Waits } from '#activity/running/kinds';
import { ask } from '#data/ask';
import { dayOf } from '#data/tools/calendar';

const activities = activitymamanager.instance;

export const extrasOf = (id: number) =>
  activities.getActivityExtraConfig(activities.getActivityConfigByID(id)?.extra ?? 0);

/** A daily claim is open again: the last one was on another day, or there was none. */
export const isOpenToday = (claimed?: number) => !claimed || dayOf(ask.serverTime()) > dayOf(claimed);

/** Rules that read what the player did there; nothing waits where there is no record. */
export const ofRecord =
  (waits: (record: Fields, rows: Fields[], id: number) => boolean): Waits =>
  (id, rows) => {
    const record = activities.getActivityDB()[id];
    return !!record && waits(record, rows, id);
  };
