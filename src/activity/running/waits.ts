import { activitymamanager } from '#activity/running/activitymamanager';
import { kindOf, type Waits } from '#activity/running/kinds';
import { ask } from '#data/ask';
import { dayOf } from '#data/tools/calendar';

const activities = activitymamanager.instance;

/** Whether something of this activity waits for the player. */
export const isActivityPrizeByActID = (tp: number, id: number): boolean => !!kindOf(tp)?.waits?.(id);

/** Whether something waits in the activities of a group that the player can see; without a group: in any activity. */
export function isActivityPrize(group?: number): boolean {
  const list = group === undefined ? activities.all : activities.getActivityConfigByIndexType(group);
  return list.some(({ tp, activity }) => isActivityPrizeByActID(tp, activity));
}

// --- used by the rules of several kinds

export const extrasOf = (id: number) =>
  activities.getActivityExtraConfig(activities.getActivityConfigByID(id)?.extra ?? 0);

/** A daily claim is open again: the last one was on another day, or there was none. */
export const isOpenToday = (claimed?: number) => !claimed || dayOf(ask.serverTime()) > dayOf(claimed);

/** Makes a rule from the player's record and the rows of the activity; without a record nothing waits. */
export const ofRecord =
  <Row = object, Done = object>(waits: (record: Partial<Done>, rows: Row[], id: number) => boolean): Waits =>
  (id) => {
    const record = activities.getActivityDB()[id];
    return !!record && waits(record, Object.values(activities.getActivityCaseConfig(id)), id);
  };
