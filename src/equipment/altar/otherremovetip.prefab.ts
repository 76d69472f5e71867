import { part, sprite } from '#engine/prefab';
import { otherremovetip } from '#equipment/altar/otherremovetip';
import { goldButton, paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';
import { counterBox } from '#ui/purchase/counterbox';

export default () =>
  popup(
    'otherremovetip',
    part(otherremovetip),
    { height: 470, title: 411515 },
    itemIcon('icon_item', { at: [-176, 112] }),
    paperText('text_name', '', { at: [-104, 136], anchor: [0, 0.5], size: [180, 36], bold: true }),
    paperText('text_counttitle', 411516, { at: [-104, 92], anchor: [0, 0.5], fontSize: 22 }),
    paperText('text_count', '', { at: [8, 92], anchor: [0, 0.5], size: [78, 30], fontSize: 22, bold: true }),
    sprite('', 'ui/arrow/right', { at: [112, 112], size: [44, 44] }),
    itemIcon('icon_get', { at: [196, 112] }),
    counterBox('count_remove', { at: [0, -18] }),
    goldButton('btn_confirm', 144013, { at: [0, -146] }),
  );
