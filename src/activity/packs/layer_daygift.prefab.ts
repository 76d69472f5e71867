import { layer_daygift } from '#activity/packs/layer_daygift';
import { scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { GATE } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { pxlistview } from '#ui/lists/pxlistview';
import { packRow } from '#ui/rewards/packrow';
import { GAP, WIDTH } from '#ui/rewards/rewardcell';

export default () =>
  node(
    'layer_daygift',
    { with: part(layer_daygift) },
    node(
      'node_stage',
      {},
      growing('pedestal_gift', { at: GATE, light: 0xffc06a }, sprite('', 'figure/present@gold', { size: [230, 230] })),
    ),
    scroll('lv_packs', {
      as: pxlistview,
      at: [0, -356],
      size: [WIDTH, 528],
      cell: packRow,
      spacing: GAP,
      before: 10,
      after: 20,
    }),
  );
