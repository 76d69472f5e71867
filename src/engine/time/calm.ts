/** Pictures a second that breathing figures and drifting clouds need. */
const RATE = 30;
/** Frames never come exactly in time. */
const SLACK = 0.004;

/**
 * The pace of what moves by itself all the time. Everybody takes his step in the same frame, so that in between nothing
 * new has to be drawn.
 */
class Calm {
  /** This frame has a step, of so many seconds of game time. */
  isDue = false;
  delta = 0;
  /** Somebody takes it just now; a tween that he starts keeps the pace. */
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
