import { report } from '#engine/report';

// biome-ignore lint/suspicious/noExplicitAny: handlers choose their own parameters
export type Handler = (...args: any[]) => void;

interface Listener {
  handler: Handler;
  target: unknown;
  once: boolean;
  gone: boolean;
}

/** Listener lists are replaced, never changed, so that an event in progress walks the list it began with. */
export class Emitter {
  #lists: Map<string, readonly Listener[]> | undefined;

  on(type: string, handler: Handler, target?: unknown, once = false): this {
    this.#lists ??= new Map();
    const list = this.#lists.get(type) ?? [];
    if (!list.some((l) => l.handler === handler && l.target === target)) {
      this.#lists.set(type, [...list, { handler, target, once, gone: false }]);
    }
    return this;
  }

  once(type: string, handler: Handler, target?: unknown): this {
    return this.on(type, handler, target, true);
  }

  /** Without a handler it removes all listeners of the type, without a type all listeners. */
  off(type?: string, handler?: Handler, target?: unknown): this {
    if (type === undefined) {
      for (const key of this.#lists?.keys() ?? []) this.off(key);
      return this;
    }
    const list = this.#lists?.get(type);
    if (!list) return this;
    const kept = list.filter((l) => {
      l.gone = !handler || (l.handler === handler && (target === undefined || l.target === target));
      return !l.gone;
    });
    if (kept.length) this.#lists?.set(type, kept);
    else this.#lists?.delete(type);
    return this;
  }

  hears(type: string): boolean {
    return this.#lists?.has(type) ?? false;
  }

  emit(type: string, ...args: unknown[]): void {
    const list = this.#lists?.get(type);
    if (!list) return;
    for (const listener of list) {
      if (listener.gone) continue;
      if (listener.once) this.off(type, listener.handler, listener.target);
      try {
        listener.handler.apply(listener.target, args);
      } catch (error) {
        report(error);
      }
    }
  }
}
