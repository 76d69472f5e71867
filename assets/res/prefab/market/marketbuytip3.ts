import { part } from '#engine/prefab';
import { marketbuytip3 } from '#shop/market/marketbuytip3';
import { objectPurchase } from '#ui/purchase/objectpurchase';

export default () => objectPurchase('marketbuytip3', part(marketbuytip3), 411813);
