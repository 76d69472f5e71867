/*
 * Builds the shared shopPurchase popup under its own name, driven by marketbuytip3.
 */
import { part } from '#engine/prefab';
import { shopPurchase } from '#shop/market/marketbuytip';
import { marketbuytip3 } from '#shop/market/marketbuytip3';
export default () => shopPurchase('marketbuytip3', part(marketbuytip3));
