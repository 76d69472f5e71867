import { Sprite } from '#engine/picture/sprite';
import type { SpriteFrame } from '#engine/picture/spriteframe';
import { Moving } from '#engine/time/moving';

/** Shows pictures one after another on the sprite of its node. */
export class FrameClip extends Moving {
  frames: readonly SpriteFrame[] = [];
  /** Pictures a second. */
  rate = 12;
  speed = 1;
  loop = true;
  playing = true;
  /** Once, when a clip that doesn't loop has shown its last picture for its time. */
  onFinished: (() => void) | undefined;
  #time = 0;

  /** From the first picture on. */
  play(): void {
    this.#time = 0;
    this.playing = true;
  }

  step(dt: number): void {
    const count = this.frames.length;
    const sprite = this.node.getComponent(Sprite);
    if (!this.playing || !count || !sprite) return;
    const at = Math.floor(this.#time * this.rate + 1e-6);
    const frame = this.frames[this.loop ? at % count : Math.min(at, count - 1)];
    if (sprite.frame !== frame) sprite.frame = frame;
    if (!this.loop && at >= count) {
      this.playing = false;
      this.onFinished?.();
    }
    this.#time += dt * this.speed;
  }
}
