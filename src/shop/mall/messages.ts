import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { handle } from '#net/link/csdefmanager';
import type { MallRecord, Messages } from '#net/link/protocol';
import { summonmanager } from '#shop/mall/summonmanager';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    MALL_GET_MALL_DATA: [MallRecord];
    MALL_BUY_OBJECT: [Messages['Mall']['onBuyObject']['data']];
    MALL_BUY_VIP_PACKAGE: [Messages['Mall']['onBuyVipPackage']['data']];
  }
}

const bus = eventmanager.getInstance();
const mall = summonmanager.instance;

function showPurchase(drops: readonly Drop[]): void {
  tipsmanager.instance.flyMsg(text(112040));
  tipsmanager.instance.showGetRewardTip(drops);
}

handle({
  Mall: {
    onGetMallData({ data }) {
      mall.setShopItemData(data);
      bus.emit(NET_EVT.MALL_GET_MALL_DATA, data);
    },
    onBuyObject({ data }) {
      mall.setMallDB(data.mallDB);
      if (data.dropDataArr) showPurchase(data.dropDataArr);
      bus.emit(NET_EVT.MALL_BUY_OBJECT, data);
    },
    onBuyVipPackage({ data }) {
      showPurchase([{ objectID: data.itemID, objectCount: 1 }]);
      bus.emit(NET_EVT.MALL_BUY_VIP_PACKAGE, data);
    },
  },
});
