/*
 * Builds the popup about one item: the shared item block, a description on a sheet, and two
 * buttons. The description is a sibling of the sheet, so the two have to be moved together.
 */
import info from '#assets/res/prefab/common/c_iteminfo';
import { nested, part } from '#engine/prefab';
import { goldButton, jadeButton, paperText, sheet } from '#ui/blocks';
import { iconinfotip } from '#ui/iconinfotip';
import { popup } from '#ui/popup';

/**
 * Wrapping at 466 leaves 22 free on each side of the sheet.
 */
export default () =>
  popup(
    'iconinfotip',
    part(iconinfotip),
    { height: 480 },
    nested('info_item', info, { at: [0, 122] }),
    sheet('img_desc', [510, 120], { at: [0, -10] }),
    paperText('text_desc', '', { at: [0, -10], size: [466, 0], overflow: 'wrap', fontSize: 22 }),
    jadeButton('btn_getway', 113021, { at: [-118, -142] }),
    goldButton('btn_use', 421010, { at: [118, -142] }),
  );
