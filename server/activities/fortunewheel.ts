import {
  BEAST_EXPERIENCE,
  CLOTH,
  CULTIVATION,
  DIAMOND,
  GOLD,
  GRADE_STONE,
  MIND_PAGE,
  SENIOR_ORDER,
  SMALL_STAMINA_PILL,
  STAR_STONE,
  THUNDER_CHARM,
  TREASURE_ORDER,
} from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { cellOf } from '#server/activitykinds/wheels';
import type { Goods } from '#server/base/role';
import { columns } from '#server/base/rules';

/** Turns per day: a player who comes every day has won all cells on the sixth. */
const TURNS = 3;

/** The cells clockwise from the top, and how likely each is won before the others. */
const cells: [...Goods, weight: number][] = [
  [DIAMOND, 30, 2],
  [GOLD, 10_000, 10],
  [STAR_STONE, 10, 8],
  [SMALL_STAMINA_PILL, 1, 10],
  [TREASURE_ORDER, 1, 4],
  [CULTIVATION, 2000, 10],
  [CLOTH, 10, 8],
  [40013, 1, 8],
  [THUNDER_CHARM, 1, 2],
  [GOLD, 20_000, 8],
  [MIND_PAGE, 10, 8],
  [40012, 1, 6],
  [SENIOR_ORDER, 2, 4],
  [BEAST_EXPERIENCE, 1000, 10],
  [GRADE_STONE, 5, 8],
  [DIAMOND, 10, 8],
];

const ID = 2401;
const last: Goods[] = [
  [DIAMOND, 30],
  [SENIOR_ORDER, 5],
  [TREASURE_ORDER, 1],
];
const cases: Activity['cases'] = Object.fromEntries(
  cells.map(([reward, num, weight], i) => [i + 1, { reward, num, weight }]),
);

export default {
  control: {
    activity: ID,
    tp: 24,
    indexType: 224,
    needLevel: 6,
    indexType2: 1,
    indexTypeIcon2: 'compass@gold',
    activity_name: '乾坤转盘',
    desc: '转动乾坤，十六重礼一件不落',
    activity_icon: 'plate/compass@5',
  },
  from: 8,
  days: 7,
  every: 28,
  cases,
  extras: { 1: columns(last, 'reward#', 'num#') },

  fresh: () => ({ num: 0, award: [], lastAward: 0, firstTime: 0 }),
  newDay: (role, id) => deeds.change(role, id, { num: deeds.get(role, id).num + TURNS, firstTime: 0 }),
  /** The turns that the player hasn't used are drawn for him. */
  left(role) {
    const { num, award, lastAward } = deeds.get(role, ID);
    const won: number[] = [...award];
    while (won.length < Math.min(award.length + num, cells.length)) won.push(cellOf(cases, won)!);
    const goods = won.slice(award.length).map((cell): Goods => [cases[cell].reward, cases[cell].num]);
    return !lastAward && won.length === cells.length ? [...goods, ...last] : goods;
  },
} satisfies Activity;
