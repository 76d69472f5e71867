import type { Button } from '#engine/touch/button';
import type { basecomponent } from '#ui/nodes/basecomponent';

/** Seconds from one press to the next. */
const PACE = 1;

/**
 * Presses a button that pays for steps, again and again: never before the last step was answered, and until nothing
 * more goes out. It rests while its owner doesn't show.
 */
export class autopress {
  #runs = false;
  #waits = false;

  constructor(
    readonly owner: basecomponent,
    readonly button: Button,
    /** It has begun, or ended. */
    readonly changed: (runs: boolean) => void = () => {},
  ) {}

  get runs(): boolean {
    return this.#runs;
  }

  start(): void {
    if (this.#runs) return;
    this.#runs = true;
    this.#waits = false;
    this.owner.schedule(this.#press, PACE);
    this.changed(true);
  }

  stop(): void {
    if (!this.#runs) return;
    this.#runs = false;
    this.owner.unschedule(this.#press);
    this.changed(false);
  }

  /** The last press has its answer. */
  answered(): void {
    this.#waits = false;
  }

  readonly #press = (): void => {
    if (this.button.locked) return;
    // The answer was lost: nobody knows what came of it.
    if (this.#waits) {
      this.stop();
      return;
    }
    this.button.click();
    this.#waits = this.button.locked;
    if (!this.#waits) this.stop();
  };
}
