import { pictures } from '#activity/lottery/pictures';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { colour, nightText } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { playOnce } from '#ui/skeletons/playonce';

const FADE = 0.8;
const REST = 1;
const breath = { ease: 'sineInOut' } as const;

/** A lantern in the sky that carries a prize. It burns out, and the next one has another prize. */
export class prizelantern extends basecomponent {
  node_lantern!: Node;
  icon_prize!: c_icon;
  text_name!: Label;

  /** `stay`: extra seconds for the first prize. */
  fly(prize: Goods, next: () => Goods, stay = 0): void {
    const lantern = this.node_lantern;
    this.text_name.text = this.icon_prize.setItemId(prize.id)?.getBase()?.name ?? '';
    this.icon_prize.setCount(prize.count ?? 1);
    this.icon_prize.setNoClicking();
    lantern.opacity = 0;
    tween(lantern)
      .to(FADE, { opacity: 255 })
      .call(() => this.icon_prize.enableIconClick())
      .delay(stay)
      .to(1, { y: 12 }, breath)
      .to(1, { y: 0 }, breath)
      .to(1, { y: 12 }, breath)
      .to(1, { y: 0 }, breath)
      .call(() => this.icon_prize.setNoClicking())
      .to(FADE, { opacity: 0 })
      .call(() => playOnce(this.node, 'eft_ui_112'))
      .delay(REST)
      .call(() => this.fly(next(), next))
      .start();
  }
}

export const prizeLantern = (name: string, at: readonly [number, number]): Node =>
  node(
    name,
    { at, with: part(prizelantern) },
    node(
      'node_lantern',
      {},
      sprite('', 'effect/glow', { size: [330, 330], color: 0xffa040, opacity: 150 }),
      sprite('', pictures.lantern),
      itemIcon('icon_prize', { at: [0, 8] }),
      nightText('text_name', '', { at: [0, -116], size: [190, 30], fontSize: 22, bold: true, color: colour.straw }),
    ),
  );
