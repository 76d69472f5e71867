import { text } from '#data/text';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

interface Day {
  goods: Goods;
  isSigned: boolean;
  /** Signs the day; only today has it. */
  sign?: () => void;
}

/** A day of the month, and what it brings. */
export class signday extends basecomponent {
  img_ground!: Sprite;
  icon_gift!: c_icon;
  text_day!: Label;

  show(day: number, { goods, isSigned, sign }: Day): void {
    this.img_ground.picture = `ui/row/${sign ? 'chosen' : 'light'}`;
    this.text_day.text = text(153004, day);
    this.icon_gift.setItemId(goods.id);
    this.icon_gift.setCount(goods.count ?? 0);
    this.icon_gift.showTaken(isSigned);
    this.icon_gift.setChecked(!!sign);
    // Today the whole cell is a button; on other days a tap on the icon explains the gift.
    this.node.getComponent(Button)!.interactable = !!sign;
    if (sign) {
      this.icon_gift.setNoClicking();
      this.onPress(this.node, sign);
    } else this.icon_gift.enableIconClick();
  }
}

export const signDay = (place: Place): Node =>
  button(
    'day',
    { size: [100, 122], ...place, with: part(signday) },
    sprite('img_ground', 'ui/row/light', { size: [100, 122] }),
    itemIcon('icon_gift', { at: [0, 14], scale: 0.8 }),
    label('text_day', '', { at: [0, -44], size: [92, 26], fontSize: 20, bold: true, color: colour.brown }),
  );
