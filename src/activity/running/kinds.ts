import type { ActivityControlRecord } from '#net/link/protocol';

/** Whether something of an activity waits for the player. */
export type Waits = (id: number) => boolean;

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
  }
}

export const kindOf = (tp: number): ActivityKind | undefined => kinds.get(tp);
export const pages = (): string[] => [...new Set([...kinds.values()].flatMap(({ page }) => page ?? []))];
