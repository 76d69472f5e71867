import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { bar, colour, nightText } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import { basecomponent } from '#ui/nodes/basecomponent';
import { countUp, stopCount } from '#ui/nodes/countup';
import { fillBar } from '#ui/nodes/fillbar';

const percent = (value: number) => (value ? `${value.toFixed(2)}%` : '0%');

/** An element beside the hero, and how far it is filled. */
export class refiningslot extends basecomponent {
  txt_attr!: Label;
  bar_slot!: ProgressBar;
  img_show!: Sprite;
  node_chosen!: Node;
  #share = 0;

  show(share: number): void {
    const before = this.#share;
    this.#share = share;
    fillBar(this.bar_slot, share);
    this.img_show.active = share >= 1;
    if (share >= 1) this.node_chosen.active = false;
    if (before && share > before) {
      burst(this.node, 150);
      countUp(this.txt_attr, 100 * before, 100 * share, 1, percent);
    } else {
      stopCount(this.txt_attr);
      this.txt_attr.text = percent(100 * share);
    }
  }
}

export const refiningSlot = (place: Place, quality: number, icon: string): Node =>
  node(
    '',
    { size: [120, 160], anchor: [0.5, 0.625], ...place, with: [part(Button), part(refiningslot)] },
    node(
      'node_chosen',
      { active: false },
      sprite('', 'effect/glow', { size: [170, 170], color: colour.straw, opacity: 150 }),
      sprite('', 'effect/ring', { size: [136, 136], color: colour.straw }),
    ),
    sprite('', `ui/disc/${quality}`, { size: [96, 96] }),
    sprite('', `icon/${icon}`, { at: [0, 3], size: [64, 64] }),
    sprite('img_show', 'ui/mark/tick', { at: [32, 30], size: [44, 44] }),
    bar('bar_slot', 'gold', { at: [0, -54], width: 112, height: 22 }),
    nightText('txt_attr', '', { at: [0, -78], fontSize: 20, bold: true }),
  );
