import { node, part, richtext } from '#engine/prefab';
import { colour, paperText } from '#ui/blocks';
import { c_costitem } from '#ui/icons/c_costitem';
import { itemIcon } from '#ui/icons/itemicon';

/** For paper grounds. */
export default () =>
  node(
    'c_costitem',
    { size: [132, 164], with: part(c_costitem) },
    itemIcon('icon_ts', { at: [0, 32] }),
    paperText('text_name', '???', { at: [0, -33], size: [128, 28], fontSize: 20 }),
    richtext('text_have', '???', { at: [0, -62], size: [128, 28], fontSize: 22, bold: true, color: colour.brown }),
  );
