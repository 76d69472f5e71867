import { wallTime } from '#engine/time/scheduler';
import { PATIENCE } from '#net/channel';

const HEARTBEAT = 60;

/** Notices a link that has died without a sign: when an answer fails to come. */
export class linkwatch {
  /** Whether this server has ever answered a heart: only then its silence means something. */
  answersHearts = false;
  /** What has to be said yet. */
  readonly #awaited = new Set<() => boolean>();
  #stopHearts = () => {};
  #stopWaiting: (() => void) | undefined;

  constructor(
    readonly sendHeart: () => void,
    readonly onDead: () => void,
  ) {}

  /** The server has to say something within the patience that runs, and again as long as more is awaited. */
  expectAnswer(isAwaited = () => false): void {
    this.#awaited.add(isAwaited);
    this.#stopWaiting ??= wallTime.after(PATIENCE, this.onDead);
  }

  /** The server said something; `act` on it. */
  hear(act: () => void): void {
    const awaited = [...this.#awaited];
    this.#rest();
    act();
    for (const isAwaited of awaited) if (isAwaited()) this.expectAnswer(isAwaited);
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
    this.#rest();
  }

  #rest(): void {
    this.#stopWaiting?.();
    this.#stopWaiting = undefined;
    this.#awaited.clear();
  }
}
