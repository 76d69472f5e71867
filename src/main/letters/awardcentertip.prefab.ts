import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { awardcentertip } from '#main/letters/awardcentertip';
import { emptyText, goldButton, jadeButton } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'awardcentertip',
    part(awardcentertip),
    { size: 'large', height: 960, title: 420007 },
    scroll('lv_cell', { as: pxlistview, isNeedNestedList: true, at: [0, 42], size: [616, 760] }),
    emptyText('node_nothing', 204095, { at: [0, 42] }),
    jadeButton('btn_delete', 204353, { at: [-140, -404], width: 230 }),
    goldButton('btn_get', 204352, { at: [140, -404], width: 230 }),
  );
