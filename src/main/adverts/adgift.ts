import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { adsmanager } from '#main/adverts/adsmanager';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Its ad point. */
export const GIFT = 8;

/** Seconds between two flights, and units a second. */
const REST = 20;
const SPEED = 50;
/** Limits of its flight, from the middle of the screen. */
const SIDE = 240;
const [LOW, HIGH] = [200, 320];

const ads = adsmanager.instance;

/** A gift that drifts through the sky while its advert can be watched. */
export class adgift extends basecomponent {
  btn_gift!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_gift, () => tipsmanager.instance.showTip('prefab/tips/adrewardpreviewtip'));
    this.schedule(() => this.redraw(), 1);
    this.schedule(() => this.#fly(), REST);
    this.redraw();
    this.#fly();
  }

  override redraw(): void {
    this.btn_gift.active = ads.isOpenAds(GIFT) && ads.leftAt(GIFT) > 0 && !ads.waitAt(GIFT);
  }

  #fly(): void {
    if (!this.btn_gift.active) return;
    const gift = this.btn_gift.node;
    const x = SIDE * (2 * Math.random() - 1);
    const y = LOW + (HIGH - LOW) * Math.random();
    const seconds = Math.hypot(x - gift.x, y - gift.y) / SPEED;
    tween(gift).to(seconds, { x, y }, { ease: 'sineInOut' }).start();
  }
}

export const adGift = (name: string): Node =>
  node(
    name,
    { with: part(adgift) },
    sprite(
      'btn_gift',
      'effect/glow',
      { at: [-SIDE, LOW], size: [150, 150], color: colour.gold, with: part(Button) },
      sprite('', 'figure/present@red', { size: [84, 84] }),
    ),
  );
