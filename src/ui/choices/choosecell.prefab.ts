import { node, part } from '#engine/prefab';
import { paperText } from '#ui/blocks';
import { choosecell } from '#ui/choices/choosecell';
import { itemIcon } from '#ui/icons/itemicon';
import { counterBox } from '#ui/purchase/counterbox';

export default () =>
  node(
    'choosecell',
    { size: [192, 204], with: part(choosecell) },
    itemIcon('icon_item', { at: [0, 48] }),
    paperText('text_name', '', { at: [0, -20], size: [180, 28], fontSize: 20 }),
    counterBox('count_use', { at: [0, -66] }, true),
  );
