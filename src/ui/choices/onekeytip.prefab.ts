import { part } from '#engine/prefab';
import { goldButton, jadeButton, paperText } from '#ui/blocks';
import { onekeytip } from '#ui/choices/onekeytip';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';
import { counterBox } from '#ui/purchase/counterbox';

export default () =>
  popup(
    'onekeytip',
    part(onekeytip),
    { height: 420, title: 421010 },
    itemIcon('icon_item', { at: [-170, 98] }),
    paperText('text_name', '', { at: [-96, 122], anchor: [0, 0.5], size: [300, 36], bold: true }),
    paperText('text_have', 421001, { at: [-96, 78], anchor: [0, 0.5], fontSize: 22 }),
    paperText('text_count', '', { at: [14, 78], anchor: [0, 0.5], size: [160, 30], fontSize: 22 }),
    counterBox('count_use', { at: [0, -14] }),
    jadeButton('btn_cancel', 144012, { at: [-118, -130] }),
    goldButton('btn_buy', 144013, { at: [118, -130] }),
  );
