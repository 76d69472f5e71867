// The calendar of activities. Each of them is a file in `server/activities/`.
import { noneTwice } from '#assets/res/config/balance/table';
import { beginOf, dayOf, momentText, mondayOf } from '#data/tools/calendar';
import type { ActivityControlRecord, ActivityRows, Requests } from '#net/link/protocol';
import type { Belongings } from '#server/base/belongings';
import type { Hearer } from '#server/base/happenings';
import { type Goods, perRole, type Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { vipRights } from '#server/player/vip';

/** A role's record in an activity; its fields depend on the kind of activity. */
// biome-ignore lint/suspicious/noExplicitAny: each kind knows its own
export type Deed = any;

type Daily = Requests['ActivityDaily'] & Pick<Requests['ThemeAct'], 'takeThemeAward'>;
/** The requests whose first argument is an activity. */
type Claims = {
  [Request in keyof Daily]?: Daily[Request] extends (activity: number, ...values: infer Values) => unknown
    ? (role: Role, activity: Activity, ...values: Values) => object
    : never;
};

/** While it runs, it also gets the events of its players, like `levelUp(role, id)`. */
export interface Activity extends Hearer<[id: number]> {
  /** It runs for roles that have reached its `needLevel` and `VIPlevel`. */
  control: Pick<ActivityControlRecord, 'activity' | 'tp' | 'activity_name'> & Partial<ActivityControlRecord>;
  /** A further condition for the role. */
  isFor?(role: Role): boolean;
  /** The day of the role's life on which its first round begins; by default the first one. */
  from?: number;
  /** Days of a round; without them it never ends. */
  days?: number;
  /** Days from one start to the next; without them there is one round. */
  every?: number;
  /** Its rounds are the weeks of the calendar, the same ones for everybody. */
  weekly?: true;
  /** Days after a round in which its rewards can still be claimed. */
  claimDays?: number;
  /** Further fields of `control`, for a round that begins on this day of the calendar. */
  guise?(day: number): Partial<ActivityControlRecord>;
  /** A row may have `fromDay`: the day of a role's life from which on it is shown. */
  cases: ActivityRows;
  /** More rows, like rewards for progress. */
  extras?: ActivityRows;
  /** A role's record as a round begins; the client gets it in `activityDB`. Undefined: it is made later. */
  fresh?(role: Role): Deed;
  /** Where the record is kept, if not in `deeds`. */
  store?: Belongings<Deed>;
  /** Rewards that the role hasn't taken when a round ends: they are sent by letter. */
  left?(role: Role): Goods[];
  /** Called when a round of the role has ended, before its record is removed. */
  ended?(role: Role): void;
  /** Goods that the role gets on each day. */
  daily?: Goods[];
  /** Requests of `ActivityDaily` that come for this activity. */
  requests?: Claims;
  /** Returns the goods of a gift pack, or refuses to sell it. The caller takes the price, in paid diamonds. */
  sells?(role: Role, packageID: number, topupID: number): Goods[];
}

const files = import.meta.glob<Activity>('/server/activities/*.ts', { import: 'default', eager: true });
export const calendar = Object.values(files);
noneTwice(
  'activities',
  calendar.map(({ control }) => control.activity),
);

/** Names of the requests that some activity answers. */
export const claims = [...new Set(calendar.flatMap(({ requests = {} }) => Object.keys(requests)))] as (keyof Claims)[];

/** Days of an activity that never ends. */
const ALWAYS = 3650;

/** The first day of the round that runs on this day. Both are days of the role's life, from 1. */
export function roundAt({ from = 1, days = ALWAYS, every = ALWAYS }: Activity, day: number): number | undefined {
  const first = from + every * Math.floor((day - from) / every);
  return day >= from && day < first + days ? first : undefined;
}

/** The activities of a role, with the calendar's day on which their present round began. */
const rounds = perRole(() => new Map<Activity, number>());

/** Roles for which all activities run, whatever the day. */
const developers = new WeakSet<Role>();

/** For a developer's account. */
export const runAll = (role: Role): void => void developers.add(role);

/** The day of the role's life, from 1. */
const ageOf = ({ world, record }: Role): number => 1 + dayOf(world.now()) - dayOf(record.registerTime);

/** Whether the role sees this row of an activity by now. */
export const isOffered = (role: Role, { fromDay = 0 }: Deed): boolean => developers.has(role) || fromDay <= ageOf(role);

/** The calendar's day on which the present round began; it counts until its rewards can't be claimed any more. */
function roundFor(role: Role, activity: Activity): number | undefined {
  const { control, days, claimDays = 0 } = activity;
  if (role.record.level < (control.needLevel ?? 1) || vipRights(role).lv < (control.VIPlevel ?? 0)) return undefined;
  if (activity.isFor?.(role) === false) return undefined;
  const today = dayOf(role.world.now());
  if (activity.weekly) return mondayOf(today);
  const before = today - ageOf(role);
  const first = roundAt(developers.has(role) ? { ...activity, from: 1, every: days } : activity, ageOf(role));
  if (first) return before + first;
  const last = rounds(role).get(activity);
  return last && days && today < last + days + claimDays ? last : undefined;
}

/** Updates the role's rounds to today. Returns the activities whose rounds have ended and begun. */
export function turnRounds(role: Role): { ended: Activity[]; begun: Activity[] } {
  const known = rounds(role);
  const news = calendar
    .map((one) => [one, roundFor(role, one)] as const)
    .filter(([one, day]) => day !== known.get(one));
  const ended = news.map(([one]) => one).filter((one) => known.has(one));
  for (const [one, day] of news) {
    if (day) known.set(one, day);
    else known.delete(one);
  }
  return { ended, begun: news.map(([one]) => one).filter((one) => known.has(one)) };
}

/** The activities that the role sees now, also those where it can only claim rewards. */
export const runningFor = (role: Role): Activity[] => calendar.filter((one) => rounds(role).has(one));

/** One of these, by its id and kind. Refuses the request if the role doesn't see it now. */
export function activityOf(role: Role, id: number, tp?: number): Activity {
  const found = runningFor(role).find(({ control }) => control.activity === id && control.tp === (tp ?? control.tp));
  demand(found, 'activity_close');
  return found;
}

/** The day on which its round began. */
export const firstDayOf = (role: Role, activity: Activity): number => rounds(role).get(activity)!;

/** Its days are over: rewards can still be claimed, but what is done doesn't count any more. */
export const isOver = (role: Role, activity: Activity): boolean =>
  dayOf(role.world.now()) >= firstDayOf(role, activity) + (activity.days ?? ALWAYS);

/** Its settings in the clients' format. */
export function controlOf(role: Role, activity: Activity): ActivityControlRecord {
  const { days = ALWAYS, claimDays = 0, control, guise } = activity;
  const first = firstDayOf(role, activity);
  return {
    indexType: 0,
    bianhao: 1,
    VIPlevel: 0,
    needLevel: 1,
    desc: '',
    activity_icon: '',
    picture_resources: '0',
    modeltype: 1,
    ui_id: 1,
    time_type: 1,
    start_time: momentText(beginOf(first)),
    to_end_time: momentText(beginOf(first + days)),
    podium_deadline: momentText(beginOf(first + days + claimDays)),
    extra: control.activity,
    ...control,
    ...guise?.(first),
  };
}
