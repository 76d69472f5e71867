/** Seconds in which a server must answer. */
export const PATIENCE = 10;

/** A socket as its owner holds it. */
export interface Socket {
  close(): void;
}

/** What links and login need of the distribution channel; the channel facade provides it. */
export interface Channel {
  getURL_STR(): string;
  getIsHttps(): boolean;
  /** The channel's part of the login record. */
  getLoginData(): object;
  /** A GET whose answer is a JSON record. A failure is shown to the player, who can try again, or not if `letGo` is given. */
  request<Answer>(url: string, callback: (answer: Answer) => void, letGo?: () => void): void;
  /** `kind` of `SOCKET_TYPE`. Some channels return no socket. */
  initSocket(
    url: string,
    onOpen: () => void,
    onMessage: (event: { data: string }) => void,
    onClose: () => void,
    onError: () => void,
    kind: number,
  ): Socket | undefined;
  /** Whether the frame was written. */
  sendSocketMsg(frame: object, kind: number): boolean;
  /** Starts the login by the channel's method. */
  login(force?: boolean): void;
  /** The next login waits for the player, whatever the channel's settings say. */
  setIsAgainLogin(): void;
  /** Closes the links and runs the login scene. */
  resetLogin(): void;
}

export let channel: Channel;

export function useChannel(one: Channel): void {
  channel = one;
}
