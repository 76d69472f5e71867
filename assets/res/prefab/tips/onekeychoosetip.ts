/*
 * Builds the larger choosing popup: the shared item block, a hint, a grid of cells and two
 * buttons. The grid gets the cell builder itself and sets three cells to a line.
 */
import info from '#assets/res/prefab/common/c_iteminfo';
import cell from '#assets/res/prefab/tips/choosecell';
import { scroll } from '#engine/build';
import { nested, part } from '#engine/prefab';
import { goldButton, jadeButton, paperText } from '#ui/blocks';
import { onekeychoosetip } from '#ui/onekeychoosetip';
import { popup } from '#ui/popup';
import { pxlistview } from '#ui/pxlistview';

/**
 * The list covers y 188 down to -240, between the hint at 212 and the buttons at -316, so a taller
 * list needs a taller popup.
 */
export default () =>
  popup(
    'onekeychoosetip',
    part(onekeychoosetip),
    { size: 'large', height: 830 },
    nested('info_item', info, { at: [-20, 300] }),
    paperText('text_tip', 105045, { at: [0, 212], fontSize: 22 }),
    scroll('lv_rewards', { at: [0, -26], size: [600, 428], as: pxlistview, cell, columns: 3, spacing: 8 }),
    jadeButton('btn_getway', 113021, { at: [-118, -316] }),
    goldButton('btn_ok', 105044, { at: [118, -316] }),
  );
