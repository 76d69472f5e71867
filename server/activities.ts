// What runs on these servers for some days: a file an activity in `activities/`.
import type { ActivityControlRecord, ActivityRows } from '#net/link/protocol';
import type { Role } from '#server/role';
import { demand } from '#server/rules';

export interface Activity {
  control: Pick<ActivityControlRecord, 'activity' | 'tp' | 'activity_name'> & Partial<ActivityControlRecord>;
  /** Days from the making of a role for which it runs. */
  days: number;
  cases: ActivityRows;
  /** More rows, like rewards for progress. */
  extras?: ActivityRows;
}

const DAY = 86_400;
const files = import.meta.glob<Activity>('./activities/*.ts', { import: 'default', eager: true });

const endOf = (role: Role, { days }: Activity) => role.record.registerTime + days * DAY;

/** Those that run for a role now. */
export function runningFor(role: Role): Activity[] {
  return Object.values(files).filter((one) => endOf(role, one) > role.world.now());
}

/** One of them; a request for any other is refused. */
export function activityOf(role: Role, id: number): Activity {
  const found = runningFor(role).find(({ control }) => control.activity === id);
  demand(found, 'common_game_praram');
  return found;
}

/** It as the client takes it. */
export function controlOf(role: Role, activity: Activity): ActivityControlRecord {
  const end = moment(endOf(role, activity));
  return {
    indexType: 0,
    bianhao: 1,
    VIPlevel: 0,
    needLevel: 1,
    desc: '',
    activity_icon: '',
    picture_resources: '0',
    modeltype: 1,
    ui_id: 1,
    time_type: 1,
    start_time: moment(role.record.registerTime),
    to_end_time: end,
    podium_deadline: end,
    extra: activity.control.activity,
    ...activity.control,
  };
}

/** Local time as YYYYMMDDhhmmss. */
function moment(seconds: number): string {
  const date = new Date(seconds * 1000);
  const parts = [date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes(), date.getSeconds()];
  return date.getFullYear() + parts.map((part) => String(part).padStart(2, '0')).join('');
}
