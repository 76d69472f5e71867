import { achievetask } from '#activity/missions/achievetask';
import { scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { pxlistview } from '#ui/lists/pxlistview';
import { progressRow } from '#ui/rewards/progressrow';
import { GAP } from '#ui/rewards/rewardcell';

export default () =>
  node(
    'achievetask',
    { with: part(achievetask) },
    scroll('lv_cell', {
      as: pxlistview,
      cell: progressRow,
      spacing: GAP,
      before: 6,
      after: 10,
      at: [0, -48],
      size: [660, 1084],
    }),
  );
