import { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Base of small icons that can call the screen when they are tapped. */
export class tapicon<Told = void> extends basecomponent {
  #callback: ((told: Told) => void) | null = null;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.node, () => {
      if (this.#callback) this.#callback(this.told());
      else this.tapped();
    });
  }

  enableIconClick(callback: ((told: Told) => void) | null = null): void {
    this.#callback = callback;
    this.setIconTouchEnabled(true);
  }

  setIconTouchEnabled(on: boolean): void {
    this.node.getComponent(Button)!.enabled = on;
  }

  /** The argument of the callback. */
  protected told(): Told {
    return undefined as Told;
  }

  /** What a tap does without a callback. */
  protected tapped(): void {}
}
