import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { handle } from '#net/link/csdefmanager';
import type { ShopRecord } from '#net/link/protocol';
import { shopmanager } from '#shop/goods/shopmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    SHOP_QUERY: [ShopRecord];
    SHOP_BUY: [ShopRecord];
    SHOP_BUYALL: [ShopRecord];
    SHOP_REFRESH: [ShopRecord];
  }
}

const bus = eventmanager.getInstance();
const shops = shopmanager.instance;

function showPurchase(event: 'SHOP_BUY' | 'SHOP_BUYALL', data: ShopRecord): void {
  shops.updateShopData(data.shopType, data);
  if (data.dropData) {
    tipsmanager.instance.flyMsg(text(112040));
    tipsmanager.instance.showGetRewardTip(data.dropData);
  }
  bus.emit(event, data);
  bus.emit(NET_EVT.PLAYER_BUY_ITEM);
}

handle({
  Shop: {
    onQuery({ data }) {
      shops.setShopData(data.shopType, data);
      bus.emit(NET_EVT.SHOP_QUERY, data);
    },
    onBuy: ({ data }) => showPurchase(NET_EVT.SHOP_BUY, data),
    onBuyAll: ({ data }) => showPurchase(NET_EVT.SHOP_BUYALL, data),
    onRefresh({ data }) {
      shops.updateShopData(data.shopType, data);
      bus.emit(NET_EVT.SHOP_REFRESH, data);
    },
  },
});
