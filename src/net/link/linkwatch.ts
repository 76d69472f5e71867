import { type PendingRequest, requests } from '#data/requests';
import { wallTime } from '#engine/time/scheduler';
import { PATIENCE } from '#net/channel';

const HEARTBEAT = 60;
/** Seconds without an answer after which a heartbeat checks whether the server is alive. */
const SLOW = PATIENCE / 2;

const isAwaited = () => requests.waiting.length > 0;

/** Notices a connection that has died silently, because an expected answer doesn't come. */
export class linkwatch {
  /** Whether this server has ever answered a heartbeat. If not, a missing answer means nothing. */
  answersHearts = false;
  /** Callbacks of the heartbeats without an answer yet; each connection has its own list. */
  #hearts: (() => void)[] = [];
  /** Each function tells whether it still expects an answer. */
  readonly #awaited = new Set<() => boolean>();
  #stopHearts = () => {};
  #stopWaiting: (() => void) | undefined;

  constructor(
    /** Returns whether the heartbeat was sent; `heard` is the number of an answer that it confirms. */
    readonly sendHeart: (heard?: number) => boolean,
    readonly onDead: () => void,
  ) {}

  /** The server has to send something within `PATIENCE` seconds, and again as long as `isMore` returns true. */
  expectAnswer(isMore = () => false): void {
    this.#awaited.add(isMore);
    this.#stopWaiting ??= wallTime.after(PATIENCE, (passed) => {
      // The timer is late because the app was hidden: messages that came meanwhile are handled first.
      if (passed > PATIENCE + 1) this.#stopWaiting = wallTime.after(1, this.onDead);
      else this.onDead();
    });
  }

  /** Called for each server message; `act` handles it. */
  hear(act: () => void): void {
    const awaited = [...this.#awaited];
    this.#rest();
    act();
    for (const isMore of awaited) if (isMore()) this.expectAnswer(isMore);
  }

  /** Called after a request was sent. */
  watch(request: PendingRequest): void {
    this.expectAnswer(isAwaited);
    const link = this.#hearts;
    wallTime.after(SLOW, () => {
      if (link !== this.#hearts || !this.answersHearts || !requests.waiting.includes(request)) return;
      // Servers answer in order: if the heartbeat is answered first, this request gets no answer.
      this.ask(() => requests.end([request], 'ignored'));
    });
  }

  /** Sends a heartbeat whenever this wasn't called for a minute. */
  beat(): void {
    this.#stopHearts();
    this.#stopHearts = wallTime.every(HEARTBEAT, () => {
      this.ask();
      if (this.answersHearts) this.expectAnswer();
    });
  }

  /** Sends a heartbeat; `done` is called when it is answered. */
  ask(done = () => {}, heard?: number): void {
    if (this.sendHeart(heard)) this.#hearts.push(done);
  }

  answered(): void {
    this.answersHearts = true;
    this.#hearts.shift()?.();
  }

  /** Calls `done` after all messages that are on their way: the answer to a heartbeat comes after them. */
  whenSaid(done: () => void): void {
    const isSure = this.answersHearts;
    this.ask(isSure ? done : undefined);
    if (!isSure) done();
  }

  stop(): void {
    this.#hearts = [];
    this.#stopHearts();
    this.#rest();
  }

  #rest(): void {
    this.#stopWaiting?.();
    this.#stopWaiting = undefined;
    this.#awaited.clear();
  }
}
