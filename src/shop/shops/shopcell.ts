import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { node, part, richtext, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import type { Button } from '#engine/touch/button';
import type { Deal } from '#shop/shops/deals';
import { caption, colour, paperText, smallGoldButton } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { cornerBadge } from '#ui/icons/cornerbadge';
import { itemIcon } from '#ui/icons/itemicon';
import { countOf } from '#ui/icons/recordof';
import { stockText } from '#ui/icons/stocktext';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

/** Goods of any shop: name, price, and the reason if the player can't buy them. */
export class shopcell extends basecomponent {
  icon_goods!: c_icon;
  node_badge!: Node;
  text_name!: Label;
  text_tip!: Label;
  text_original!: Label;
  node_cost_1!: Node;
  node_cost_2!: Node;
  img_cost_1!: Sprite;
  img_cost_2!: Sprite;
  text_cost_1!: RichText;
  text_cost_2!: RichText;
  btn_buy!: Button;

  setData(deal: Deal): void {
    const { goods, name, limit = '', lack, original, badge, isBought } = deal;
    this.icon_goods.setItemId(goods.id);
    this.icon_goods.setCount(goods.count ?? 0);
    this.node_badge.active = !!badge;
    this.node_badge.find('label')!.getComponent(Label)!.text = badge ?? '';
    this.text_name.text = name;
    this.text_tip.text = lack ?? limit;
    this.text_tip.color = lack ? colour.cinnabar : colour.brown;
    this.text_original.text = original ? `${text(112026)} ${original}` : '';
    this.#showCosts(deal);
    caption(this.btn_buy, text(isBought ? 120013 : 105059));
    const refusal = lack ?? (isBought ? text(120013) : undefined);
    this.btn_buy.node.getComponent(Sprite)!.grey = !!refusal;
    this.btn_buy.onClick(() => {
      if (refusal) tipsmanager.instance.refuse(refusal);
      else deal.buy(this.btn_buy);
    }, this);
  }

  #showCosts({ costs }: Deal): void {
    const pills = [
      [this.node_cost_1, this.img_cost_1, this.text_cost_1],
      [this.node_cost_2, this.img_cost_2, this.text_cost_2],
    ] as const;
    pills.forEach(([pill, picture, price], i) => {
      pill.active = i < costs.length;
      if (!pill.active) return;
      const { itemId, need } = costs[i];
      pill.y = -50 + 18 * (costs.length - 1) * (i ? -1 : 1);
      picture.picture = uihelper.instance.getIconResByID(itemId);
      price.text = stockText(countOf(itemId), need, 'night');
    });
  }
}

const ICON = [-108, 32] as const;

const cost = (i: number) =>
  sprite(
    `node_cost_${i}`,
    'ui/pill/dark',
    { at: [-82, -50], size: [148, 34] },
    sprite(`img_cost_${i}`, '', { at: [-56, 0], size: [30, 30] }),
    richtext(`text_cost_${i}`, '', { at: [14, 0], size: [104, 28], fontSize: 20, bold: true, color: colour.cream }),
  );

/** In the list of the shop screen; two lie side by side. */
export const shopCell = (): Node =>
  sprite(
    'shopcell',
    'ui/row/light',
    { size: [328, 178], with: part(shopcell) },
    itemIcon('icon_goods', { at: ICON }),
    node('', { at: ICON }, cornerBadge('node_badge', 'red', '')),
    paperText('text_name', '', { at: [-52, 58], anchor: [0, 0.5], size: [208, 32], bold: true }),
    paperText('text_tip', '', { at: [-52, 26], anchor: [0, 0.5], size: [208, 26], fontSize: 20 }),
    paperText('text_original', '', { at: [-52, 0], anchor: [0, 0.5], size: [208, 26], fontSize: 20 }),
    cost(1),
    cost(2),
    smallGoldButton('btn_buy', 105059, { at: [80, -50], width: 146 }),
  );
