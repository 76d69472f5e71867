import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import cell from '#heroes/realm/usethoughtitemcell.prefab';
import { usethoughtitemtips } from '#heroes/realm/usethoughtitemtips';
import { emptyText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'usethoughtitemtips',
    part(usethoughtitemtips),
    { title: '渡劫道具' },
    scroll('lv_items', { as: pxlistview, cell, spacing: 8, at: [0, -14], size: [548, 270] }),
    emptyText('node_nothing', 410027),
  );
