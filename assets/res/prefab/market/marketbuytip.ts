import { part } from '#engine/prefab';
import { marketbuytip } from '#shop/market/marketbuytip';
import { objectPurchase } from '#ui/purchase/objectpurchase';

export default () => objectPurchase('marketbuytip', part(marketbuytip), 411813);
