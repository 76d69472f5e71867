const retried = new Map<string, Promise<unknown>>();

/** After a failed `import` a browser never fetches that address again, so the retry uses another address. */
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
