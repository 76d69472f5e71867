import { scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { petrebirth } from '#heroes/roster/petrebirth';
import { emptyText, paperText, paperTitle } from '#ui/blocks';
import icon from '#ui/icons/c_icon.prefab';
import { pricedButton } from '#ui/icons/pricetag';
import { goodsStrip } from '#ui/lists/goodslist';
import { pxlistview } from '#ui/lists/pxlistview';

export default () =>
  node(
    'petrebirth',
    { with: part(petrebirth) },
    paperText('text_tip', 203773, { at: [0, -112], size: [560, 30], fontSize: 22 }),
    scroll('lv_heroes', {
      ...{ as: pxlistview, cell: icon, columns: 5, spacing: 14, before: 8 },
      ...{ at: [0, -244], size: [640, 230] },
    }),
    emptyText('node_nobody', 203938, { at: [0, -258] }),
    paperTitle('text_getNum', 203772, { at: [0, -388] }),
    paperText('text_choose', 203777, { at: [0, -462], fontSize: 24 }),
    goodsStrip('lv_items', { at: [0, -466] }),
    node('node_comp', {}, pricedButton('btn_comp', 110042, 'gold', 'price_comp', { at: [0, -580] })),
  );
