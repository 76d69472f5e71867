const page = typeof document === 'undefined' ? undefined : navigator;
const agent = page?.userAgent ?? '';
const phone = /android|iphone|ipad|ipod|mobile/i.test(agent);

/** What the client runs on. A native shell or a test overwrites these values. */
export const device = {
  /** Inside the phone's native app, not a browser. */
  native: false,
  android: /android/i.test(agent),
  ios: /iphone|ipad|ipod/i.test(agent),
  desktopBrowser: page !== undefined && !phone,
  /** Served by the development server, not a built package. */
  development: import.meta.env?.DEV ?? false,
  /** Inside the messaging app's mini-game platform. */
  miniGame: false,
  /** With its region, in lower case: "zh-cn". */
  languageCode: (page?.language ?? 'zh-cn').toLowerCase(),
  get language(): string {
    return this.languageCode.split('-')[0];
  },

  /** The address at which others can open the game. */
  get address(): string {
    return page ? location.origin + location.pathname : '';
  },

  /** Reloads the client. */
  restart(): void {
    if (page) location.reload();
  },

  vibrate(milliseconds: number): void {
    page?.vibrate?.(milliseconds);
  },

  /** Copies a text to the clipboard, by the page's old copy command: it works without HTTPS, too. */
  copy(text: string): boolean {
    if (!page) return false;
    const field = document.createElement('textarea');
    field.value = text;
    field.readOnly = true;
    field.style.cssText = 'position:fixed;left:-9999px';
    const selection = document.getSelection();
    const before = selection?.rangeCount ? selection.getRangeAt(0) : undefined;
    document.body.append(field);
    field.select();
    let copied = false;
    try {
      copied = document.execCommand('copy');
    } catch {
      // Counts as not copied.
    }
    field.remove();
    if (before) {
      selection?.removeAllRanges();
      selection?.addRange(before);
    }
    return copied;
  },
};
