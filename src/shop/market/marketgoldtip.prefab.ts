import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { marketGoldCell } from '#shop/market/cell_market_gold';
import { marketgoldtip } from '#shop/market/marketgoldtip';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'marketgoldtip',
    part(marketgoldtip),
    { size: 'large', height: 240, title: 411820 },
    scroll('sv_node', {
      as: pxlistview,
      at: [0, -14],
      size: [640, 120],
      cell: marketGoldCell,
      columns: 3,
      spacing: 8,
    }),
  );
