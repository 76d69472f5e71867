import { wallTime } from '#engine/time/scheduler';

/** Errors of a plain TCP connection. */
export const STATUS = {
  closed: 'closed',
  notConnected: 'Socket is not connected',
  already: 'already connected',
  inProgress: 'Operation already in progress',
  timeout: 'timeout',
} as const;

/**
 * Opens a plain TCP connection, or rejects with one of these texts. Browsers can't do that: a native shell replaces
 * this function.
 */
export const tcp: { open(host: string, port: number): Promise<unknown> } = {
  open: () => Promise.reject(STATUS.notConnected),
};

/** A plain TCP connection to a server. With `retry` it tries until it is connected. */
export class socketconnect {
  name = 'SocketTcp';
  tickTime = 0.1;
  /** Seconds until the next try, and the longest time for one. */
  reconnTime = 5;
  connFailTime = 3;
  isConnected = false;
  onConnected = () => {};
  /** Cancels the last try. */
  #stop = () => {};

  constructor(
    public host: string,
    public port: number,
    public retry: boolean,
  ) {}

  setName(name: string): void {
    this.name = name;
  }

  setTickTime(seconds: number): void {
    this.tickTime = seconds;
  }

  setReconnTime(seconds: number): void {
    this.reconnTime = seconds;
  }

  setConnFailTime(seconds: number): void {
    this.connFailTime = seconds;
  }

  /** Resolves to the error, or to undefined when connected. Only the newest call counts. */
  async connect(host = this.host, port = this.port, retry = this.retry): Promise<string | undefined> {
    Object.assign(this, { host, port, retry });
    this.#stop();
    let isNewest = true;
    const status = await new Promise<string | undefined>((resolve) => {
      const late = wallTime.after(this.connFailTime, () => resolve(STATUS.timeout));
      this.#stop = () => {
        isNewest = false;
        late();
        resolve(STATUS.closed);
      };
      tcp.open(host, port).then(
        () => resolve(undefined),
        (reason) => resolve(String(reason)),
      );
    });
    if (!isNewest) return status;
    this.#stop();
    if (status === undefined || status === STATUS.already) {
      this.isConnected = true;
      this.onConnected();
    } else if (retry) this.#stop = wallTime.after(this.reconnTime, () => void this.connect());
    return status;
  }

  /** Does nothing: the native shell that has opened the connection closes it. */
  close(): void {}
}
