import type { Offer } from '#battle/picks/gatherskillpool';
import { skillRow, skillrow } from '#battle/picks/skillrow';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { wallTime } from '#engine/time/scheduler';
import { tween } from '#engine/time/tween';
import { burst } from '#ui/growth/burst';
import { basetip } from '#ui/popups/basetip';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/skillup': skillup;
  }
}

interface Learnt {
  offers: readonly Offer[];
  done: () => void;
}

/** Real seconds until it closes by itself. */
const SHOWN = 3;

/** Shows what the hero has learnt without the player's choice. */
export class skillup extends basetip {
  node_content!: Node;
  #done = (): void => {};

  override receive({ offers, done }: Learnt): void {
    this.#done = done;
    audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin1);
    offers.forEach((offer, i) => {
      const row = this.node_content.add(instantiate(skillRow));
      row.getComponent(skillrow)!.show(offer);
      row.scale = 0;
      tween(row)
        .delay(0.12 * i)
        .to(0.25, { scale: 1 }, { ease: 'backOut' })
        .call(() => burst(row.find('medal_skill')!, 200))
        .start();
    });
    wallTime.after(SHOWN, () => this.hide(), this);
  }

  override hideOver(): void {
    this.#done();
  }
}
