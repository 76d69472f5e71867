import type { Sprite } from '#engine/picture/sprite';
import { tween } from '#engine/time/tween';
import { basecomponent } from '#ui/nodes/basecomponent';
import { PxSprite } from '#ui/nodes/pxsprite';

/** The mark that something waits for the player, with an animation every few seconds. */
export class c_redpoint extends basecomponent {
  img_red!: Sprite;

  override start(): void {
    tween(this.img_red.node)
      .delay(2)
      .to(0.2, { scale: 0.8 }, { ease: 'backOut' })
      .call(() => this.#ring())
      .to(0.4, { scale: 1.2 }, { ease: 'backOut' })
      .to(0.2, { scale: 1 })
      .forever()
      .start();
  }

  #ring(): void {
    const ring = this.node.insert(new PxSprite('ui/mark/red'), 0);
    ring.scale = 0.8;
    tween(ring)
      .to(0.4, { scale: 2.2, opacity: 0 })
      .call(() => ring.destroy())
      .start();
  }
}
