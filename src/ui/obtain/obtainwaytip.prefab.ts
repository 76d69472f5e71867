import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';
import cell from '#ui/obtain/obtaincell.prefab';
import { obtainwaytip } from '#ui/obtain/obtainwaytip';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'obtainwaytip',
    part(obtainwaytip),
    { height: 374, title: 113021 },
    itemIcon('icon_item', { at: [0, 75] }),
    paperText('text_null', 200208, { at: [0, -83] }),
    scroll('lv_cell', { at: [0, -83], size: [548, 118], as: pxlistview, cell, spacing: 10 }),
  );
