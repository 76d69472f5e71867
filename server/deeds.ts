import type { Deed } from '#server/activities';
import { Belongings } from '#server/belongings';

/** What a role did in each activity, by its id. */
export const deeds = new Belongings<Deed>(
  () => ({}),
  (role) => role.push('ActivityDaily', 'onUpdateDailyDB', { activityDB: deeds.of(role) }),
);
