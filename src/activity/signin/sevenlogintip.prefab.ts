import { dayButton } from '#activity/sevenday/sevendaybtn';
import { sevenlogintip } from '#activity/signin/sevenlogintip';
import { node, part } from '#engine/prefab';
import { goldButton, paperText, paperTitle } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'sevenlogintip',
    part(sevenlogintip),
    { size: 'large', height: 560, title: '七日登录' },
    node('node_day', { at: [0, 152], scale: 0.92 }, ...[1, 2, 3, 4, 5, 6, 7].map(dayButton)),
    paperTitle('text_desc', '', { at: [0, 46] }),
    goodsGrid('lv_reward', { at: [0, -62] }),
    goldButton('btn_reward', 200206, { at: [0, -204], width: 260 }),
    paperText('text_state', '', { at: [0, -204], fontSize: 30, bold: true, color: 0x8d7c62 }),
  );
