import { part } from '#engine/prefab';
import { buyitemtips } from '#ui/obtain/buyitemtips';
import { objectPurchase } from '#ui/purchase/objectpurchase';

export default () => objectPurchase('buyitemtips', part(buyitemtips), 421000);
