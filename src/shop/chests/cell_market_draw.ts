import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part, richtext, sprite } from '#engine/prefab';
import { adButton, type adbutton } from '#main/adverts/adbutton';
import { features } from '#main/features';
import { type Chest, findsRoom } from '#shop/chests/chest';
import { chestcell, helpButton } from '#shop/chests/chestcell';
import { colour, paperText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';

/** Ad points that open a chest, by its kind. */
const AD_POINTS: Record<number, number> = { 1: 5, 2: 6 };

/** A chest that gives one thing, also for watching an advert. */
export class cell_market_draw extends chestcell {
  ad_chest!: adbutton;
  protected override readonly corner = { x: 144, y: 96 };

  override setData(chest: Chest): void {
    super.setData(chest);
    this.ad_chest.show(AD_POINTS[chest.drawType]);
    this.ad_chest.allowed = () => findsRoom(chest);
  }

  protected override waits(chest: Chest): boolean {
    return super.waits(chest) || features.adWaits(AD_POINTS[chest.drawType]);
  }
}

export const marketDrawCell = (): Node =>
  sprite(
    'cell_market_draw',
    'ui/row/light',
    { size: [312, 212], with: part(cell_market_draw) },
    node('node_eft', { at: [-88, -10], scale: 0.5 }),
    paperText('', 411807, { at: [-14, 84], anchor: [0, 0.5], fontSize: 20, bold: true, color: 0x8a6a44 }),
    richtext('text_desc', '', { at: [-14, 28], anchor: [0, 0.5], fontSize: 21, lineHeight: 28, color: colour.brown }),
    row(
      'node_buttons',
      { at: [0, -62], size: [0, 88], spacingX: 2 },
      pricedButton('btn_go', '', 'jade', 'price_go', { width: 176, height: 88 }),
      adButton('ad_chest', AD_POINTS[1], { width: 126, height: 88, look: 'paper' }),
    ),
    helpButton(-132, 82),
  );
