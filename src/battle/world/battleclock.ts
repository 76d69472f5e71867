import { Scheduler } from '#engine/time/scheduler';

/** Seconds of a step, whatever the screen's rate and the game speed. */
export const STEP = 1 / 60;
/** In one frame; a phone that is slower than this plays slower. */
const MOST_STEPS = 6;
/** Steps that a frame may come early, so that a trembling 60 Hz screen shows one step a frame. */
const EARLY = 0.1;

/** Battle time: whole steps, timers of its own, and a pause that lasts as long as anybody holds it. */
export class battleclock {
  readonly timers = new Scheduler(true);
  readonly #holders = new Set<unknown>();
  #left = 0;
  #isOver = false;

  /** `isShared`: several players fight, and it waits for none of them. */
  constructor(readonly isShared = false) {}

  get paused(): boolean {
    return this.#isOver || (!this.isShared && this.#holders.size > 0);
  }

  /** From now on it stands still. */
  end(): void {
    this.#isOver = true;
  }

  hold(holder: unknown): void {
    this.#holders.add(holder);
  }
  release(holder: unknown): void {
    this.#holders.delete(holder);
  }

  /** How much of the next step has already passed; less than nothing after an early one. */
  get ahead(): number {
    return this.#left;
  }

  /** How many steps are due in a frame of so many seconds of game time. */
  due(seconds: number): number {
    this.#left = Math.min(this.#left + seconds / STEP, MOST_STEPS);
    const steps = Math.floor(this.#left + EARLY);
    this.#left -= steps;
    return steps;
  }
}
