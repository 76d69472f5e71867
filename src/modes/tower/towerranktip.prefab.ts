import { part } from '#engine/prefab';
import { rankingList } from '#main/ranking/rankinglist';
import { towerranktip } from '#modes/tower/towerranktip';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'towerranktip',
    part(towerranktip),
    { size: 'large', height: 1120, title: '登塔榜' },
    rankingList('ranking_floors', { at: [0, -14], height: 1050 }),
  );
