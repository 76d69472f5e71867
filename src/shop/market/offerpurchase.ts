import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import { Server } from '#net/link/csdefmanager';
import { type CurrencyOffer, leftOf, shopmanager } from '#shop/goods/shopmanager';
import { canPay } from '#ui/growth/spend';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';

/** The most of unlimited goods that is sold at once. */
const AT_ONCE = 9999;

/** What one costs. */
export const costsOf = ({ currencyType, currencyValue }: CurrencyOffer): Cost[] =>
  currencyType.map((itemId, i) => ({ itemId, need: currencyValue[i] }));

/** Asks how many the player wants and buys them, or says why there are none to be had. */
export function buyOffer(offer: CurrencyOffer): void {
  const tips = tipsmanager.instance;
  const { state, str } = shopmanager.instance.getCondState(offer);
  const left = leftOf(offer);
  const costs = costsOf(offer);
  if (state === 2) tips.refuse(str);
  else if (!left) tips.refuse(text(118043));
  else if (canPay(costs)) {
    audiomanager.instance.palyButtonEffect();
    tips.showTip('prefab/market/marketbuytip', {
      goodsData: offer,
      itemId: offer.objID,
      itemNum: offer.objNum,
      costId: costs[0].itemId,
      costNum: costs[0].need,
      maxCount: Math.min(left, AT_ONCE),
      callFun({ sleNum }: { sleNum: number }) {
        if (!Server.Shop.buy(offer.shopType, offer.goodsID, sleNum)) tips.flyMsg(text(100073));
      },
    });
  }
}
