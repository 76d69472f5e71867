import { nested, node, part } from '#engine/prefab';
import { goldButton, jadeButton, paperText, sheet } from '#ui/blocks';
import info from '#ui/goods/c_iteminfo.prefab';
import { iconinfotip } from '#ui/goods/iconinfotip';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'iconinfotip',
    part(iconinfotip),
    { height: 408 },
    nested('info_item', info, { at: [0, 88] }),
    sheet('img_desc', [510, 72], { at: [0, -20] }),
    paperText('text_desc', '', { at: [0, -20], size: [466, 0], overflow: 'wrap', fontSize: 22 }),
    node(
      'node_buttons',
      { at: [0, -124], size: [440, 88] },
      jadeButton('btn_getway', 113021, { at: [-118, 0] }),
      goldButton('btn_use', 421010, { at: [118, 0] }),
    ),
  );
