import { activitymamanager } from '#activity/running/activitymamanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { activityTips } from '#ui/popups/tipsmanager';

/** Rows and records of activities: their columns depend on the kind. */
// biome-ignore lint/suspicious/noExplicitAny: each kind knows its own
export type Fields = any;
/** Whether something of an activity waits for the player. */
export type Waits = (id: number, rows: Fields[]) => boolean;

/** What a feature tells of a kind of activities. */
export interface ActivityKind {
  /** Its page in the hub, `prefab/activity/<page>`. */
  readonly page?: string;
  /** Its popup, if it is no page of the hub. */
  readonly opens?: (record: ActivityControlRecord) => void;
  /** Without it there is never a red point. */
  readonly waits?: Waits;
}

const kinds = new Map<number, ActivityKind>();

/** Kinds of activities by their number (`tp`), for the `register.ts` of whoever shows them. */
export function addActivities(added: Readonly<Record<number, ActivityKind>>): void {
  for (const [tp, kind] of Object.entries(added)) {
    if (kinds.has(+tp)) throw new Error(`two features show activities of the kind ${tp}`);
    kinds.set(+tp, kind);
    if (kind.opens) activityTips.set(+tp, kind.opens as (record: object) => void);
  }
}

export const pageOf = (tp: number): string | undefined => kinds.get(tp)?.page;
export const pages = (): string[] => [...new Set([...kinds.values()].flatMap(({ page }) => page ?? []))];

/** Whether something of this activity waits for the player. */
export const isActivityPrizeByActID = (tp: number, id: number): boolean =>
  !!kinds.get(tp)?.waits?.(id, Object.values<Fields>(activitymamanager.instance.getActivityCaseConfig(id)));

/** Whether something waits in a group of activities, as far as the player sees them, or anywhere. */
export function isActivityPrize(group?: number): boolean {
  const activities = activitymamanager.instance;
  const list = group === undefined ? activities.all : activities.getActivityConfigByIndexType(group);
  return list.some(({ tp, activity }) => isActivityPrizeByActID(tp, activity));
}
