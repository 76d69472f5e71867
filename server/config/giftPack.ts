// Packs for paid diamonds. Each contains ten diamonds per yuan, and other goods of the same value.

import { table } from '#assets/res/config/balance/table';
import {
  BEAST_CAGE,
  CHEST_KEY,
  CLOTH,
  DIAMOND,
  FAIR_TICKET,
  GEAR_KEY,
  GOLD,
  GRADE_STONE,
  INSTRUMENT_LOT,
  KIN_BLOOD,
  METHOD_PAGE,
  MIND_PAGE,
  MOUNT_EXPERIENCE,
  PHOENIX_FEATHER,
  SENIOR_ORDER,
  SMALL_STAMINA_PILL,
  SOUL_STONE,
  STAR_STONE,
  THUNDER_CHARM,
  WING_EXPERIENCE,
} from '#data/goods';

type Goods = readonly [id: number, count: number];

const WEEK = 7 * 86_400;

const QUALITIES: Record<number, number> = { 0: 2, 6: 3, 30: 4, 68: 5, 98: 6, 128: 6, 198: 7 };

interface Pack {
  id: number;
  name: string;
  yuan: number;
  goods: readonly Goods[];
  /** Seconds for which it is offered after it appears. */
  stay?: number;
}

const pack = (id: number, name: string, yuan: number, ...goods: Goods[]): Pack => ({
  id,
  name,
  yuan,
  goods: yuan ? [[DIAMOND, 10 * yuan], ...goods] : goods,
});
/** Without diamonds. */
const plain = (id: number, name: string, yuan: number, ...goods: Goods[]): Pack => ({ id, name, yuan, goods });

const CHAPTERS = 10;
const milestones = Array.from({ length: CHAPTERS }, (_, i) => [
  { ...plain(2401 + i, `第${i + 1}章里程礼`, 0, [GOLD, 10_000 * (i + 1)], [INSTRUMENT_LOT, 2]), stay: WEEK },
  { ...pack(2421 + i, `第${i + 1}章凯旋礼`, 30, [INSTRUMENT_LOT, 3], [GOLD, 30_000]), stay: WEEK },
]);

const packs: Pack[] = [
  pack(2301, '游历礼包', 6, [SMALL_STAMINA_PILL, 1], [GOLD, 10_000]),
  pack(2302, '灵兽礼包', 30, [BEAST_CAGE, 2], [CLOTH, 40]),
  pack(2303, '法器礼包', 68, [INSTRUMENT_LOT, 6], [STAR_STONE, 40], [SOUL_STONE, 40]),
  pack(2304, '洞天礼包', 128, [THUNDER_CHARM, 5], [GRADE_STONE, 40], [GOLD, 480_000]),

  pack(2311, '七日宝匣', 30, [CHEST_KEY, 2], [CLOTH, 40]),
  pack(2312, '七日装匣', 68, [GEAR_KEY, 3], [CLOTH, 50], [GOLD, 5000]),
  pack(2313, '七日灵匣', 128, [INSTRUMENT_LOT, 14], [GOLD, 20_000]),
  pack(2321, '月华礼盒', 98, [SENIOR_ORDER, 4], [GOLD, 100_000]),
  pack(2322, '月轮礼盒', 198, [INSTRUMENT_LOT, 20], [GOLD, 180_000]),
  pack(2331, '坐骑礼盒', 30, [MOUNT_EXPERIENCE, 48_000]),
  pack(2332, '同心礼盒', 30, [KIN_BLOOD, 60]),
  pack(2333, '功法礼盒', 30, [METHOD_PAGE, 600]),
  pack(2334, '灵翼礼盒', 30, [WING_EXPERIENCE, 48_000]),
  pack(2335, '凤羽礼盒', 30, [PHOENIX_FEATHER, 45]),

  plain(2341, '游园小礼', 0, [FAIR_TICKET, 2], [GOLD, 20_000]),
  plain(2342, '游园笺匣', 6, [FAIR_TICKET, 8]),
  pack(2343, '游园锦匣', 30, [FAIR_TICKET, 20]),
  pack(2344, '游园金匣', 68, [FAIR_TICKET, 45], [GOLD, 5000]),
  pack(2351, '星辰惠礼', 6, [STAR_STONE, 48]),
  pack(2352, '心法惠礼', 30, [MIND_PAGE, 90]),
  pack(2353, '铸魂惠礼', 68, [GRADE_STONE, 60], [SOUL_STONE, 100], [GOLD, 5000]),

  pack(2361, '赤霄灵驹礼', 68, [46302, 1], [GOLD, 80_000]),
  pack(2362, '赤霄羽翼礼', 68, [46402, 1], [GOLD, 80_000]),
  pack(2363, '赤霄真气礼', 68, [46502, 1], [GOLD, 80_000]),
  { ...pack(2371, '同行小礼', 6, [CLOTH, 40]), stay: WEEK },
  { ...pack(2372, '同行好礼', 30, [BEAST_CAGE, 1], [CHEST_KEY, 1], [CLOTH, 40]), stay: WEEK },
  {
    ...pack(2373, '同行厚礼', 98, [INSTRUMENT_LOT, 8], [BEAST_CAGE, 1], [CHEST_KEY, 1], [GOLD, 20_000]),
    stay: WEEK,
  },
  ...milestones.flat(),
];

/** The ids of rows of `topup_giftpack` are this plus the price in yuan. */
const FIRST_PRICE = 5_300_000;

export default table(
  {
    int: 'ID stayTimes cost item1..10 num1..10',
    string: 'name',
    number: 'type',
  },
  () =>
    packs.map(({ id, name, yuan, goods, stay = 0 }) => ({
      ...{ ID: id, stayTimes: stay, cost: FIRST_PRICE + yuan, name, type: QUALITIES[yuan] },
      ...Object.fromEntries(
        goods.flatMap(([item, count], i) => [
          [`item${i + 1}`, item],
          [`num${i + 1}`, count],
        ]),
      ),
    })),
);
