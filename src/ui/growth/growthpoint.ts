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

/** One of the points around something that is upgraded, with a bar for its progress. */
export class growthpoint extends basecomponent {
  txt_attr!: Label;
  bar_slot!: ProgressBar;
  img_show!: Sprite;
  node_chosen!: Node;
  #shown: number | undefined;
  #words = '';

  /** `write` makes the text of the value. */
  show(value: number, full: number, write: (value: number) => string): void {
    const [before, words] = [this.#shown, write(value)];
    fillBar(this.bar_slot, full && Math.min(1, value / full));
    this.img_show.active = full > 0 && value >= full;
    // A redraw with the same values must not stop the counting.
    if (value === before && words === this.#words) return;
    this.#shown = value;
    this.#words = words;
    if (before !== undefined && value > before) {
      burst(this.node, 150);
      countUp(this.txt_attr, before, value, 1, write);
    } else {
      stopCount(this.txt_attr);
      this.txt_attr.text = words;
    }
  }
}

const growthPoint = (place: Place, quality: number, icon: string): Node =>
  node(
    '',
    { size: [120, 160], anchor: [0.5, 0.625], ...place, with: [part(Button), part(growthpoint)] },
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

const PLACES = [
  [0, 486],
  [216, 359],
  [204, 160],
  [-204, 160],
  [-216, 359],
] as const;

/** Metal, wood, water, fire and earth: quality whose disc they have, and icon. */
export const ELEMENTS = [
  [7, 'metal-bar'],
  [2, 'three-leaves'],
  [3, 'droplets'],
  [6, 'small-fire'],
  [5, 'stone-pile'],
] as const;

/** Five points on the moon gate, clockwise from the top. */
export const gatePoints = (looks: readonly (readonly [quality: number, icon: string])[]): Node[] =>
  looks.map(([quality, icon], i) => growthPoint({ at: PLACES[i] }, quality, icon));
