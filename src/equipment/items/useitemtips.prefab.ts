import { nested, part } from '#engine/prefab';
import { useitemtips } from '#equipment/items/useitemtips';
import { goldButton, jadeButton, paperText, sheet } from '#ui/blocks';
import info from '#ui/goods/c_iteminfo.prefab';
import { popup } from '#ui/popups/popup';
import { counterBox } from '#ui/purchase/counterbox';

export default () =>
  popup(
    'useitemtips',
    part(useitemtips),
    { height: 520 },
    nested('info_item', info, { at: [0, 144] }),
    sheet(
      'img_desc',
      [510, 96],
      { at: [0, 28] },
      paperText('text_desc', '', { size: [466, 0], overflow: 'wrap', fontSize: 22 }),
    ),
    counterBox('count_use', { at: [0, -74] }),
    jadeButton('btn_getway', 113021, { at: [-118, -180] }),
    goldButton('btn_use', 105007, { at: [118, -180] }),
  );
