import { scroll } from '#engine/build';
import { nested, part } from '#engine/prefab';
import { goldButton, jadeButton, paperText } from '#ui/blocks';
import cell from '#ui/choices/choosecell.prefab';
import { onekeychoosetip } from '#ui/choices/onekeychoosetip';
import info from '#ui/goods/c_iteminfo.prefab';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'onekeychoosetip',
    part(onekeychoosetip),
    { size: 'large', height: 578 },
    nested('info_item', info, { at: [-20, 173] }),
    paperText('text_tip', 105045, { at: [0, 90] }),
    scroll('lv_rewards', { at: [0, -41], size: [600, 212], as: pxlistview, cell, columns: 3, spacing: 8 }),
    jadeButton('btn_getway', 113021, { at: [-118, -209] }),
    goldButton('btn_ok', 105044, { at: [118, -209] }),
  );
