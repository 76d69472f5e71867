import { part } from '#engine/prefab';
import { marketbuytip, shopPurchase } from '#shop/goods/marketbuytip';

export default () => shopPurchase('marketbuytip', part(marketbuytip));
