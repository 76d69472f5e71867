/** The parts of the messaging app's platform that the client uses; the shell for that app sets `miniApp.platform`. */
export interface MiniApp {
  readonly launchOptions: { query?: Record<string, string> } & Record<string, unknown>;
  onShow(callback: () => void): void;
  onHide(callback: () => void): void;
  onMemoryWarning(callback: () => void): void;
  collectGarbage(): void;
  /** Entries of the menu with which players share the game. */
  showShareMenu(entries: readonly string[]): void;
  /** A new version has been loaded; `apply` restarts with it. */
  onUpdateReady(callback: (apply: () => void) => void): void;
  /** Resolves when the player has confirmed. */
  confirm(title: string, content: string): Promise<void>;
  /** The code by which the login server knows the player. */
  login(): Promise<string>;
  request(url: string): Promise<unknown>;
  connect(url: string): MiniSocket;
  /** Opens the chat with customer service. */
  openService(options: { sessionFrom: string; path: string; title: string }): void;
  requestPayment(order: Record<string, unknown>): Promise<void>;
}

export interface MiniSocket {
  onOpen(callback: () => void): void;
  onMessage(callback: (event: { data: string }) => void): void;
  onClose(callback: () => void): void;
  onError(callback: () => void): void;
  send(text: string): void;
  close(): void;
}

export const miniApp: { platform: MiniApp | null } = { platform: null };
