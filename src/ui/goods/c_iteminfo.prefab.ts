import { node, part } from '#engine/prefab';
import { paperText } from '#ui/blocks';
import { c_iteminfo } from '#ui/goods/c_iteminfo';
import { itemIcon } from '#ui/icons/itemicon';

const line = (name: string, x: number, y: number) =>
  paperText(name, '', { at: [x, y], anchor: [0, 0.5], size: [180, 32], fontSize: 22 });

export default () =>
  node(
    'c_iteminfo',
    { size: [500, 104], with: part(c_iteminfo) },
    itemIcon('icon_item', { at: [-200, 0] }),
    line('text_type', -128, 22),
    line('text_quality', 66, 22),
    line('text_lv', -128, -22),
    line('text_count', 66, -22),
  );
