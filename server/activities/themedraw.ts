import { chances, entries, type Lot, lotColumns } from '#server/activitykinds/lots';
import { TICKET, themePage } from '#server/activitykinds/themes';

/** All that can come. */
const lots: Lot[] = [
  [43002, 300, 8],
  [41005, 1, 20],
  [42001, 1, 40],
  [40103, 8, 272],
  [40401, 10, 300],
  [43001, 5000, 360],
];

export default {
  ...themePage({ activity: 30301, tp: 303, bianhao: 2, activity_name: '寻宝' }),
  get cases() {
    return {
      ...entries({ draw_item_id: TICKET, draw_one_cost: 1, draw_ten_cost: 10, ...lotColumns(lots) }),
      draw_desc: { desc: '寻宝概率', value: chances(lots) },
    };
  },
};
