import { part } from '#engine/prefab';
import { rankingList } from '#main/ranking/rankinglist';
import { goldbossranktips } from '#modes/goldboss/goldbossranktips';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'goldbossranktips',
    part(goldbossranktips),
    { size: 'large', height: 1100, title: 422006 },
    rankingList('ranking_waves', { at: [0, -20], height: 1020, room: 'power' }),
  );
