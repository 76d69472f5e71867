import type { Button } from '#engine/touch/button';
import type { basecomponent } from '#ui/nodes/basecomponent';

/** Seconds from one press to the next. */
const PACE = 1;

/**
 * Presses a button for paid steps again and again, each time after the last step was answered, until no request goes
 * out any more. It pauses while its owner is hidden.
 */
export class autopress {
  #runs = false;
  #waits = false;

  constructor(
    readonly owner: basecomponent,
    readonly button: Button,
    /** Called when it starts and when it stops. */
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

  /** To be called when the last press was answered. */
  answered(): void {
    this.#waits = false;
  }

  readonly #press = (): void => {
    if (this.button.locked) return;
    // The answer was lost, so nobody knows the result.
    if (this.#waits) {
      this.stop();
      return;
    }
    this.button.click();
    this.#waits = this.button.locked;
    if (!this.#waits) this.stop();
  };
}
