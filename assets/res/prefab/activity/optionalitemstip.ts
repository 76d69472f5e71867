import { grid, scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { goldButton, paperText } from '#ui/blocks';
import { itemIcon } from '#ui/itemicon';
import { optionalitemstip } from '#ui/optionalitemstip';
import { popup } from '#ui/popup';

export default () =>
  popup(
    'optionalitemstip',
    part(optionalitemstip),
    { height: 700, title: 110053 },
    itemIcon('icon_selected', { at: [0, 222] }),
    paperText('text_desc', 400042, { at: [0, 140], fontSize: 22 }),
    scroll(
      'sv_items',
      { at: [0, -54], size: [540, 330] },
      grid('node_content', {
        size: [540, 0],
        count: 4,
        spacingX: 32,
        spacingY: 52,
        top: 10,
        bottom: 46,
        alignX: 'center',
      }),
    ),
    goldButton('btn_ok', 105044, { at: [0, -264] }),
  );
