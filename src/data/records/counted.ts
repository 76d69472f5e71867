/** Versions of the state that a value was counted from. */
type Seen = Map<changing, number>;
let seen: Seen | undefined;

/** State that values are counted from: the stores `read` it where they answer and tell it when it `changed`. */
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
 * A value that is counted when somebody asks, and anew only after something that it was counted from has changed:
 * `const attributes = counted(() => sumOf(pieces.all))`.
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
