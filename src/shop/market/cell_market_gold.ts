import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { buyOffer, costsOf } from '#shop/goods/purchase';
import type { CurrencyOffer } from '#shop/goods/shopmanager';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** Gold for diamonds. A press anywhere buys it. */
export class cell_market_gold extends basecomponent {
  img_icon!: Sprite;
  text_get!: Label;
  img_cost!: Sprite;
  text_cost!: Label;

  setData(offer: CurrencyOffer): void {
    const [{ itemId, need }] = costsOf(offer);
    this.img_icon.picture = `figure/${offer.code}@gold`;
    this.text_get.text = commontool.instance.intToString(offer.objNum, 10_000);
    this.img_cost.picture = uihelper.instance.getIconResByID(itemId);
    this.text_cost.text = need;
    const button = this.node.getComponent(Button)!;
    button.onClick(() => buyOffer(offer, button), this);
  }
}

export const marketGoldCell = (): Node =>
  sprite(
    'cell_market_gold',
    'ui/row/light',
    { size: [206, 112], with: [part(Button), part(cell_market_gold)] },
    sprite('', 'effect/glow', { at: [-52, 0], size: [104, 104], color: colour.gold, opacity: 150 }),
    sprite('img_icon', '', { at: [-52, 0], size: [76, 76] }),
    paperText('text_get', '', { at: [42, 24], size: [100, 40], fontSize: 30, bold: true }),
    sprite(
      '',
      'ui/pill/dark',
      { at: [42, -22], size: [100, 38] },
      sprite('img_cost', '', { at: [-30, 0], size: [32, 32] }),
      label('text_cost', '', { at: [14, 0], size: [60, 32], fontSize: 24, bold: true, color: colour.cream }),
    ),
  );
