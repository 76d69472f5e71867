import { wallTime } from '#engine/time/scheduler';
import { channel, PATIENCE, type Socket } from '#net/channel';

/** Seconds between two hearts, and while the player looks at the chat. */
const HEARTBEAT = 60;
const WATCHED = 20;
/** Seconds after which a heart without an answer means that the link is dead, or that it never opens. */
const SILENCE = 63;
/** Seconds before the first new attempt; each one more takes as much longer, up to the longest. */
const RETRY = 5;
const LONGEST = 100;

interface Hearer {
  /** The link is there: who speaks has to say who he is. */
  opened(): void;
  heart(): void;
  received(text: string): void;
  lost(): void;
}

/** The link to the chat server. A drop is repaired silently; a dead link is noticed by hearts without an answer. */
export class chatlink {
  #url = '';
  #socket: Socket | undefined;
  /** Number of the newest socket: what older ones still report is not heard. */
  #opened = 0;
  #isOpen = false;
  #losses = 0;
  #isWatched = false;
  /** When the server must have said something. */
  #deadline = Infinity;
  #stopWaiting = () => {};
  #stopHearts = () => {};
  #stopRetry = () => {};
  /** A new attempt is due some time. */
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

  /** Nothing connects again until `open`. */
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

  /** The player wants to talk now: a new attempt doesn't wait any longer. */
  hurry(): void {
    if (this.#isWaiting) this.open(this.#url);
  }

  /** While the player looks at the chat a dead link shows sooner. */
  set isWatched(watched: boolean) {
    this.#isWatched = watched;
    if (watched) this.hurry();
    if (!this.#isOpen) return;
    if (watched) this.probe();
    this.#beat();
  }

  /** Something depends on the link now: a dead one shows soon. */
  probe(): void {
    this.hearer.heart();
    this.#expect(PATIENCE);
  }

  /** The server has to say something; whoever waits already doesn't wait longer for it. */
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
