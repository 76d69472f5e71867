import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { territoryBuildCell } from '#modes/territory/territorybuildcell';
import { territoryproducetip } from '#modes/territory/territoryproducetip';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import { GAP } from '#ui/rewards/rewardcell';

export default () =>
  popup(
    'territoryproducetip',
    part(territoryproducetip),
    { size: 'large', height: 1020, title: '生产' },
    scroll('lv_item', { as: pxlistview, cell: territoryBuildCell, spacing: GAP, at: [0, -16], size: [648, 910] }),
  );
