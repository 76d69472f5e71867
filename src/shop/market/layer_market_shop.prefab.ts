import { part } from '#engine/prefab';
import { layer_market_shop } from '#shop/market/layer_market_shop';
import { marketPage } from '#shop/market/marketpage';

export default () => marketPage('layer_market_shop', part(layer_market_shop), 411804);
