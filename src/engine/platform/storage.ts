const memory = new Map<string, string>();

/** The browser's store, where there is one and the player allows it. */
function store(): Storage | undefined {
  try {
    return typeof document === 'undefined' ? undefined : localStorage;
  } catch {
    return undefined;
  }
}

/** Text by key, kept over restarts. Without a store it lasts for this run. */
export const storage = {
  /** Null when never written. */
  get: (key: string): string | null => memory.get(key) ?? store()?.getItem(key) ?? null,
  set(key: string, text: string): void {
    try {
      const kept = store();
      if (kept) {
        kept.setItem(key, text);
        memory.delete(key);
        return;
      }
    } catch {
      console.warn(`storage is full: "${key}" lasts for this run only`);
    }
    memory.set(key, text);
  },
  remove(key: string): void {
    memory.delete(key);
    store()?.removeItem(key);
  },
};
