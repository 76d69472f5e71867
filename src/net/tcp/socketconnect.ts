import { wallTime } from '#engine/time/scheduler';

/** What a plain TCP connection can answer instead of opening. */
export const STATUS = {
  closed: 'closed',
  notConnected: 'Socket is not connected',
  already: 'already connected',
  inProgress: 'Operation already in progress',
  timeout: 'timeout',
} as const;

/** Opens a plain TCP connection; rejects with one of the texts. No browser can: a native shell, or a test, puts its own here. */
export const tcp: { open(host: string, port: number): Promise<unknown> } = {
  open: () => Promise.reject(STATUS.notConnected),
};

/** The shell of a plain TCP connection. */
export class socketconnect {
  name = 'SocketTcp';
  tickTime = 0.1;
  reconnTime = 5;
  connFailTime = 3;
  isConnected = false;
  onConnected = () => {};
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

  /** Resolves to what came of it; undefined: it is open. */
  async connect(host = this.host, port = this.port, retry = this.retry): Promise<string | undefined> {
    Object.assign(this, { host, port, retry });
    this.#stop();
    const late = new Promise<string>((resolve) => {
      this.#stop = wallTime.after(this.connFailTime, () => resolve(STATUS.timeout));
    });
    const status = await Promise.race([tcp.open(host, port).then(() => undefined, String), late]);
    this.#stop();
    if (status === undefined || status === STATUS.already) {
      this.isConnected = true;
      this.onConnected();
    } else if (retry) this.#stop = wallTime.after(this.reconnTime, () => void this.connect());
    return status;
  }

  close(): void {}
}
