import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { label, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { buyOffer, costsOf, WEEKLY } from '#shop/goods/purchase';
import { type CurrencyOffer, leftOf } from '#shop/goods/shopmanager';
import { colour, paperText, smallGoldButton } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { countOf, recordOf } from '#ui/icons/recordof';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

const { intToString } = commontool.instance;

/** Goods to exchange: what they are, how many are left, and what one costs. */
export class shopexchangecell extends basecomponent {
  icon_goods!: c_icon;
  text_name!: Label;
  text_title1!: Label;
  text_num!: Label;
  img_cost!: Sprite;
  text_cost!: Label;
  btn_buy!: Button;

  setData(offer: CurrencyOffer): void {
    const [{ itemId, need }] = costsOf(offer);
    const left = leftOf(offer);
    this.icon_goods.setItemId(offer.objID);
    this.icon_goods.setCount(offer.objNum);
    this.text_name.text = recordOf(offer.objID)?.getBase()?.name ?? '';
    this.text_title1.text = offer.reset === WEEKLY ? '本周剩余：' : '剩余库存：';
    this.text_num.text = Math.min(left, 999);
    this.text_num.color = left ? colour.green : colour.cinnabar;
    this.img_cost.picture = uihelper.instance.getIconResByID(itemId);
    this.text_cost.text = intToString(need);
    this.text_cost.color = countOf(itemId) < need ? colour.loss : colour.gain;
    this.btn_buy.node.getComponent(Sprite)!.grey = !left;
    this.btn_buy.onClick(() => buyOffer(offer, this.btn_buy), this);
  }
}

export const shopExchangeCell = (): Node =>
  node(
    'shopexchangecell',
    { size: [616, 132], with: part(shopexchangecell) },
    sprite('', 'ui/row/light', { size: [616, 132] }),
    itemIcon('icon_goods', { at: [-238, 0] }),
    paperText('text_name', '', { at: [-172, 26], anchor: [0, 0.5], size: [230, 36], align: 'left', bold: true }),
    paperText('text_title1', '', { at: [-172, -24], anchor: [0, 0.5], fontSize: 22 }),
    paperText('text_num', '', { at: [-62, -24], anchor: [0, 0.5], fontSize: 24, bold: true }),
    sprite(
      '',
      'ui/pill/dark',
      { at: [210, 36], size: [138, 40] },
      sprite('img_cost', '', { at: [-44, 0], size: [34, 34] }),
      label('text_cost', '', { at: [14, 0], size: [80, 34], fontSize: 24, bold: true }),
    ),
    smallGoldButton('btn_buy', '兑换', { at: [210, -22] }),
  );
