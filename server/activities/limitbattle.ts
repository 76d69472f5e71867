import type { Activity } from '#server/activitykinds/calendar';

/** Twenty stages, which begin anew each week; see `modules/LimitBattle.ts`. */
export default {
  control: { activity: 6000, tp: 6000, activity_name: '限时挑战', needLevel: 39 },
  days: 7,
  weekly: true,
  cases: {},
} satisfies Activity;
