import { DIAMOND } from '#data/goods';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, part, richtext, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import { Button } from '#engine/touch/button';
import { buyOffer, costsOf } from '#shop/goods/purchase';
import { type DiamondOffer, leftOf } from '#shop/goods/shopmanager';
import { colour, paperText, tag } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** Shown as the number of unlimited goods. */
const PLENTY = 999;

/** Goods for diamonds: how many are left, and what the next one costs. A press anywhere buys it. */
export class cell_market_shop extends basecomponent {
  icon_goods!: c_icon;
  text_name!: Label;
  text_num!: RichText;
  img_cost!: Sprite;
  text_cost!: Label;
  node_nonum!: Node;

  override onLoad(): void {
    super.onLoad();
    this.icon_goods.setNoClicking();
    this.img_cost.picture = uihelper.instance.getIconResByID(DIAMOND);
  }

  setData(offer: DiamondOffer): void {
    const left = leftOf(offer);
    this.icon_goods.setItemId(offer.itemId);
    this.icon_goods.setCount(offer.itemNum);
    this.text_name.text = offer.title;
    this.text_num.text = `${text(411812)}<color=#${left ? '00520c' : '7c0000'}>${Math.min(left, PLENTY)}</color>`;
    const [cost] = costsOf(offer);
    this.text_cost.text = cost ? commontool.instance.intToString(cost.need) : '—';
    this.node_nonum.active = !left;
    const button = this.node.getComponent(Button)!;
    button.onClick(() => buyOffer(offer, button), this);
  }
}

export const marketShopCell = (): Node =>
  sprite(
    'cell_market_shop',
    'ui/row/light',
    { size: [206, 112], with: [part(Button), part(cell_market_shop)] },
    itemIcon('icon_goods', { at: [-56, 0], scale: 0.86 }),
    paperText('text_name', '', { at: [44, 34], size: [108, 28], fontSize: 21, bold: true }),
    richtext('text_num', '', { at: [44, 7], fontSize: 20, color: 0x7a6248 }),
    sprite(
      '',
      'ui/pill/dark',
      { at: [44, -27], size: [100, 36] },
      sprite('img_cost', '', { at: [-30, 0], size: [32, 32] }),
      label('text_cost', '', { at: [14, 0], size: [56, 30], fontSize: 22, bold: true, color: colour.cream }),
    ),
    node(
      'node_nonum',
      {},
      sprite('', 'ui/mask/cover', { size: [206, 112], opacity: 190 }),
      tag('', 6, 411821, { size: [130, 44], angle: 10, fontSize: 27 }),
    ),
  );
