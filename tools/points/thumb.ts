import type { TestClient } from '#channel/testclient';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';

type Send = () => unknown;

/** Sends the requests of buttons, and counts those that are refused. */
export class Thumb {
  #refused = 0;

  constructor(readonly client: TestClient) {
    eventmanager.getInstance().on(NET_EVT.ERROR_CODE, () => this.#refused++, this);
  }

  /** Sends them one after another. Returns whether any was granted. */
  async press(...sends: Send[]): Promise<boolean> {
    if (!sends.length) return false;
    this.#refused = 0;
    await this.client.ask(() => {
      for (const send of sends) send();
    });
    return this.#refused < sends.length;
  }

  each<T>(list: readonly T[], send: (one: T) => unknown): Promise<boolean> {
    return this.press(...list.map((one) => () => send(one)));
  }

  /** Repeats this as long as something is granted; the list is made anew each time. */
  async often(sends: () => Send[]): Promise<void> {
    for (let most = 300; most > 0 && (await this.press(...sends())); most--);
  }

  /** The same for each of a list. */
  eachOften<T>(list: () => readonly T[], send: (one: T) => unknown): Promise<void> {
    return this.often(() => list().map((one) => () => send(one)));
  }
}

/** From 1 on. */
export const upTo = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);
export const idsIn = (record: object | null | undefined): number[] => Object.keys(record ?? {}).map(Number);
