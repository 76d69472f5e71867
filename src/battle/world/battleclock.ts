import { Scheduler } from '#engine/time/scheduler';

/** Seconds of a step, whatever the screen's rate and the game speed. */
export const STEP = 1 / 60;
/** Steps in one frame, at most; on a slower phone the battle runs slower. */
const MOST_STEPS = 6;
/** Share of a step that a frame may come early, so that a 60 Hz screen with uneven frames shows one step a frame. */
const EARLY = 0.1;

/** Battle time: whole steps, its own timers, and a pause that lasts until every holder has released it. */
export class battleclock {
  readonly timers = new Scheduler(true);
  readonly #holders = new Set<unknown>();
  #left = 0;
  #isOver = false;

  /** `isShared`: a battle of several players, which can't be paused. */
  constructor(readonly isShared = false) {}

  get paused(): boolean {
    return this.#isOver || (!this.isShared && this.#holders.size > 0);
  }

  /** It stands still from now on. */
  end(): void {
    this.#isOver = true;
  }

  hold(holder: unknown): void {
    this.#holders.add(holder);
  }
  release(holder: unknown): void {
    this.#holders.delete(holder);
  }

  /** Share of the next step that has already passed; below 0 after an early step. */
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
