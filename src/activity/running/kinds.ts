import type { ActivityControlRecord } from '#net/link/protocol';

/** Whether something of an activity waits for the player. */
export type Waits = (id: number) => boolean;

/** What a feature defines for a kind of activity. */
export interface ActivityKind {
  /** Its page in the hub, `prefab/activity/<page>`. */
  readonly page?: string;
  /** Its popup, if it is no page of the hub. */
  readonly opens?: (record: ActivityControlRecord) => void;
  /** Without it there is never a red point. */
  readonly waits?: Waits;
}

const kinds = new Map<number, ActivityKind>();

/** Adds kinds of activities by their number (`tp`). The feature that shows them calls it in its `register.ts`. */
export function addActivities(added: Readonly<Record<number, ActivityKind>>): void {
  for (const [tp, kind] of Object.entries(added)) {
    if (kinds.has(+tp)) throw new Error(`two features show activities of the kind ${tp}`);
    kinds.set(+tp, kind);
  }
}

export const kindOf = (tp: number): ActivityKind | undefined => kinds.get(tp);
export const pages = (): string[] => [...new Set([...kinds.values()].flatMap(({ page }) => page ?? []))];
