import { nested, part } from '#engine/prefab';
import { userandomboxtip } from '#equipment/items/userandomboxtip';
import { goldButton, jadeButton, paperText } from '#ui/blocks';
import info from '#ui/goods/c_iteminfo.prefab';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';
import { counterBox } from '#ui/purchase/counterbox';

export default () =>
  popup(
    'userandomboxtip',
    part(userandomboxtip),
    { size: 'large', height: 620 },
    nested('info_item', info, { at: [-20, 194] }),
    paperText('text_tip', 105100, { at: [0, 112], fontSize: 24 }),
    goodsGrid('lv_goods', { at: [0, 14] }),
    counterBox('count_use', { at: [0, -114] }),
    jadeButton('btn_getway', 113021, { at: [-118, -228] }),
    goldButton('btn_ok', 105044, { at: [118, -228] }),
  );
