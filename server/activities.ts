// The calendar of activities: a file each in `activities/`.
import { beginOf, dayOf, momentText } from '#data/tools/calendar';
import type { ActivityControlRecord, ActivityRows, Requests } from '#net/link/protocol';
import { type Goods, perRole, type Role } from '#server/role';
import { demand } from '#server/rules';

/** What a role did in an activity; what it holds depends on the kind of activity. */
// biome-ignore lint/suspicious/noExplicitAny: each kind knows its own
export type Deed = any;

type Daily = Requests['ActivityDaily'];
/** The requests that name an activity first. */
type Claims = {
  [Request in keyof Daily]?: Daily[Request] extends (activity: number, ...values: infer Values) => unknown
    ? (role: Role, activity: Activity, ...values: Values) => object
    : never;
};

export interface Activity {
  control: Pick<ActivityControlRecord, 'activity' | 'tp' | 'activity_name'> & Partial<ActivityControlRecord>;
  /** A round takes so many days, the first one from the day on which a role is made. The next follows at once. */
  days: number;
  /** There is no second round. */
  once?: boolean;
  cases: ActivityRows;
  /** More rows, like rewards for progress. */
  extras?: ActivityRows;
  /** What a role has done when a round begins; the client gets it in `activityDB`. */
  fresh?(role: Role): Deed;
  /** A round that the role took part in is over; what it did there is forgotten next. */
  ended?(role: Role): void;
  /** Goods that each day of it begins with. */
  daily?: Goods[];
  /** A day of the round begins, the first one too. */
  newDay?(role: Role, id: number): void;
  /** Requests of `ActivityDaily` that come for this activity. */
  requests?: Claims;
  /** Hands over a gift pack for paid diamonds; the price is there. Refuses whoever may not buy it. */
  sells?(role: Role, packageID: number, topupID: number): Goods[];
}

const files = import.meta.glob<Activity>('./activities/*.ts', { import: 'default', eager: true });
export const calendar = Object.values(files);

/** Names of the requests that some activity answers. */
export const claims = [...new Set(calendar.flatMap(({ requests = {} }) => Object.keys(requests)))] as (keyof Claims)[];

/** The round that a role is in, from 0. */
function roundOf(role: Role, { days }: Activity): number {
  return Math.floor((dayOf(role.world.now()) - dayOf(role.record.registerTime)) / days);
}

/** Those that run for a role now. */
export function runningFor(role: Role): Activity[] {
  return calendar.filter((one) => !one.once || roundOf(role, one) === 0);
}

/** One of them, and of this kind; a request for any other is refused. */
export function activityOf(role: Role, id: number, tp?: number): Activity {
  const found = runningFor(role).find(({ control }) => control.activity === id && control.tp === (tp ?? control.tp));
  demand(found, 'activity_close');
  return found;
}

const rounds = perRole((): Record<number, number> => ({}));

/** Those whose round has begun since the last call. */
export function begunFor(role: Role): Activity[] {
  const known = rounds(role);
  return runningFor(role).filter((one) => {
    const { activity } = one.control;
    const isNew = known[activity] !== roundOf(role, one);
    known[activity] = roundOf(role, one);
    return isNew;
  });
}

/** The day on which its round began. */
export const firstDayOf = (role: Role, activity: Activity): number =>
  dayOf(role.record.registerTime) + roundOf(role, activity) * activity.days;

/** It as the client takes it. */
export function controlOf(role: Role, activity: Activity): ActivityControlRecord {
  const { days, control } = activity;
  const first = firstDayOf(role, activity);
  const end = momentText(beginOf(first + days));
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
    to_end_time: end,
    podium_deadline: end,
    extra: control.activity,
    ...control,
  };
}
