import type { Node } from '#engine/node';
import { paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import type { objectpurchasetip } from '#ui/purchase/objectpurchasetip';
import { purchase } from '#ui/purchase/purchase';

/** The prefab of an `objectpurchasetip`: the object's icon, name and description, and how many the player has. */
export const objectPurchase = (name: string, component: objectpurchasetip, title: number, ...more: Node[]): Node =>
  purchase(
    name,
    component,
    title,
    itemIcon('icon_item', { at: [-208, 121] }),
    paperText('text_name', '', { at: [-140, 150], anchor: [0, 0.5], size: [220, 36], bold: true }),
    paperText('text_itemcount', '', { at: [250, 150], anchor: [1, 0.5], size: [180, 30], fontSize: 20 }),
    paperText('text_desc', '', {
      at: [-140, 124],
      anchor: [0, 1],
      size: [390, 0],
      overflow: 'wrap',
      fontSize: 20,
    }),
    ...more,
  );
