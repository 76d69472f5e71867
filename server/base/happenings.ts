// Events of players. The server modules and the running activities listen to them.
import type { Requests } from '#net/link/protocol';
import { perOwner } from '#server/base/perowner';
import type { Role } from '#server/base/role';

type Request = { [Module in keyof Requests]: `${Module}.${keyof Requests[Module] & string}` }[keyof Requests];

/** What tasks count: granted requests, and effects that a request may have several times or not at all. */
export type Deed =
  | Request
  | 'day of play'
  | 'victory'
  | 'catch'
  /** Counted in steps. */
  | 'journey'
  | 'instrument draw'
  | `${'junior' | 'medium' | 'friend' | 'senior' | 'treasure'} summons`
  | 'cultivation'
  | 'refinement'
  | 'enhancement'
  /** Points for the tasks of the day. */
  | 'merit';

export interface Happenings {
  /** The role's client has started, not just reconnected, and has loaded its screens. */
  arrived: [];
  /** A day begins. Activities also get this when they begin for the role during a day. */
  newDay: [];
  /** The role's level has risen. */
  levelUp: [];
  /** A stage of the main line was won for the first time. */
  stageWon: [];
  /** One payment. */
  paid: [yuan: number];
  /** Something was spent: gold, diamonds, paid diamonds or items, by their ids. */
  spent: [id: number, count: number];
  did: [deed: Deed, times: number];
}

/** Listeners for the events of roles. `More`: further arguments between the role and the event's values. */
export type Hearer<More extends unknown[] = []> = {
  [What in keyof Happenings]?: (role: Role, ...values: [...More, ...Happenings[What]]) => void;
};

/** Filled with the server modules. */
export const hearers: Hearer[] = [];

export function happen<What extends keyof Happenings>(what: What, role: Role, ...values: Happenings[What]): void {
  for (const hearer of hearers) hearer[what]?.(role, ...values);
}

const counts = perOwner((_: Role) => new Map<Deed, number>());

export function did(role: Role, deed: Deed, times = 1): void {
  counts(role).set(deed, timesDone(role, [deed]) + times);
  happen('did', role, deed, times);
}

/** How often the role has done any of these. */
export function timesDone(role: Role, deeds: readonly Deed[]): number {
  return deeds.reduce((sum, deed) => sum + (counts(role).get(deed) ?? 0), 0);
}
