import { part } from '#engine/prefab';
import { layer_market_recharge } from '#shop/market/layer_market_recharge';
import { marketPage } from '#shop/market/marketpage';

export default () => marketPage('layer_market_recharge', part(layer_market_recharge), 411803);
