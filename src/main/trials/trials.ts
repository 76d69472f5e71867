// What the lists of modes show of each: whether there is something to do now, and when there will be again.
import { ask } from '#data/ask';
import type { EventName } from '#data/events/eventmanager';
import { beginOf, dayOf } from '#data/tools/calendar';
import { systemmanager } from '#ui/systems/systemmanager';
import type { Tries } from '#ui/tries/tries';

/** What a mode shows on its window. The functions are called whenever the list is drawn. */
interface Trial {
  /** How far the player has come: "第33层". */
  state?: () => string;
  /** Tries left today, shown as lights. */
  tries?: Pick<Tries, 'left' | 'most'>;
  /**
   * When there is something to do again, in the servers' seconds. Without this function tries come back at midnight.
   */
  next?: () => number | undefined;
  /** For a mode that is open only some hours a day: while it is open, its window is above all others. */
  event?: () => { about: string; left: number; endsAt: number } | undefined;
  /** Requests these data from the servers; and the event of the answer. */
  asks?: readonly [send: () => void, answer: EventName];
}

const trials = new Map<number, Trial>();
const systems = systemmanager.instance;

/** Modes call this in their `register.ts`. */
export const addTrial = (system: number, trial: Trial): void => void trials.set(system, trial);
export const trialOf = (system: number): Trial => trials.get(system) ?? {};

/** Whether there is something to do: free tries, or a red point. */
export function waits(system: number): boolean {
  return systems.isOpenSys(system) && ((trialOf(system).tries?.left() ?? 0) > 0 || systems.isRedPoint(system));
}

/** When there will be something to do again; undefined if there is something now. */
export function nextAt(system: number): number | undefined {
  if (!systems.isOpenSys(system) || waits(system)) return undefined;
  const { next, tries } = trialOf(system);
  const hasTries = tries && (tries.most?.() ?? 1) > 0;
  const at = next ? next() : hasTries && beginOf(dayOf(ask.serverTime()) + 1);
  return at && at > ask.serverTime() ? at : undefined;
}
