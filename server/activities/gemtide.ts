import { DIAMOND } from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';

/** Gems for diamonds, and a box of them for every ten draws. */
export default {
  control: { activity: 700001, tp: 7000, activity_name: '灵石潮汐' },
  days: 30,
  every: 30,
  cases: {
    1: {
      draw_item_id: DIAMOND,
      draw_one_cost: 80,
      draw_ten_cost: 800,
      draw_box_times: 10,
      draw_dropid: 1500021,
      draw_box_dropid: 1500031,
      draw_dropid_awardid: [61003, 62003, 63003, 64003],
    },
  },
} satisfies Activity;
