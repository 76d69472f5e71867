import { scroll } from '#engine/build';
import { nested, part } from '#engine/prefab';
import { changehead } from '#main/profile/changehead';
import { goldButton, paperText, sheet } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

export default () =>
  popup(
    'changehead',
    part(changehead),
    { height: 760, title: 420002 },
    nested('tabs_kinds', tablist, { at: [0, 284] }),
    sheet('', [560, 460], { at: [0, 14] }),
    scroll('lv_item', { as: pxlistview, at: [0, 14], size: [560, 440], before: 6, after: 6 }),
    paperText('text_tip', '', { at: [0, -290], fontSize: 26 }),
    goldButton('btn_use', 105060, { at: [0, -290] }),
  );
