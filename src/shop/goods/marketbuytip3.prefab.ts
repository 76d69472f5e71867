import { part } from '#engine/prefab';
import { shopPurchase } from '#shop/goods/marketbuytip';
import { marketbuytip3 } from '#shop/goods/marketbuytip3';
export default () => shopPurchase('marketbuytip3', part(marketbuytip3));
