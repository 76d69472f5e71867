import { CLOTH, DIAMOND, GOLD, INSTRUMENT_LOT, SMALL_STAMINA_PILL, STAR_STONE } from '#data/goods';
import { chances, entries, type Lot, lotColumns } from '#server/activitykinds/lots';
import { TICKET, themePage } from '#server/activitykinds/themes';

/** All prizes, with their weights. */
const lots: Lot[] = [
  [DIAMOND, 300, 8],
  [INSTRUMENT_LOT, 1, 20],
  [SMALL_STAMINA_PILL, 1, 40],
  [STAR_STONE, 8, 272],
  [CLOTH, 10, 300],
  [GOLD, 5000, 360],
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
