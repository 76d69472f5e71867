import { scroll, toggle } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { matchCell } from '#social/coop/matchcell';
import { matchlist } from '#social/coop/matchlist';
import { paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'matchlist',
    part(matchlist),
    { size: 'large', height: 860, title: '邀请列表' },
    scroll('lv_players', {
      ...{ as: pxlistview, cell: matchCell, spacing: 8 },
      ...{ at: [0, 36], size: [648, 680] },
    }),
    toggle(
      'check_friends',
      { at: [0, -366], size: [560, 80] },
      sprite('', 'ui/check/off', { at: [-230, 0], size: [46, 46] }),
      sprite('mark', 'ui/check/on', { at: [-230, 0], size: [46, 46] }),
      paperText('', '不接受非好友的组队邀请', { at: [-196, 0], anchor: [0, 0.5], fontSize: 26 }),
    ),
  );
