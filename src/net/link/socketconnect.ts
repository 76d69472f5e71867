import { wallTime } from '#engine/time/scheduler';

/** What a plain TCP connection can answer instead of opening. */
export const STATUS = {
  closed: 'closed',
  notConnected: 'Socket is not connected',
  already: 'already connected',
  inProgress: 'Operation already in progress',
  timeout: 'timeout',
} as const;

/**
 * Opens a plain TCP connection, or rejects with one of these texts. No browser can: a native shell puts its own way in
 * here.
 */
export const tcp: { open(host: string, port: number): Promise<unknown> } = {
  open: () => Promise.reject(STATUS.notConnected),
};

/** A plain TCP connection to a server: it is tried until it stands, if that is wanted. */
export class socketconnect {
  name = 'SocketTcp';
  tickTime = 0.1;
  /** Seconds until the next try, and those that one may take. */
  reconnTime = 5;
  connFailTime = 3;
  isConnected = false;
  onConnected = () => {};
  /** Forgets the last try. */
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

  /** Resolves to why it doesn't stand; undefined: it does. The newest call counts. */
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

  /** Whoever opened the connection closes it. */
  close(): void {}
}
