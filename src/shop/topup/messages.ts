import { NET_EVT, TOPUP_MSG, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { requests } from '#data/requests';
import { device } from '#engine/platform/device';
import { playerdata } from '#main/player/playerdata';
import { payOrder } from '#main/player/purchases';
import { handle } from '#net/link/csdefmanager';
import type { TopupCredit, TopupOrder } from '#net/link/protocol';
import { tells } from '#ui/popups/passon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { showAtRest } from '#ui/views/showatrest';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    TOPUP_QUERY_ORDER_ID: [TopupOrder];
    /** Something was paid for: with money, or with paid diamonds. */
    TOPUP_QUERY_TOPUP: [TopupCredit];
    topup: [TopupCredit];
    activity_topup: [TopupCredit];
  }
}

const bus = eventmanager.getInstance();
/** Orders that have been delivered: servers may tell of one again. */
const delivered = new Set<string>();

function take(credit: TopupCredit): void {
  const { orderID, dropData } = credit;
  if (orderID && delivered.has(orderID)) return;
  if (orderID) delivered.add(orderID);
  if (dropData?.length) showAtRest(() => tipsmanager.instance.showGetRewardTip(dropData));
  if (dropData) bus.emit(TOPUP_MSG.ACTIVITY_TOPUP, credit);
  bus.emit(NET_EVT.TOPUP_QUERY_TOPUP, credit);
  bus.emit(TOPUP_MSG.TOPUP, credit);
}

/** In the mini-game a charge or the paid goods can answer the request for an order, too. */
const answerOrder = () => requests.answered('Topup.onQueryOrderID');

handle({
  Topup: {
    onQueryOrderID({ data }) {
      bus.emit(NET_EVT.TOPUP_QUERY_ORDER_ID, data);
      playerdata.instance.onQueryOrderID(data);
    },
    onQueryTopup({ data }) {
      if (device.miniGame) answerOrder();
      take(data);
    },
    onUseVouchersToBuy: ({ data }) => take(data),
    onUsePaidCurrencyToBuy({ data }) {
      take(data);
      bus.emit(UI_EVT.REWARD_TIP_CLOSE);
    },
    onWxPullCharge({ data }) {
      answerOrder();
      if (device.android) payOrder(data);
    },
    onItemBuy: tells(NET_EVT.TOPUP_ITEM_BUY),
  },
});
