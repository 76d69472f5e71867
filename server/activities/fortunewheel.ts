import type { Activity } from '#server/activities';
import { deeds } from '#server/base/deeds';
import type { Goods } from '#server/base/role';
import { columns } from '#server/base/rules';

/** Turns that each day brings: whoever comes every day empties the wheel on the sixth. */
const TURNS = 3;

/** The cells clockwise from the top, and how likely each is won before the others. */
const cells: [...Goods, weight: number][] = [
  [43002, 30, 2],
  [43001, 10_000, 10],
  [40103, 10, 8],
  [42001, 1, 10],
  [45006, 1, 4],
  [43201, 2000, 10],
  [40401, 10, 8],
  [40013, 1, 8],
  [40011, 1, 2],
  [43001, 20_000, 8],
  [40304, 10, 8],
  [40012, 1, 6],
  [45002, 2, 4],
  [43202, 1000, 10],
  [40101, 5, 8],
  [43002, 10, 8],
];

export default {
  control: {
    activity: 2401,
    tp: 24,
    indexType: 224,
    needLevel: 6,
    indexType2: 1,
    indexTypeIcon2: 'compass@gold',
    activity_name: '乾坤转盘',
    desc: '转动乾坤，十六重礼一件不落',
    activity_icon: 'plate/compass@5',
  },
  days: 7,
  every: 28,
  cases: Object.fromEntries(cells.map(([reward, num, weight], i) => [i + 1, { reward, num, weight }])),
  extras: {
    1: columns(
      [
        [43002, 30],
        [45002, 5],
        [45006, 1],
      ],
      'reward#',
      'num#',
    ),
  },

  fresh: () => ({ num: 0, award: [], lastAward: 0, firstTime: 0 }),
  newDay: (role, id) => deeds.change(role, id, { num: deeds.get(role, id).num + TURNS, firstTime: 0 }),
} satisfies Activity;
