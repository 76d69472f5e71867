import type { Handler } from '#engine/emitter';
import { type Tween, tween } from '#engine/time/tween';
import { Control } from '#engine/touch/control';
import type { NodeTouch } from '#engine/touch/nodetouch';

/** Sends 'click' on its node when a touch that began on it ends on it. */
export class Button extends Control {
  /** Whether it can be pressed; how it looks is another matter. */
  interactable = true;
  /** Waits for the answer to its last press. */
  locked = false;
  /** Scale while pressed. */
  zoom = 1.05;
  readonly #handlers = new Map<unknown, Handler>();
  readonly #press = { depth: 0 };
  #growing: Tween<{ depth: number }> | undefined;
  #restX = 1;
  #restY = 1;
  #held = false;

  /** Each target has one handler, the newest: a cell may set it at every refill. */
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
    this.#held = open && (touch.type === 'touch-start' || (held && touch.type === 'touch-move'));
    this.#grow(this.#held && this.node.covers(touch.x, touch.y));
    if (held && touch.type === 'touch-end' && open) this.click();
  }

  click(): void {
    this.node.emit('click', this);
  }

  override onDisable(): void {
    this.#held = false;
    this.#growing?.stop();
    this.#growing = undefined;
    if (this.#press.depth) this.#scale(0);
  }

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
