import { part } from '#engine/prefab';
import { usecditemtips } from '#heroes/realm/usecditemtips';
import { goldButton, paperText, smallJadeButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';
import { counterBox } from '#ui/purchase/counterbox';

export default () =>
  popup(
    'usecditemtips',
    part(usecditemtips),
    { height: 420, title: '缩短冷却' },
    itemIcon('icon_item', { at: [-210, 96] }),
    paperText('text_name', '', { at: [-142, 98], anchor: [0, 0.5], size: [200, 36], bold: true }),
    smallJadeButton('btn_getway', 113021, { at: [190, 94] }),
    counterBox('count_use', { at: [0, -14] }),
    paperText('text_desc', '', { at: [0, -72], size: [500, 32], fontSize: 24 }),
    goldButton('btn_use', 105007, { at: [0, -136] }),
  );
