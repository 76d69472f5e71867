import type { Activity } from '#server/activitykinds/calendar';
import { payLeft } from '#server/activitykinds/sevendays';
import { rows } from '#server/base/tables';

/** A new player's first week: each day opens tasks of its own. What was done in time can be claimed for some days more. */
const event: Activity = {
  control: { activity: 10301, tp: 103, indexType: 103, activity_name: '登仙历练', activity_icon: 'plate/calendar@3' },
  days: 7,
  claimDays: 3,
  get cases() {
    return Object.fromEntries(rows('sevenday').map((row) => [row.ID, row]));
  },
  get extras() {
    return Object.fromEntries(rows('sevendaybox').map((row) => [row.ID, row]));
  },
  left: (role) => payLeft(role, event),
};
export default event;
