import type { Node } from '#engine/node';
import { node, part, richtext, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Chest } from '#shop/chests/chest';
import { chestcell, helpButton } from '#shop/chests/chestcell';
import { colour, paperText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';

/** A chest that gives ten things. */
export class cell_market_draw2 extends chestcell {
  text_name!: Label;
  protected override readonly corner = { x: 302, y: 66 };

  override setData(chest: Chest): void {
    super.setData(chest);
    this.text_name.text = chest.desc;
  }
}

export const marketDrawCell2 = (): Node =>
  sprite(
    'cell_market_draw2',
    'ui/row/chosen',
    { size: [632, 156], with: part(cell_market_draw2) },
    node('node_eft', { at: [-232, -58], scale: 0.62 }),
    paperText('text_name', '', {
      at: [-140, 48],
      anchor: [0, 0.5],
      size: [210, 40],
      fontSize: 28,
      bold: true,
      color: 0x8a2f1c,
    }),
    richtext('text_desc', '', { at: [-140, -20], anchor: [0, 0.5], fontSize: 22, lineHeight: 29, color: colour.brown }),
    pricedButton('btn_go', '', 'gold', 'price_go', { at: [190, -6], width: 220, height: 112 }),
    helpButton(-290, 52),
  );
