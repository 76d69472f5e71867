/** The state that a value was computed from, with its version at that time. */
type Seen = Map<changing, number>;
let seen: Seen | undefined;

/** State that `counted` values depend on. Its store calls `read` when it is read, and `changed` when it changes. */
export class changing {
  #version = 0;

  read(): void {
    seen?.set(this, this.#version);
  }

  changed(): void {
    this.#version++;
  }

  isAt(version: number): boolean {
    return this.#version === version;
  }
}

/**
 * A cached value. It is computed when it is first read, and again only after state that it was computed from has
 * changed: `const attributes = counted(() => sumOf(pieces.all))`.
 */
export function counted<T>(count: () => T): () => T {
  let known: { value: T; from: Seen } | undefined;
  return () => {
    const outer = seen;
    if (!known || [...known.from].some(([state, version]) => !state.isAt(version))) {
      const from: Seen = new Map();
      seen = from;
      try {
        known = { value: count(), from };
      } finally {
        seen = outer;
      }
    }
    for (const [state, version] of known.from) outer?.set(state, version);
    return known.value;
  };
}
