import type * as groups from '#data/events/eventdef';
import { report } from '#engine/report';

/**
 * The arguments of each event. The feature that owns an event declares them by merging:
 * `interface EventArguments { [UI_EVT.ON_TIMER]: [{ dt: number }] }`. For names that are built at run time it declares
 * a pattern: ``[round: `activity.${number}`]: []``.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the owners of events
export interface EventArguments {}

type TextsIn<Group> = Group extends unknown ? Extract<Group[keyof Group], string> : never;
/** Events in `eventdef` that have no arguments need no declaration. */
export type EventName = keyof EventArguments | TextsIn<(typeof groups)[keyof typeof groups]>;
export type Arguments<Name> = Name extends keyof EventArguments ? EventArguments[Name] & unknown[] : [];

interface Listener {
  readonly id: number;
  readonly target: unknown;
  readonly callback: (...args: unknown[]) => void;
  gone: boolean;
}

/** The client's event bus; the names of events are in `eventdef`. */
export class eventmanager {
  static #instance = new eventmanager();
  #lists = new Map<string, Listener[]>();
  #names = new Map<number, string>();
  #next = 0;

  static getInstance(): eventmanager {
    return eventmanager.#instance;
  }

  /** Returns the id that `off` takes. */
  on<Name extends EventName>(name: Name, callback: (...args: Arguments<Name>) => void, target: unknown): number {
    const id = this.#next++;
    const listener = { id, target, callback: callback as Listener['callback'], gone: false };
    const list = this.#lists.get(name);
    if (list) list.push(listener);
    else this.#lists.set(name, [listener]);
    this.#names.set(id, name);
    return id;
  }

  off(id: number): void {
    const name = this.#names.get(id);
    if (name === undefined) return;
    this.#names.delete(id);
    // Makes a new list, because an `emit` in progress still goes through the old one.
    const kept = this.#lists.get(name)!.filter((listener) => {
      if (listener.id === id) listener.gone = true;
      return listener.id !== id;
    });
    if (kept.length) this.#lists.set(name, kept);
    else this.#lists.delete(name);
  }

  /** Calls the listeners before it returns, the newest first. Those added meanwhile get only the next event. */
  emit<Name extends EventName>(name: Name, ...args: Arguments<Name>): void {
    const list = this.#lists.get(name);
    if (!list) return;
    for (let i = list.length - 1; i >= 0; i--) {
      const { gone, target, callback } = list[i];
      if (gone || !callback || !target) continue;
      try {
        callback.apply(target, args);
      } catch (error) {
        report(error);
      }
    }
  }

  clearAll(): void {
    for (const list of this.#lists.values()) for (const listener of list) listener.gone = true;
    this.#lists.clear();
    this.#names.clear();
    this.#next = 0;
  }
}
