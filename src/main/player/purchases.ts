import { sdkmanager } from '#channel/sdkmanager';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { device } from '#engine/platform/device';
import { logindata } from '#net/account/logindata';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

export interface Order {
  topupID: number;
  actID?: number;
  packageID?: number;
}

const CONFIRM = 2;

/** Questions that the player hasn't switched off in this run. */
const asks = { spend: true, shop: true };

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
  const db = clientdb.instance;
  const tips = tipsmanager.instance;
  const pack = db.getData('topupgiftpack')?.[topupID];
  if (!pack) {
    tips.flyMsg(`错误的topupId =========== ${topupID}`);
    return;
  }
  const buy = () => Server.Topup.usePaidCurrencyToBuy(topupID, actID ?? 0, packageID ?? 0);
  const held = db.getDataByID(commondefine.ITEM_DIAMOND_BUY)?.getCount() ?? 0;
  if (!(pack.cost > 0)) buy();
  else if (held < pack.cost) confirm('shop', text(204372, pack.cost), () => tips.showBuyDiamondTip());
  else confirm('spend', text(400532, held, pack.cost), buy);
}

const offer = (topupID: number) => clientdb.instance.rows('topup').find((row) => row.ID === Number(topupID));

/** Asks the server for an order, which the channel then takes payment for. */
export function queryOrderID({ topupID }: Order): void {
  const isPriced = (offer(topupID)?.cost ?? 0) > 0;
  if (isPriced && (!logindata.instance.isOpenPay || commondefine.IS_IOS_CHECK)) {
    tipsmanager.instance.flyMsg(text(190005));
  } else Server.Topup.queryOrderID(topupID, device.ios ? 'ios' : 'android');
}

export function onQueryOrderID(order: Order): void {
  const row = offer(order.topupID);
  sdkmanager.instance.sdkPay({ ...order, ...row }, row);
}
