import type { Node } from '#engine/node';
import { stopTweens, tween } from '#engine/time/tween';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Warns of a boss or of a tide of monsters. */
export class alarm extends basecomponent {
  node_redBox!: Node;
  node_boss!: Node;
  node_tide!: Node;

  override onLoad(): void {
    super.onLoad();
    this.node_redBox.active = false;
  }

  show(isBoss: boolean, seconds: number): void {
    const { node_redBox: box } = this;
    const words = isBoss ? this.node_boss : this.node_tide;
    this.node_boss.active = isBoss;
    this.node_tide.active = !isBoss;
    box.active = true;
    for (const node of [box, words]) stopTweens(node);
    box.opacity = 0;
    tween(box)
      .to(0.2, { opacity: 255 })
      .delay(seconds - 0.6)
      .to(0.4, { opacity: 0 })
      .call(() => {
        box.active = false;
      })
      .start();
    words.scale = 1.8;
    const beats = tween(words).to(0.25, { scale: 1 }, { ease: 'backOut' });
    for (let i = 0; i < 3; i++) beats.to(0.3, { scale: 0.9 }).to(0.3, { scale: 1 });
    beats.start();
  }
}
