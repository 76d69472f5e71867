import { grid } from '#engine/build';
import { part } from '#engine/prefab';
import { layer_market_way } from '#shop/market/layer_market_way';
import { marketPage } from '#shop/market/marketpage';

const halls = () => grid('node_info', { size: [632, 0], count: 2, spacingX: 8, spacingY: 8 });

export default () => marketPage('layer_market_way', part(layer_market_way), '寻访', halls());
