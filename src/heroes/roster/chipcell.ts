import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { jadesOf } from '#heroes/hero/jades';
import { bar, colour, nightText } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A hero's soul jades, and how many are needed to summon him. */
export class chipcell extends basecomponent {
  icon_jade!: c_icon;
  img_compose!: Sprite;
  bar_jades!: ProgressBar;
  text_bar!: Label;

  setData(hero: Row<'pet'>): void {
    const { id, held, need, isFull } = jadesOf(hero);
    this.icon_jade.setItemId(id);
    this.icon_jade.showNameBottom(2, colour.brown, undefined, undefined, 22);
    this.img_compose.node.active = isFull;
    this.bar_jades.progress = Math.min(1, held / need);
    this.text_bar.text = `${held}/${need}`;
  }
}

export const chipCell = (): Node =>
  node(
    'chipcell',
    { size: [156, 200], with: part(chipcell) },
    sprite('', 'ui/row/light', { size: [150, 194] }),
    itemIcon('icon_jade', { at: [0, 18] }),
    sprite(
      'img_compose',
      'ui/tag/7',
      { at: [0, 86], size: [100, 32] },
      label('text_compose', 105009, { fontSize: 21, bold: true, color: colour.cream }),
    ),
    bar(
      'bar_jades',
      'jade',
      { at: [0, -76], width: 132, height: 26 },
      nightText('text_bar', '', { fontSize: 20, bold: true }),
    ),
  );
