/** Seconds in which a server must answer. */
export const PATIENCE = 10;

export interface Socket {
  close(): void;
}

/** The functions of the distribution channel that connection and login need; `sdkmanager` provides them. */
export interface Channel {
  getURL_STR(): string;
  getIsHttps(): boolean;
  /** What the channel adds to the login request. */
  getLoginData(): object;
  /** GET request for a JSON record. If it fails, a popup offers to try again or, with `letGo`, to go on without it. */
  request<Answer>(url: string, callback: (answer: Answer) => void, letGo?: () => void): void;
  /** `kind` is a `SOCKET_TYPE`. Some channels return no socket. */
  initSocket(
    url: string,
    onOpen: () => void,
    onMessage: (event: { data: string }) => void,
    onClose: () => void,
    onError: () => void,
    kind: number,
  ): Socket | undefined;
  /** Returns whether the frame was sent. */
  sendSocketMsg(frame: object, kind: number): boolean;
  /** Starts the login by the channel's method. */
  login(force?: boolean): void;
  /** The next login doesn't enter a server automatically, whatever the channel's settings say. */
  setIsAgainLogin(): void;
  /** Closes the connections and opens the login scene. */
  resetLogin(): void;
}

export let channel: Channel;

export function useChannel(one: Channel): void {
  channel = one;
}
