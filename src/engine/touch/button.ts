import type { Handler } from '#engine/emitter';
import { type Tween, tween } from '#engine/time/tween';
import { Control } from '#engine/touch/control';
import type { NodeTouch } from '#engine/touch/nodetouch';

/** Seconds until a long press begins to repeat, and then between two clicks. */
const HELD = 0.45;
const BETWEEN = 0.15;

/** Sends 'click' on its node when a touch that began on it ends on it. */
export class Button extends Control {
  /** Runs every click. The interface wraps it, to lock a button until the servers have answered. */
  static clicked = (_button: Button, click: () => void): void => click();
  /** The button with `repeats` that was pressed last. */
  static repeating: Button | undefined;

  /** Whether it can be pressed; this doesn't change its look. */
  interactable = true;
  /** Waits for the answer to its last press. */
  locked = false;
  /** A long press clicks again and again, except while the button is locked. */
  repeats = false;
  /** Scale while pressed. */
  zoom = 1.05;
  readonly #handlers = new Map<unknown, Handler>();
  readonly #press = { depth: 0 };
  #growing: Tween<{ depth: number }> | undefined;
  #restX = 1;
  #restY = 1;
  #held = false;
  /** Whether the finger that holds it is still over it. */
  #on = false;
  /** Seconds that it has been held, if it repeats. */
  #heldFor = 0;

  /** A new handler replaces the old one of the same target, so a list cell can set it at every refill. */
  onClick(handler: Handler, target?: unknown): this {
    const old = this.#handlers.get(target);
    if (old) this.node.off('click', old, target);
    this.#handlers.set(target, handler);
    this.node.on('click', handler, target);
    return this;
  }

  override touched(touch: NodeTouch): void {
    touch.stop();
    const held = this.#held;
    const open = this.interactable && !this.locked;
    const repeated = this.#heldFor >= HELD;
    const begins = touch.type === 'touch-start' && open;
    this.#held = begins || (touch.type === 'touch-move' && held && (open || repeated));
    this.#on = this.#held && this.node.covers(touch.x, touch.y);
    this.#grow(this.#on);
    if (begins && this.repeats) this.#repeat();
    if (held && touch.type === 'touch-end' && open && !repeated) this.click();
  }

  /** Ends the press: the finger that is on the button causes no more clicks. */
  release(): void {
    this.#held = this.#on = false;
    this.#grow(false);
  }

  click(): void {
    Button.clicked(this, () => this.node.emit('click', this));
  }

  override onDisable(): void {
    this.#held = false;
    this.#growing?.stop();
    this.#growing = undefined;
    if (this.#press.depth) this.#scale(0);
  }

  #repeat(): void {
    Button.repeating = this;
    this.#heldFor = 0;
    this.unschedule(this.#again);
    this.schedule(this.#again, BETWEEN);
  }

  readonly #again = (elapsed: number): void => {
    this.#heldFor += elapsed;
    if (!this.#held) this.unschedule(this.#again);
    else if (this.#on && this.#heldFor >= HELD && this.interactable && !this.locked) this.click();
  };

  #grow(pressed: boolean): void {
    const depth = pressed ? 1 : 0;
    const press = this.#press;
    if (this.zoom === 1 || (this.#growing ? this.#growing.tag === depth : !pressed)) return;
    if (!press.depth) {
      this.#restX = this.node.scaleX;
      this.#restY = this.node.scaleY;
    }
    this.#growing?.stop();
    this.#growing = tween(press)
      .to(0.08, { depth }, { onStep: () => this.#scale(press.depth) })
      .start(depth);
  }

  #scale(depth: number): void {
    this.#press.depth = depth;
    const scale = 1 + (this.zoom - 1) * depth;
    this.node.scaleX = this.#restX * scale;
    this.node.scaleY = this.#restY * scale;
  }
}
