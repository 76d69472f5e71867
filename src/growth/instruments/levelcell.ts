import { text } from '#data/text';
import type { Node } from '#engine/node';
import { node, type Prefab, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { attributeLine, showAttributes } from '#growth/instruments/relicsheet';
import { showStars, starStrip } from '#growth/instruments/starstrip';
import { colour, paperText, sheet } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

interface Level {
  level: number;
  isReached: boolean;
  /** A row with attributes, and the columns that they stand in. */
  row: object;
  types?: string;
  values?: string;
  desc?: string;
}

/** What a star brings, and whether it is reached. */
export class levelcell extends basecomponent {
  node_stars!: Node;
  node_attr!: Node;
  txt_title!: Label;
  txt_active!: Label;
  txt_desc!: Label;

  setData({ level, isReached, row, types, values, desc = '' }: Level): void {
    this.txt_title.text = text(level ? 433036 : 433015);
    showStars(this.node_stars, level);
    showAttributes(this.node_attr, row, types, values);
    this.txt_active.text = text(isReached ? 203635 : 203636);
    this.txt_active.color = isReached ? colour.green : 0x8a7252;
    this.txt_desc.text = desc;
  }
}

/** `attributes`: how many there is room for, two in a line. `isTold`: with room for a text below. */
export const levelCell =
  (attributes: number, isTold = false): Prefab =>
  () => {
    const height = 62 + 50 * (attributes / 2) + (isTold ? 34 : 0);
    const top = height / 2 - 32;
    return node(
      'levelcell',
      { size: [600, height], with: part(levelcell) },
      sheet('', [600, height - 6]),
      paperText('txt_title', '', { at: [-280, top], anchor: [0, 0.5], fontSize: 26, bold: true }),
      starStrip('node_stars', 30, { at: [-130, top] }),
      paperText('txt_active', '', { at: [280, top], anchor: [1, 0.5], fontSize: 24, bold: true }),
      node(
        'node_attr',
        { at: [0, top - 46] },
        ...Array.from({ length: attributes }, (_, i) =>
          attributeLine({ at: [i % 2 ? 142 : -142, -50 * Math.floor(i / 2)] }, 276),
        ),
      ),
      paperText('txt_desc', '', { at: [0, 22 - height / 2], size: [570, 30], fontSize: 22 }),
    );
  };
