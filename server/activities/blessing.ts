import {
  BEAST_CAGE,
  BEAST_EXPERIENCE,
  CHEST_KEY,
  CLOTH,
  CULTIVATION,
  DIAMOND,
  FORGE_STONE,
  GEAR_KEY,
  GOLD,
  GRADE_STONE,
  INSTRUMENT_LOT,
  LOTUS,
  MIND_PAGE,
  SENIOR_ORDER,
  SMALL_STAMINA_PILL,
  STAR_STONE,
  THUNDER_CHARM,
} from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';
import type { Goods } from '#server/base/role';
import { columns } from '#server/base/rules';

interface Floor {
  name: string;
  /** Lotuses that a card costs. */
  costNum: number;
  /** The player chooses one of them as the jackpot. */
  offers: Goods[];
  fixed: Goods[];
}

// biome-ignore format: a line an offer
const floors: Floor[] = [
  { name: '第一重 · 祈安', costNum: 1,
    offers: [[DIAMOND, 10], [INSTRUMENT_LOT, 1], [STAR_STONE, 15]],
    fixed: [[GOLD, 8000], [CULTIVATION, 1500], [STAR_STONE, 5]] },
  { name: '第二重 · 祈丰', costNum: 1,
    offers: [[CLOTH, 12], [CHEST_KEY, 1], [SMALL_STAMINA_PILL, 1]],
    fixed: [[GOLD, 10_000], [CULTIVATION, 2000], [MIND_PAGE, 4], [BEAST_EXPERIENCE, 500]] },
  { name: '第三重 · 祈勇', costNum: 1,
    offers: [[INSTRUMENT_LOT, 2], [BEAST_CAGE, 1], [MIND_PAGE, 15]],
    fixed: [[GOLD, 12_000], [CULTIVATION, 2500], [STAR_STONE, 8], [CLOTH, 6]] },
  { name: '第四重 · 祈缘', costNum: 2,
    offers: [[DIAMOND, 20], [STAR_STONE, 30], [SMALL_STAMINA_PILL, 2]],
    fixed: [[GOLD, 20_000], [CULTIVATION, 5000], [MIND_PAGE, 8], [CLOTH, 10], [FORGE_STONE, 40], [BEAST_EXPERIENCE, 1200], [CHEST_KEY, 1]] },
  { name: '第五重 · 祈寿', costNum: 2,
    offers: [[INSTRUMENT_LOT, 3], [CLOTH, 25], [THUNDER_CHARM, 1]],
    fixed: [[GOLD, 24_000], [CULTIVATION, 6000], [STAR_STONE, 15], [MIND_PAGE, 8], [GRADE_STONE, 5], [BEAST_EXPERIENCE, 1200], [SMALL_STAMINA_PILL, 1]] },
  { name: '第六重 · 祈运', costNum: 2,
    offers: [[BEAST_CAGE, 2], [GEAR_KEY, 1], [MIND_PAGE, 25]],
    fixed: [[GOLD, 28_000], [CULTIVATION, 7000], [STAR_STONE, 15], [CLOTH, 12], [FORGE_STONE, 50], [GRADE_STONE, 5], [BEAST_EXPERIENCE, 1500], [INSTRUMENT_LOT, 1], [SMALL_STAMINA_PILL, 1]] },
  { name: '第七重 · 摘星', costNum: 3,
    offers: [[DIAMOND, 60], [SENIOR_ORDER, 3], [THUNDER_CHARM, 2], [GEAR_KEY, 3]],
    fixed: [[GOLD, 50_000], [INSTRUMENT_LOT, 2], [STAR_STONE, 25], [CLOTH, 20]] },
];

export default {
  control: {
    activity: 116_001,
    tp: 116,
    needLevel: 14,
    indexType: 216,
    indexType2: 4,
    indexTypeIcon2: 'pagoda@gold',
    activity_name: '七重云塔',
    desc: '选定大奖，翻牌登塔，层层有礼',
    activity_icon: 'plate/pagoda@6',
  },
  from: 15,
  days: 7,
  every: 28,
  /** Enough to reach the last floor about once a round. */
  daily: [[LOTUS, 6]],
  cases: {
    cost_item_id: { value: LOTUS },
    help_desc: {
      value:
        '每层先选定一份大奖，随后所有奖励洗入牌中。\n供上青莲即可翻牌，翻到什么便得到什么。\n翻出大奖后，即可登上下一层；登顶之后，可从第一层重新开始。\n活动期间，每日赠送6朵青莲。',
    },
  },
  extras: Object.fromEntries(
    floors.map(({ name, costNum, offers, fixed }, i) => [
      i + 1,
      {
        step: i + 1,
        name,
        costNum,
        selectItem1: offers.map(([item]) => item),
        selectNum1: offers.map(([, num]) => num),
        ...columns(fixed, 'fixItem#', 'fixNum#'),
      },
    ]),
  ),

  fresh: () => ({ level: 1, choice: {}, flopped: {} }),
} satisfies Activity;
