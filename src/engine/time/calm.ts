/** Steps per second, enough for breathing figures and drifting clouds. */
const RATE = 30;
/** Seconds of tolerance: frames never come exactly in time. */
const SLACK = 0.004;

/**
 * The pace of endless movement. All of it takes its steps in the same frames, so that nothing has to be drawn in those
 * between.
 */
class Calm {
  /** Whether this frame has a step, and the step's seconds of game time. */
  isDue = false;
  delta = 0;
  /** True during a step: tweens that start then keep the same pace. */
  isStepping = false;
  #left = 0;

  pass(realDelta: number, delta: number): void {
    if (this.isDue) this.delta = 0;
    this.delta += delta;
    this.#left -= realDelta;
    this.isDue = this.#left <= SLACK;
    if (this.isDue) this.#left = Math.max(0, this.#left + 1 / RATE);
  }
}

export const calm = new Calm();
