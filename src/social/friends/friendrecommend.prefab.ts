import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { friendCell2 } from '#social/friends/friendcell2';
import { friendrecommend } from '#social/friends/friendrecommend';
import { jadeButton, paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'friendrecommend',
    part(friendrecommend),
    { size: 'large', height: 960, title: 111015 },
    scroll('lv_players', { as: pxlistview, cell: friendCell2, spacing: 8, at: [0, 48], size: [648, 760] }),
    paperText('text_cd', '', { at: [0, -404], fontSize: 26 }),
    jadeButton('btn_refresh', 111040, { at: [0, -404] }),
  );
