const retried = new Map<string, Promise<unknown>>();

/** A browser never asks again for a module that once failed to arrive, unless its address is another. */
export async function fetchModule<T>(load: () => Promise<T>): Promise<T> {
  try {
    return await load();
  } catch (error) {
    const url = /https?:\/\/\S+/.exec(String(error))?.[0];
    if (!url) throw error;
    let retry = retried.get(url);
    if (!retry) {
      retry = import(/* @vite-ignore */ `${url}${url.includes('?') ? '&' : '?'}again=${Date.now()}`);
      retried.set(url, retry);
      retry.catch(() => retried.delete(url));
    }
    return retry as Promise<T>;
  }
}
