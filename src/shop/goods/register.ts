import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { shopsRenewed } from '#data/tools/calendar';
import { wallTime } from '#engine/time/scheduler';
import { shopmanager } from '#shop/goods/shopmanager';
import { obtainmanager } from '#ui/obtain/obtainmanager';

const shops = shopmanager.instance;

obtainmanager.instance.isShopOpen = (shopType) => shops.isShopOpen(shopType);
eventmanager.getInstance().on(UI_EVT.LOAD_ENTER_GAME, shops.queryAgain, shops);

let renewed = 0;
// When counts begin anew, requests the shops again: a second late, as the servers' clock may be a little behind.
wallTime.every(1, () => {
  const last = shopsRenewed(ask.serverTime() - 1);
  if (last !== renewed) shops.queryAgain();
  renewed = last;
});
