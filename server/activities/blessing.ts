import type { Activity } from '#server/activities';
import type { Goods } from '#server/base/role';
import { columns } from '#server/base/rules';

const LOTUS = 41008;

interface Floor {
  name: string;
  /** Lotuses for a card. */
  costNum: number;
  /** One of them becomes the jackpot. */
  offers: Goods[];
  fixed: Goods[];
}

// biome-ignore format: a line an offer
const floors: Floor[] = [
  { name: '第一重 · 祈安', costNum: 1,
    offers: [[43002, 10], [41005, 1], [40103, 15]],
    fixed: [[43001, 8000], [43201, 1500], [40103, 5]] },
  { name: '第二重 · 祈丰', costNum: 1,
    offers: [[40401, 12], [41002, 1], [42001, 1]],
    fixed: [[43001, 10_000], [43201, 2000], [40304, 4], [43202, 500]] },
  { name: '第三重 · 祈勇', costNum: 1,
    offers: [[41005, 2], [41001, 1], [40304, 15]],
    fixed: [[43001, 12_000], [43201, 2500], [40103, 8], [40401, 6]] },
  { name: '第四重 · 祈缘', costNum: 2,
    offers: [[43002, 20], [40103, 30], [42001, 2]],
    fixed: [[43001, 20_000], [43201, 5000], [40304, 8], [40401, 10], [40102, 40], [43202, 1200], [41002, 1]] },
  { name: '第五重 · 祈寿', costNum: 2,
    offers: [[41005, 3], [40401, 25], [40011, 1]],
    fixed: [[43001, 24_000], [43201, 6000], [40103, 15], [40304, 8], [40101, 5], [43202, 1200], [42001, 1]] },
  { name: '第六重 · 祈运', costNum: 2,
    offers: [[41001, 2], [41003, 1], [40304, 25]],
    fixed: [[43001, 28_000], [43201, 7000], [40103, 15], [40401, 12], [40102, 50], [40101, 5], [43202, 1500], [41005, 1], [42001, 1]] },
  { name: '第七重 · 摘星', costNum: 3,
    offers: [[43002, 60], [45002, 3], [40011, 2], [41003, 3]],
    fixed: [[43001, 50_000], [41005, 2], [40103, 25], [40401, 20]] },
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
  /** With so many a player sees the last floor about once a round. */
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
