import { scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { rechargeCell } from '#shop/topup/cell_recharge';
import { layer_recharge } from '#shop/topup/layer_recharge';
import { pictures } from '#shop/topup/pictures';
import { GATE } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import { pxlistview } from '#ui/lists/pxlistview';

export default () =>
  node(
    'layer_recharge',
    { with: part(layer_recharge) },
    node(
      'node_stage',
      {},
      growing('pedestal_crystals', { at: GATE, light: 0x5cb8ff }, sprite('', pictures[6], { size: [290, 290] })),
    ),
    scroll('lv_content', {
      as: pxlistview,
      at: [0, -356],
      size: [648, 528],
      cell: rechargeCell,
      columns: 3,
      spacing: 14,
      before: 10,
    }),
  );
