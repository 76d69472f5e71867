import { report } from '#engine/report';
import { StepList } from '#engine/time/steplist';

export type TimerFunction = (elapsed: number) => void;

/** What a timer belongs to: it ends with its owner, and rests while the owner is not live. */
export interface TimerOwner {
  readonly valid: boolean;
  readonly life?: { readonly on: boolean };
  readonly live?: boolean;
}

class Timer {
  left: number;
  passed = 0;
  ended = false;
  constructor(
    readonly fn: TimerFunction,
    readonly interval: number,
    readonly repeats: boolean,
    readonly owner: TimerOwner | undefined,
  ) {
    this.left = interval;
  }
}

export class Scheduler {
  /** Seconds since the start. */
  now = 0;
  readonly #timers = new StepList<Timer>();

  /** `exact`: a long frame calls a repeating timer once per interval; otherwise once, with all the time passed. */
  constructor(readonly exact: boolean) {}

  every(interval: number, fn: TimerFunction, owner?: TimerOwner): () => void {
    return this.#add(new Timer(fn, interval, true, owner));
  }

  after(delay: number, fn: TimerFunction, owner?: TimerOwner): () => void {
    return this.#add(new Timer(fn, delay, false, owner));
  }

  stop(owner: TimerOwner, fn?: TimerFunction): void {
    const found = this.#timers.filter((timer) => timer.owner === owner && (!fn || timer.fn === fn));
    for (const timer of found) timer.ended = true;
  }

  advance(dt: number): void {
    this.now += dt;
    this.#timers.step((timer) => {
      if (!timer.ended) this.#run(timer, dt);
      if (timer.ended) this.#timers.remove(timer);
    });
  }

  #add(timer: Timer): () => void {
    this.#timers.add(timer);
    return () => {
      timer.ended = true;
    };
  }

  #run(timer: Timer, dt: number): void {
    const owner = timer.owner;
    if (owner) {
      if (!owner.valid) timer.ended = true;
      if (timer.ended || owner.live === false || owner.life?.on === false) return;
    }
    timer.passed += dt;
    timer.left -= dt;
    // Tolerance for rounding errors: ten frames of 0.1 s make one second.
    while (!timer.ended && timer.left <= 1e-9) {
      const stepwise = this.exact && timer.repeats && timer.interval > 0;
      const elapsed = stepwise ? timer.interval : timer.passed;
      timer.passed -= elapsed;
      timer.left = stepwise ? timer.left + timer.interval : timer.interval;
      timer.ended = !timer.repeats;
      try {
        timer.fn(elapsed);
      } catch (error) {
        report(error);
      }
      if (!stepwise) break;
    }
  }
}

/** Game time: scaled by the game speed, stands still with the frame loop. */
export const gameTime = new Scheduler(true);
/** Wall time: links, server clock, guards against repeated presses; goes on while the app is hidden. */
export const wallTime = new Scheduler(false);
