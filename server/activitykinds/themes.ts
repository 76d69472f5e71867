// Themes of fourteen days: they change names and pictures, not the rewards.

import { commondefine } from '#data/commondefine';
import { DIAMOND, FAIR_TICKET } from '#data/goods';
import { beginOf, momentText } from '#data/tools/calendar';
import type { ActivityControlRecord } from '#net/link/protocol';
import type { Activity } from '#server/activitykinds/calendar';
import { rows, USUAL } from '#server/activitykinds/goals';
import { progress } from '#server/player/mainline';
import { strength } from '#server/player/strength';
import { payPlace } from '#server/rankings/settlements';
import { type Ranking, ranked } from '#server/rankings/standings';

/** The tickets for the draws and goods of all themes. */
export const TICKET = FAIR_TICKET;
const DAYS = 14;

/** Its key names the picture at the head of its pages. */
type Theme = readonly [key: string, name: string, line: string, ...dates: string[]];

/** The usual themes, one after another. */
const places: Theme[] = [
  ['village', '青萍社日', '新麦开蒸，全村同席'],
  ['autumn', '落雁秋声', '一叶落处，故人来'],
  ['frost', '寒潭问雪', '冰下有灯，灯下有龙'],
  ['ember', '赤焰炉会', '炉火正旺，好锻兵刃'],
  ['barrow', '荒冢夜市', '白骨摆摊，童叟无欺'],
  ['isles', '云渺鹤宴', '云上设席，鹤来送帖'],
  ['abyss', '玄冰寻珠', '老龟背上，一海星光'],
  ['storm', '雷泽鼓会', '一鼓惊雷，再鼓雨停'],
  ['ferry', '幽冥灯渡', '点一盏灯，送一程人'],
  ['palace', '天阙仙宴', '昆仑门开，凡人入席'],
];

/** Each replaces the usual theme of the fourteen days that contain its date. */
const festivals: Theme[] = [
  ['newyear', '新春纳福', '石狮抖擞，福到门前', '20270206', '20280126'],
  ['lanterns', '上元灯会', '万灯如昼，与君同游', '20270220', '20280209'],
  ['spring', '清明踏青', '东风正好，放只纸鸢', '20270405', '20280404'],
  ['dragonboat', '端午竞渡', '鼓声起处，百舸争流', '20270609', '20280528'],
  ['magpies', '七夕鹊桥', '星河不远，一桥可渡', '20270808', '20280826'],
  ['moon', '中秋望月', '玉兔捣药，月饼管够', '20270915', '20281003'],
  ['heights', '重阳登高', '白鹿引路，山顶有酒', '20271008', '20281026'],
  ['solstice', '冬至暖锅', '最长的夜，最热的锅', '20271222', '20281221'],
];

/** The theme of the fourteen days that begin on this day of the calendar. */
function themeOf(day: number): Theme {
  const [from, to] = [day, day + DAYS].map((one) => momentText(beginOf(one)).slice(0, 8));
  const festival = festivals.find(([, , , ...dates]) => dates.some((date) => from <= date && date < to));
  return festival ?? places[Math.floor(day / DAYS) % places.length];
}

function guise(day: number): Partial<ActivityControlRecord> {
  const [key, name, line] = themeOf(day);
  return { desc: `${name} · ${line}`, picture_resources: `activity/theme_${key}` };
}

type Page = Pick<ActivityControlRecord, 'activity' | 'tp' | 'bianhao' | 'activity_name'>;

const control = (page: Page) => ({
  ...page,
  indexType: commondefine.ACTIVITY_INDEXTYPE.Theme,
  needLevel: 10,
  activity_icon: `activity/activity_2${page.tp}`,
});

/** A page that stays as long as the theme. */
export const themePage = (page: Page) => ({ control: control(page), from: 8, days: DAYS, every: DAYS, guise });

/** By the types of missions. */
export const rankings: Record<number, Ranking> = {
  101: { value: (role) => (role.record.isNewPlayer ? 0 : strength(role).power) },
  102: { value: (role) => (role.record.isNewPlayer ? 0 : progress(role).last) },
};

/** Prizes of the places down to `last`. */
const prizes: [last: number, diamonds: number, tickets: number][] = [
  [1, 300, 20],
  [3, 200, 15],
  [10, 120, 10],
  [30, 60, 5],
  [60, 30, 3],
];

/** The second week of every other theme ends with a ranking, from this day of a role's life on. */
export function themeRank(activity: number, from: number, condType: number, desc: string): Activity {
  const cases = rows(
    prizes.map(([rankMax, diamonds, tickets], i) => [
      { condType, desc, rankMin: (prizes[i - 1]?.[0] ?? 0) + 1, rankMax },
      [DIAMOND, diamonds],
      [TICKET, tickets],
    ]),
  );
  return {
    control: control({ activity, tp: 301, bianhao: 5, activity_name: '争辉' }),
    from,
    days: DAYS / 2,
    every: 2 * DAYS,
    guise: (day) => guise(day - DAYS / 2),
    cases,
    ended(role) {
      const { own } = ranked(role, rankings[condType], ({ rank }) => rank);
      payPlace(role, '主题争辉', own, Object.values(cases), USUAL);
    },
  };
}
