// What happens to players, wherever it does: the server modules hear of it, and the activities that run.
import type { Requests } from '#net/link/protocol';
import { perOwner } from '#server/base/perowner';
import type { Role } from '#server/base/role';

type Request = { [Module in keyof Requests]: `${Module}.${keyof Requests[Module] & string}` }[keyof Requests];

/** A granted request, or what it did: perhaps several times, perhaps not at all. */
export type Deed =
  | Request
  | 'day of play'
  | 'victory'
  | 'catch'
  /** Steps of it. */
  | 'journey'
  | 'instrument draw'
  | `${'junior' | 'medium' | 'friend' | 'senior' | 'treasure'} summons`
  | 'cultivation'
  | 'refinement'
  | 'enhancement'
  /** What a task of the day is worth. */
  | 'merit';

export interface Happenings {
  /** The role's client has started anew, and its screens are there. */
  arrived: [];
  /** A day begins; for activities also the rest of the one on which the role may join them. */
  newDay: [];
  /** The role's level has risen. */
  levelUp: [];
  /** A stage of the main line was won for the first time. */
  stageWon: [];
  /** So many yuan were paid at once. */
  paid: [yuan: number];
  /** Something was spent: gold, diamonds, paid diamonds or items, by their ids. */
  spent: [id: number, count: number];
  /** Something was done so many times. */
  did: [deed: Deed, times: number];
}

/** Hears what happens to a role; `More` comes between the role and what is told. */
export type Hearer<More extends unknown[] = []> = {
  [What in keyof Happenings]?: (role: Role, ...values: [...More, ...Happenings[What]]) => void;
};

/** The server modules. */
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
