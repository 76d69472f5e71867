import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { trialroadstarrewardtip } from '#modes/trialroad/trialroadstarrewardtip';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import { progressRow } from '#ui/rewards/progressrow';
import { GAP } from '#ui/rewards/rewardcell';

export default () =>
  popup(
    'trialroadstarrewardtip',
    part(trialroadstarrewardtip),
    { size: 'large', height: 590, title: '星级奖励' },
    scroll('lv_item', { as: pxlistview, cell: progressRow, spacing: GAP, at: [0, -18], size: [660, 500] }),
  );
