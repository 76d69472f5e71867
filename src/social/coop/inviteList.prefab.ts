import { row, scroll } from '#engine/build';
import { nested, part } from '#engine/prefab';
import { invitelist } from '#social/coop/invitelist';
import { emptyText, goldButton, jadeButton } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { playerRow } from '#ui/people/playerrow';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

export default () =>
  popup(
    'inviteList',
    part(invitelist),
    { size: 'large', height: 1060, title: '邀请好友' },
    nested('tabs_lists', tablist, { at: [0, 450] }),
    scroll('lv_players', {
      ...{ as: pxlistview, cell: () => playerRow('player', { room: 'action' }), spacing: 8 },
      ...{ at: [0, 6], size: [648, 800] },
    }),
    emptyText('text_nobody', '', { active: false }),
    row(
      '',
      { at: [0, -456], size: [0, 88], spacingX: 16 },
      jadeButton('btn_refresh', 111040, { width: 220 }),
      goldButton('btn_all', '一键邀请', { width: 260 }),
    ),
  );
