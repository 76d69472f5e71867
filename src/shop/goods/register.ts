import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { shopmanager } from '#shop/goods/shopmanager';
import { obtainmanager } from '#ui/obtain/obtainmanager';

const shops = shopmanager.instance;

obtainmanager.instance.isShopOpen = (shopType) => shops.isShopOpen(shopType);
eventmanager.getInstance().on(UI_EVT.LOAD_ENTER_GAME, shops.queryAgain, shops);
