import { shopmanager } from '#shop/goods/shopmanager';
import { obtainmanager } from '#ui/obtain/obtainmanager';

obtainmanager.instance.isShopOpen = (shopType) => shopmanager.instance.isShopOpen(shopType);
