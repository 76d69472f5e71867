// What the lists of ways to play know of each: whether there is something to do now, and when there will be again.
import { ask } from '#data/ask';
import type { EventName } from '#data/events/eventmanager';
import { beginOf, dayOf } from '#data/tools/calendar';
import { systemmanager } from '#ui/systems/systemmanager';
import type { Tries } from '#ui/tries/tries';

/** What a mode tells on its window; everything is asked for anew whenever the list is drawn. */
interface Trial {
  /** How far the player has come: "第33层". */
  state?: () => string;
  /** Those that are left today, a light each. */
  tries?: Pick<Tries, 'left' | 'most'>;
  /**
   * When there is something to do again, if there isn't now, in the servers' seconds; without it tries come back at
   * midnight.
   */
  next?: () => number | undefined;
  /** While it runs it stands above all others: what it is open for only some hours a day. */
  event?: () => { about: string; left: number; endsAt: number } | undefined;
  /** Asks the servers for what it tells here, and the event of their answer. */
  asks?: readonly [send: () => void, answer: EventName];
}

const trials = new Map<number, Trial>();
const systems = systemmanager.instance;

/** A mode says in its `register.ts` what its window tells. */
export const addTrial = (system: number, trial: Trial): void => void trials.set(system, trial);
export const trialOf = (system: number): Trial => trials.get(system) ?? {};

/** There is something to do: free tries, or what its red point counts. */
export function waits(system: number): boolean {
  return systems.isOpenSys(system) && ((trialOf(system).tries?.left() ?? 0) > 0 || systems.isRedPoint(system));
}

/** When there is something again where nothing waits now. */
export function nextAt(system: number): number | undefined {
  if (!systems.isOpenSys(system) || waits(system)) return undefined;
  const { next, tries } = trialOf(system);
  const hasTries = tries && (tries.most?.() ?? 1) > 0;
  const at = next ? next() : hasTries && beginOf(dayOf(ask.serverTime()) + 1);
  return at && at > ask.serverTime() ? at : undefined;
}
