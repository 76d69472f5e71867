import { DIAMOND } from '#data/goods';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import { steppedPrice } from '#data/tools/steppedprice';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { Sale } from '#shop/goods/marketbuytip';
import { type CurrencyOffer, type DiamondOffer, leftOf, type Offer, shopmanager } from '#shop/goods/shopmanager';
import { canPay } from '#ui/growth/spend';
import { countOf } from '#ui/icons/recordof';
import { askFrom } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

/** Goods of which the player chooses how many. */
type Countable = CurrencyOffer | DiamondOffer;

const tips = tipsmanager.instance;
/** The most of unlimited goods that is sold at once. */
const AT_ONCE = 9999;
/** How often limits begin anew: the `reset` of goods. */
const DAILY = 1;
export const WEEKLY = 2;

/** What the next one costs; nothing: it isn't for sale. */
export function costsOf(offer: Countable): Cost[] {
  if (!('prices' in offer)) return offer.currencyType.map((itemId, i) => ({ itemId, need: offer.currencyValue[i] }));
  const need = steppedPrice(offer.prices, offer.alreadyTimes);
  return need === undefined ? [] : [{ itemId: DIAMOND, need }];
}

/** What keeps the player from them, whatever he has. */
export function lackOf(offer: Countable): string | undefined {
  if (offer.needLevel > playerdata.instance.getLevel()) return text(104043, offer.needLevel);
  const { state, str } = 'condType' in offer ? shopmanager.instance.getCondState(offer) : { state: 1 };
  if (state === 2) return str;
  return leftOf(offer) && costsOf(offer).length ? undefined : text(118043);
}

/** How many can still be bought; nothing for goods without a limit, or none left. */
export function limitText(offer: Countable): string {
  const left = leftOf(offer);
  if (!left || left === Number.POSITIVE_INFINITY) return '';
  const period = 'reset' in offer ? offer.reset : offer.once ? 0 : DAILY;
  if (period === DAILY) return text(105076, left);
  return `${period === WEEKLY ? text(108032) : ''}${text(190032, left)}`;
}

/**
 * Of limited goods all that are left, in their order, as far as the player's coins go. What costs diamonds he chooses
 * himself.
 */
export function wholeOrder(offers: readonly CurrencyOffer[]): (CurrencyOffer & { ID: number; needNum: number })[] {
  const spent = new Map<number, number>();
  return offers.flatMap((offer) => {
    const costs = costsOf(offer);
    const left = leftOf(offer);
    const isForCoins = costs.every(({ itemId }) => itemId !== DIAMOND);
    if (lackOf(offer) || left === Number.POSITIVE_INFINITY || !isForCoins) return [];
    const paid = (id: number) => spent.get(id) ?? 0;
    const needNum = Math.min(
      left,
      ...costs.map(({ itemId, need }) => Math.floor((countOf(itemId) - paid(itemId)) / need)),
    );
    if (needNum < 1) return [];
    for (const { itemId, need } of costs) spent.set(itemId, paid(itemId) + need * needNum);
    return { ...offer, ID: offer.goodsID, needNum };
  });
}

/** Buys so many. The button waits for the answer, which may change their price. */
export function buy({ shopType, goodsID }: Offer, count: number, button: Button): void {
  if (askFrom(button, () => Server.Shop.buy(shopType, goodsID, count))) {
    audiomanager.instance.playEffect(AudioConfig.UI_Coins);
  }
}

/** What the popup is opened with that asks how many. */
function saleOf<Kind extends Countable>(offer: Kind, button: Button): Sale<Kind> {
  const [{ itemId: costId, need: costNum }, alsoCosts] = costsOf(offer);
  const { shopType, goodsID } = offer;
  return {
    ...goodsOf(offer),
    goodsData: offer,
    costId,
    costNum,
    alsoCosts,
    limit: limitText(offer),
    maxCount: Math.min(leftOf(offer), AT_ONCE),
    later() {
      const offers = shopmanager.instance.getShopGoodLsit<Kind>(shopType)?.goodsList.flat();
      const now = offers?.find((one) => one.goodsID === goodsID);
      return now && !lackOf(now) ? saleOf(now, button) : undefined;
    },
    callFun: ({ sleNum }) => buy(offer, sleNum, button),
  };
}

const goodsOf = (offer: Countable) =>
  'prices' in offer ? { itemId: offer.itemId, itemNum: offer.itemNum } : { itemId: offer.objID, itemNum: offer.objNum };

/** After a press of this button: asks how many the player wants and buys them, or says why there are none to be had. */
export function buyOffer(offer: Countable, button: Button): void {
  const lack = lackOf(offer);
  if (lack) tips.refuse(lack);
  if (lack || !canPay(costsOf(offer))) return;
  audiomanager.instance.palyButtonEffect();
  if ('prices' in offer) tips.showTip('prefab/market/marketbuytip3', saleOf(offer, button));
  else tips.showTip('prefab/market/marketbuytip', saleOf(offer, button));
}
