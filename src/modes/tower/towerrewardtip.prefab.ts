import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { towerrewardtip } from '#modes/tower/towerrewardtip';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import { progressRow } from '#ui/rewards/progressrow';
import { GAP } from '#ui/rewards/rewardcell';

export default () =>
  popup(
    'towerrewardtip',
    part(towerrewardtip),
    { size: 'large', height: 960, title: '登塔奖励' },
    scroll('lv_rewards', { as: pxlistview, cell: progressRow, spacing: GAP, at: [0, -18], size: [660, 880] }),
  );
