import { wallTime } from '#engine/time/scheduler';
import { channel, PATIENCE, type Socket } from '#net/channel';

/** Seconds between two heartbeats: usually, and while the player looks at the chat. */
const HEARTBEAT = 60;
const WATCHED = 20;
/** The link is dead if a heartbeat or an attempt to connect gets no answer for so many seconds. */
const SILENCE = 63;
/** Seconds before the first new attempt to connect; each further one waits so much longer, up to the longest. */
const RETRY = 5;
const LONGEST = 100;

interface Hearer {
  /** The link is open: the player has to log in on it. */
  opened(): void;
  heart(): void;
  received(text: string): void;
  lost(): void;
}

/** The link to the chat server. It reconnects by itself; a dead link is noticed by heartbeats without an answer. */
export class chatlink {
  #url = '';
  #socket: Socket | undefined;
  /** Number of the newest socket: events of older ones are ignored. */
  #opened = 0;
  #isOpen = false;
  #losses = 0;
  #isWatched = false;
  /** The time by which the server must have answered. */
  #deadline = Infinity;
  #stopWaiting = () => {};
  #stopHearts = () => {};
  #stopRetry = () => {};
  /** A new attempt to connect is planned. */
  #isWaiting = false;

  /** `kind`: one of `SOCKET_TYPE`. */
  constructor(
    readonly kind: number,
    readonly hearer: Hearer,
  ) {}

  open(url: string): void {
    this.close();
    this.#url = url;
    const number = this.#opened;
    const newest =
      <T extends unknown[]>(hear: (...values: T) => void) =>
      (...values: T) => {
        if (number === this.#opened) hear(...values);
      };
    const lost = newest(() => this.#lost());
    this.#expect(SILENCE);
    this.#socket = channel.initSocket(
      url,
      newest(() => {
        this.#isOpen = true;
        this.#losses = 0;
        this.#heard();
        this.#beat();
        this.hearer.opened();
      }),
      newest(({ data }) => {
        this.#heard();
        this.hearer.received(data);
      }),
      lost,
      lost,
      this.kind,
    );
  }

  /** Closes the link; only `open` connects again. */
  close(): void {
    this.#opened++;
    this.#socket?.close();
    this.#socket = undefined;
    this.#isOpen = false;
    this.#stopHearts();
    this.#stopRetry();
    this.#isWaiting = false;
    this.#heard();
  }

  /** False: there is no link. */
  send(frame: object): boolean {
    return channel.sendSocketMsg(frame, this.kind);
  }

  /** If a new attempt to connect is planned, makes it now, because the player wants to talk. */
  hurry(): void {
    if (this.#isWaiting) this.open(this.#url);
  }

  /** While the player looks at the chat a dead link is noticed sooner. */
  set isWatched(watched: boolean) {
    this.#isWatched = watched;
    if (watched) this.hurry();
    if (!this.#isOpen) return;
    if (watched) this.probe();
    this.#beat();
  }

  /** Sends a heartbeat now, so that a dead link is noticed soon. */
  probe(): void {
    this.hearer.heart();
    this.#expect(PATIENCE);
  }

  /** The server has to answer within so many seconds; an earlier deadline stays. */
  #expect(seconds: number): void {
    const deadline = wallTime.now + seconds;
    if (deadline >= this.#deadline) return;
    this.#deadline = deadline;
    this.#stopWaiting();
    this.#stopWaiting = wallTime.after(seconds, () => this.#lost());
  }

  #heard(): void {
    this.#deadline = Infinity;
    this.#stopWaiting();
  }

  #beat(): void {
    this.#stopHearts();
    this.#stopHearts = wallTime.every(this.#isWatched ? WATCHED : HEARTBEAT, () => {
      this.hearer.heart();
      this.#expect(SILENCE);
    });
  }

  #lost(): void {
    this.close();
    this.#losses++;
    this.#isWaiting = true;
    this.#stopRetry = wallTime.after(Math.min(LONGEST, RETRY * this.#losses), () => this.open(this.#url));
    this.hearer.lost();
  }
}
