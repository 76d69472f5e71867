interface ProtolEvent {
  name: string;
  /** A listener sets it to keep the event from the others. */
  stop?: boolean;
}

interface Entry {
  name: string;
  listener: (event: ProtolEvent) => void;
  tag: string;
}

/** A dispatcher apart from the event bus: events are named in capitals, listeners are known by their handle. */
export class EventProtol {
  static readonly instance = new EventProtol();
  readonly #entries = new Map<string, Entry>();
  #lastHandle = 0;

  addEventListener(name: string, listener: Entry['listener'], tag = ''): string {
    const handle = String(++this.#lastHandle);
    this.#entries.set(handle, { name, listener, tag });
    return handle;
  }

  dispatchEvent(event: ProtolEvent): void {
    event.name = event.name.toUpperCase();
    event.stop = false;
    for (const { name, listener } of [...this.#entries.values()]) {
      if (name === event.name && !event.stop) listener(event);
    }
  }

  removeEventListener(handle: string): void {
    this.#entries.delete(handle);
  }

  removeEventListenersByEvent(name: string): void {
    for (const [handle, entry] of this.#entries) if (entry.name === name) this.#entries.delete(handle);
  }

  removeAllEventListeners(): void {
    this.#entries.clear();
  }

  hasEventListener(name: string): boolean {
    return [...this.#entries.values()].some((entry) => entry.name === name.toUpperCase());
  }
}
