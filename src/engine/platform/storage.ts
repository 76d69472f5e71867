const memory = new Map<string, string>();

/** What the browser's store answers, where there is one, the player allows it and it isn't broken. */
function ask<T>(question: (store: Storage) => T): T | undefined {
  try {
    return typeof document === 'undefined' ? undefined : question(localStorage);
  } catch {
    return undefined;
  }
}

/** Text by key, kept over restarts. Without a store it lasts for this run. */
export const storage = {
  /** Null when never written. */
  get: (key: string): string | null => memory.get(key) ?? ask((store) => store.getItem(key)) ?? null,
  set(key: string, text: string): void {
    const isKept = ask((store) => {
      store.setItem(key, text);
      return store.getItem(key) === text;
    });
    if (isKept) memory.delete(key);
    else memory.set(key, text);
  },
  remove(key: string): void {
    memory.delete(key);
    ask((store) => store.removeItem(key));
  },
};
