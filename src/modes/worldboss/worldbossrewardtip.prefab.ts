import { nested, part } from '#engine/prefab';
import { placeRewards } from '#main/ranking/placerewards';
import { worldbossrewardtip } from '#modes/worldboss/worldbossrewardtip';
import { paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

export default () =>
  popup(
    'worldbossrewardtip',
    part(worldbossrewardtip),
    { size: 'large', height: 1060, title: 411621 },
    nested('tabs_types', tablist, { at: [0, 450] }),
    paperText('', 411619, { at: [0, 386], fontSize: 24 }),
    placeRewards('rewards_places', { at: [0, -66], height: 860 }),
  );
