import { wallTime } from '#engine/time/scheduler';
import { PATIENCE } from '#net/channel';

const HEARTBEAT = 60;

/** Notices a link that has died without a sign: when an answer fails to come. */
export class linkwatch {
  /** Whether this server has ever answered a heart: only then its silence means something. */
  answersHearts = false;
  #stopHearts = () => {};
  #stopWaiting = () => {};
  #isLast = () => true;

  constructor(
    readonly sendHeart: () => void,
    readonly onDead: () => void,
  ) {}

  /** The server has to say something now, and again until that was the last. */
  expectAnswer(isLast = () => true): void {
    this.#stopWaiting();
    this.#isLast = isLast;
    this.#stopWaiting = wallTime.after(PATIENCE, this.onDead);
  }

  /** The server said something; `act` on it. */
  hear(act: () => void): void {
    this.#stopWaiting();
    act();
    if (!this.#isLast()) this.expectAnswer(this.#isLast);
  }

  /** From now on a heart goes out whenever this isn't called for a minute. */
  beat(): void {
    this.#stopHearts();
    this.#stopHearts = wallTime.every(HEARTBEAT, () => {
      this.sendHeart();
      if (this.answersHearts) this.expectAnswer();
    });
  }

  stop(): void {
    this.#stopHearts();
    this.#stopWaiting();
    this.#isLast = () => true;
  }
}
