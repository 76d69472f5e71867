import { monthfundtip } from '#activity/funds/monthfundtip';
import { part } from '#engine/prefab';
import { colour, largeGoldButton, paperText } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

const PALE = 0x8a7350;

export default () =>
  popup(
    'monthfundtip',
    part(monthfundtip),
    { size: 'large', height: 560, title: '月度基金' },
    paperText('', 204259, { at: [0, 176], fontSize: 26 }),
    paperText('text_day', '', { at: [0, 122], fontSize: 30, bold: true, color: colour.green }),
    goodsGrid('lv_reward', { at: [0, 10] }),
    paperText('text_original', '', { at: [0, -92], fontSize: 24, color: PALE }),
    largeGoldButton('btn_active', '', { at: [0, -170], width: 360 }),
    largeGoldButton('btn_reward', 144016, { at: [0, -170], width: 340 }),
    paperText('text_taken', '', { at: [0, -170], fontSize: 32, bold: true, color: PALE }),
  );
