import { column } from '#engine/build';
import { node, part } from '#engine/prefab';
import { layer_market_activity } from '#shop/market/layer_market_activity';

export default () =>
  node(
    'layer_market_activity',
    { size: [720, 0], anchor: [0.5, 1], with: part(layer_market_activity) },
    column('node_info', { anchor: [0.5, 1], spacingY: 8 }),
  );
