import { commondefine } from '#data/commondefine';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import { steppedPrice } from '#data/tools/steppedprice';
import { Server } from '#net/link/csdefmanager';
import { type CurrencyOffer, type DiamondOffer, leftOf, shopmanager } from '#shop/goods/shopmanager';
import { limitText } from '#shop/market/limittext';
import { canPay } from '#ui/growth/spend';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';

const tips = tipsmanager.instance;
/** The most of unlimited goods that is sold at once. */
const AT_ONCE = 9999;

/** What one costs. */
export const costsOf = ({ currencyType, currencyValue }: CurrencyOffer): Cost[] =>
  currencyType.map((itemId, i) => ({ itemId, need: currencyValue[i] }));

/** Asks how many the player wants and buys them, or says why there are none to be had. */
export function buyOffer(offer: CurrencyOffer): void {
  const { state, str } = shopmanager.instance.getCondState(offer);
  const costs = costsOf(offer);
  const [{ itemId: costId, need: costNum }, alsoCosts] = costs;
  if (state === 2) tips.refuse(str);
  else if (isThere(offer) && canPay(costs)) {
    const goods = { itemId: offer.objID, itemNum: offer.objNum, costId, costNum, alsoCosts };
    tips.showTip('prefab/market/marketbuytip', { ...goods, ...orderOf(offer) });
  }
}

/** The same for goods whose price rises. */
export function buyDiamondOffer(offer: DiamondOffer): void {
  const { itemId, itemNum, prices, alreadyTimes } = offer;
  const costId = commondefine.ITEM_DIAMOND;
  if (isThere(offer) && canPay([{ itemId: costId, need: steppedPrice(prices, alreadyTimes)! }])) {
    tips.showTip('prefab/market/marketbuytip3', { itemId, itemNum, costId, ...orderOf(offer) });
  }
}

/** Goods without a price aren't for sale. */
function isThere(offer: CurrencyOffer | DiamondOffer): boolean {
  const isPriced = !('prices' in offer) || steppedPrice(offer.prices, offer.alreadyTimes) !== undefined;
  if (leftOf(offer) && isPriced) return true;
  tips.refuse(text(118043));
  return false;
}

/** What both popups are told. */
function orderOf<Offer extends CurrencyOffer | DiamondOffer>(offer: Offer) {
  audiomanager.instance.palyButtonEffect();
  return {
    goodsData: offer,
    limit: limitText(offer),
    maxCount: Math.min(leftOf(offer), AT_ONCE),
    callFun({ sleNum }: { sleNum: number }) {
      if (!Server.Shop.buy(offer.shopType, offer.goodsID, sleNum)) tips.flyMsg(text(100073));
    },
  };
}
