import { landOf } from '#art/lands/lands';
import type { Stage } from '#battle/mainline/levelmanager';
import type { Sprite } from '#engine/picture/sprite';
import { tween } from '#engine/time/tween';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { spinebase } from '#ui/skeletons/spinebase';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** Factor on its size in battle. */
const SIZE = 1.55;
const FADE = 0.5;

/** The chapter's boss on the horizon, tinted like the air there. */
export class idleboss extends basecomponent {
  img_mist!: Sprite;
  #code = '';
  #boss: spinebase | undefined;

  show({ code, chapter }: Stage): void {
    if (code === this.#code) return;
    this.#code = code;
    const air = Number(`0x${landOf(chapter).air.slice(1)}`);
    this.img_mist.color = air;
    const old = this.#boss;
    this.#boss = undefined;
    if (old) {
      tween(old)
        .to(FADE, { opacity: 0 })
        .call(() => old.destroy())
        .start();
    }
    spinemanager.instance.createBoss(code, (made) => {
      if (!made || !this.valid || code !== this.#code) return;
      this.#boss = this.node.insert(made, 0);
      const skeleton = made.getSkeleton();
      skeleton.effect = 'far';
      skeleton.color = air;
      made.scaleX = -SIZE;
      made.scaleY = SIZE;
      made.setAnimation(0, 'wait', true);
      made.opacity = 0;
      tween(made).to(FADE, { opacity: 255 }).start();
    });
  }
}
