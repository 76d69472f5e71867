import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { onlinebattlerecordtip, recordCell } from '#modes/onlinebattle/onlinebattlerecordtip';
import { emptyText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'onlinebattlerecordtip',
    part(onlinebattlerecordtip),
    { height: 760, title: '战报' },
    scroll('lv_content', { as: pxlistview, cell: recordCell, spacing: 8, at: [0, -14], size: [572, 670] }),
    emptyText('text_empty', 204118),
  );
