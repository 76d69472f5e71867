import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, richtext, sprite } from '#engine/prefab';
import type { RichText } from '#engine/text/richtext';
import { colour } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { stockText } from '#ui/icons/stocktext';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';

/** One material of an awakening, and how much of it is there or chosen. */
export class awakeslot extends basecomponent {
  icon_material!: c_icon;
  img_cover!: Sprite;
  img_add!: Sprite;
  text_count!: RichText;

  show(material: number, have: number, need: number): void {
    this.icon_material.setItemId(material);
    this.icon_material.enableIconClick(null);
    this.text_count.text = stockText(have, need);
    this.img_cover.node.active = false;
    this.#mark(false);
  }

  /** Calls `chosen` at a tap. `offers`: there is something to choose. */
  choose(isEmpty: boolean, offers: boolean, chosen: () => void): void {
    this.icon_material.enableIconClick(chosen);
    this.img_cover.node.active = isEmpty;
    this.#mark(isEmpty && offers);
  }

  #mark(shown: boolean): void {
    showRedPoint(this.node, [36, 48], shown);
  }
}

export const awakeSlot = (): Node =>
  node(
    'node_item',
    { size: [130, 110], with: part(awakeslot) },
    itemIcon('icon_material', { at: [0, 14], scale: 0.78 }),
    sprite(
      'img_cover',
      'ui/mask/white',
      { at: [0, 14], size: [76, 76], color: colour.ink, opacity: 150 },
      sprite('img_add', 'ui/mark/plus'),
    ),
    richtext('text_count', '', { at: [0, -40], fontSize: 23, bold: true, color: colour.brown }),
  );
