import { nested, part } from '#engine/prefab';
import { poprankview } from '#main/ranking/poprankview';
import { rankingList } from '#main/ranking/rankinglist';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

export default () =>
  popup(
    'poprankview',
    part(poprankview),
    { size: 'large', height: 1160, title: 116002 },
    nested('tabs_types', tablist, { at: [0, 500] }),
    rankingList('ranking_players', { at: [0, -46], height: 1032, room: 'action' }),
  );
