const memory = new Map<string, string>();

/** Uses the browser's local storage; undefined if there is none, the player has blocked it, or it fails. */
function ask<T>(question: (store: Storage) => T): T | undefined {
  try {
    return typeof document === 'undefined' ? undefined : question(localStorage);
  } catch {
    return undefined;
  }
}

/** Texts by key that survive a reload. Without local storage they last until the page is closed. */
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
