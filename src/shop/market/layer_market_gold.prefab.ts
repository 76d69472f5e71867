import { part } from '#engine/prefab';
import { layer_market_gold } from '#shop/market/layer_market_gold';
import { marketPage } from '#shop/market/marketpage';

export default () => marketPage('layer_market_gold', part(layer_market_gold), 411802);
