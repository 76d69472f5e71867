import { text } from '#data/text';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { paperText } from '#ui/blocks';
import type { Goods } from '#ui/goods/goods';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

/** What a star asks for, and what it brings once. */
export class starrow extends basecomponent {
  img_star!: Sprite;
  text_desc!: Label;
  icon_reward!: c_icon;
  text_got!: Label;

  show(words: string, { id, count = 0 }: Goods, isEarned: boolean): void {
    this.img_star.picture = `ui/star/${isEarned ? 7 : 'off'}`;
    this.text_desc.text = words;
    this.icon_reward.setItemId(id);
    this.icon_reward.setCount(count);
    this.icon_reward.showTaken(isEarned);
    this.text_got.text = isEarned ? text(208016) : '';
  }
}

fieldTypes.star = starrow;

/** Named `star_...` it fills the field of the same name. */
export const starRow = (name: string, y: number) =>
  nested(
    name,
    () =>
      node(
        'starrow',
        { with: part(starrow) },
        sprite('', 'ui/row/light', { size: [612, 78] }),
        sprite('img_star', '', { at: [-266, 1], size: [52, 52] }),
        paperText('text_desc', '', { at: [-228, 0], anchor: [0, 0.5], size: [330, 40], fontSize: 25, bold: true }),
        paperText('text_got', '', { at: [160, 0], fontSize: 23, bold: true, color: 0x8d7c62 }),
        itemIcon('icon_reward', { at: [254, 0], scale: 0.68 }),
      ),
    { at: [0, y] },
  );
