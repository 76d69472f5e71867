import type { Activity } from '#server/activitykinds/calendar';

/** A ladder of twenty stages, anew each week; `modules/LimitBattle.ts` plays it. */
export default {
  control: { activity: 6000, tp: 6000, activity_name: '限时挑战', needLevel: 39 },
  days: 7,
  weekly: true,
  cases: {},
} satisfies Activity;
