import { column, grid } from '#engine/build';
import { part } from '#engine/prefab';
import { layer_market_draw } from '#shop/chests/layer_market_draw';
import { marketPage } from '#shop/market/marketpage';

export default () =>
  marketPage(
    'layer_market_draw',
    part(layer_market_draw),
    411801,
    column(
      'node_info',
      { spacingY: 8 },
      grid('node_info_1', { size: [632, 0], count: 2, spacingX: 8, spacingY: 8 }),
      column('node_info_2', { spacingY: 8 }),
    ),
  );
