import { part } from '#engine/prefab';
import { callrewardtips } from '#shop/summon/callrewardtips';
import { goldButton, paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'callrewardtips',
    part(callrewardtips),
    { height: 480, title: '积分宝箱' },
    itemIcon('icon_reward', { at: [0, 90] }),
    paperText('text_msg', '', { at: [0, 6], size: [500, 36], fontSize: 26 }),
    paperText('text_num', '', { at: [0, -38], fontSize: 26, bold: true }),
    goldButton('btn_get', 134004, { at: [0, -122] }),
    paperText('text_needVip', '', { at: [0, -190], size: [500, 30], fontSize: 22 }),
  );
