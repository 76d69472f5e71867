/*
 * Builds a purchase popup from the shared shopPurchase layout, driven by the marketbuytip part.
 */
import { part } from '#engine/prefab';
import { marketbuytip, shopPurchase } from '#shop/market/marketbuytip';

export default () => shopPurchase('marketbuytip', part(marketbuytip));
