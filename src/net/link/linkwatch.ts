import { type PendingRequest, requests } from '#data/requests';
import { wallTime } from '#engine/time/scheduler';
import { PATIENCE } from '#net/channel';

const HEARTBEAT = 60;
/** Seconds without an answer after which the server is asked whether it lives. */
const SLOW = PATIENCE / 2;

const isAwaited = () => requests.waiting.length > 0;

/** Notices a link that has died without a sign: when an answer fails to come. */
export class linkwatch {
  /** Whether this server has ever answered a heart: only then its silence means something. */
  answersHearts = false;
  /** What waits for the answers to the hearts that are on their way; each link has a list of its own. */
  #hearts: (() => void)[] = [];
  /** Whether more has to be said: each reason to listen. */
  readonly #awaited = new Set<() => boolean>();
  #stopHearts = () => {};
  #stopWaiting: (() => void) | undefined;

  constructor(
    /** Says whether it went out; a number confirms that an answer was heard. */
    readonly sendHeart: (heard?: number) => boolean,
    readonly onDead: () => void,
  ) {}

  /** The server has to say something within the patience that runs, and again as long as more is awaited. */
  expectAnswer(isMore = () => false): void {
    this.#awaited.add(isMore);
    this.#stopWaiting ??= wallTime.after(PATIENCE, (passed) => {
      // An app that was hidden first hears what has come meanwhile.
      if (passed > PATIENCE + 1) this.#stopWaiting = wallTime.after(1, this.onDead);
      else this.onDead();
    });
  }

  /** The server said something; `act` on it. */
  hear(act: () => void): void {
    const awaited = [...this.#awaited];
    this.#rest();
    act();
    for (const isMore of awaited) if (isMore()) this.expectAnswer(isMore);
  }

  /** A request has gone out. */
  watch(request: PendingRequest): void {
    this.expectAnswer(isAwaited);
    const link = this.#hearts;
    wallTime.after(SLOW, () => {
      if (link !== this.#hearts || !this.answersHearts || !requests.waiting.includes(request)) return;
      // Who answers what was said later has nothing to say to this.
      this.ask(() => requests.end([request], 'ignored'));
    });
  }

  /** From now on a heart goes out whenever this isn't called for a minute. */
  beat(): void {
    this.#stopHearts();
    this.#stopHearts = wallTime.every(HEARTBEAT, () => {
      this.ask();
      if (this.answersHearts) this.expectAnswer();
    });
  }

  /** Sends a heart; `done` comes with its answer. */
  ask(done = () => {}, heard?: number): void {
    if (this.sendHeart(heard)) this.#hearts.push(done);
  }

  answered(): void {
    this.answersHearts = true;
    this.#hearts.shift()?.();
  }

  /** Servers answer in order: `done` comes when all has been heard that they have to say now. */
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
