import { sdkmanager } from '#channel/sdkmanager';
import { commondefine } from '#data/commondefine';
import { PAID_DIAMOND } from '#data/goods';
import { onRoleEnd } from '#data/records/roleend';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { device } from '#engine/platform/device';
import { payments } from '#main/player/payments';
import { logindata } from '#net/account/logindata';
import { Server } from '#net/link/csdefmanager';
import type { TopupOrder } from '#net/link/protocol';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

export interface Order {
  topupID: number;
  actID?: number;
  packageID?: number;
}

const CONFIRM = 2;

/** Questions that the player hasn't switched off since he logged in. */
const asks = { spend: true, shop: true };
onRoleEnd(() => {
  asks.spend = asks.shop = true;
});

function confirm(question: keyof typeof asks, text: string, go: () => void): void {
  if (!asks[question]) {
    go();
    return;
  }
  const answer = (button: number) => {
    if (button === CONFIRM) go();
  };
  tipsmanager.instance.showConfirm2(answer, text, (never: boolean) => {
    asks[question] = !never;
  });
}

/** Buys a gift pack with bought diamonds; a player with too few is led to the diamond shop. */
export function usePaidCurrencyToBuy({ topupID, actID, packageID }: Order): void {
  const tips = tipsmanager.instance;
  const pack = clientdb.instance.getData('topupgiftpack')?.[topupID];
  if (!pack) {
    tips.flyMsg(`错误的topupId =========== ${topupID}`);
    return;
  }
  const buy = () =>
    requests.use(PAID_DIAMOND) && Server.Topup.usePaidCurrencyToBuy(topupID, actID ?? 0, packageID ?? 0);
  const held = countOf(PAID_DIAMOND);
  if (!(pack.cost > 0)) buy();
  else if (held < pack.cost) confirm('shop', text(204372, pack.cost), () => tips.showBuyDiamondTip());
  else confirm('spend', text(400532, held, pack.cost), buy);
}

const tierOf = (topupID: number) => clientdb.instance.find('topup', { ID: Number(topupID) });

/** Asks the server for an order, for which the channel then takes the money. Returns whether the request was sent. */
export function queryOrderID({ topupID }: Order): boolean {
  const tips = tipsmanager.instance;
  const tier = tierOf(topupID);
  if (!tier) tips.refuse(text(203003));
  else if (tier.cost > 0 && (!logindata.instance.isOpenPay || commondefine.IS_IOS_CHECK)) tips.refuse(text(190005));
  else return Server.Topup.queryOrderID(topupID, device.ios ? 'ios' : 'android');
  return false;
}

export function onQueryOrderID(order: TopupOrder): void {
  const tier = tierOf(order.topupID);
  if (tier) payOrder({ ...order, ...tier }, tier);
  else console.warn(`order ${order.orderID}: no tier ${order.topupID}`);
}

/** Orders received so far: if one comes again, it must not be paid again. */
const known = new Set<string>();

/** Starts the payment, unless one for the same goods is running: a late answer may bring a second order. */
export function payOrder(order: TopupOrder, tier?: Row<'topup'>): void {
  if (known.has(order.orderID)) return;
  known.add(order.orderID);
  if (payments.begin(order)) sdkmanager.instance.sdkPay(order, tier);
}
