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
/** Highest count of unlimited goods in one purchase. */
const AT_ONCE = 9999;
/** How often limits begin anew: the `reset` of goods. */
const DAILY = 1;
export const WEEKLY = 2;

/** Price of the next one; empty if it isn't for sale. */
export function costsOf(offer: Countable): Cost[] {
  if (!('prices' in offer)) return offer.currencyType.map((itemId, i) => ({ itemId, need: offer.currencyValue[i] }));
  const need = steppedPrice(offer.prices, offer.alreadyTimes);
  return need === undefined ? [] : [{ itemId: DIAMOND, need }];
}

/** The reason why the player can't buy them, apart from the price. */
export function lackOf(offer: Countable): string | undefined {
  if (offer.needLevel > playerdata.instance.getLevel()) return text(104043, offer.needLevel);
  const { state, str } = 'condType' in offer ? shopmanager.instance.getCondState(offer) : { state: 1 };
  if (state === 2) return str;
  return leftOf(offer) && costsOf(offer).length ? undefined : text(118043);
}

/** Tells how many can still be bought; '' for goods without a limit, or if none are left. */
export function limitText(offer: Countable): string {
  const left = leftOf(offer);
  if (!left || left === Number.POSITIVE_INFINITY) return '';
  const period = 'reset' in offer ? offer.reset : offer.once ? 0 : DAILY;
  if (period === DAILY) return text(105076, left);
  return `${period === WEEKLY ? text(108032) : ''}${text(190032, left)}`;
}

/**
 * An order for all limited goods that are left, as far as the player's currencies allow. Without goods for diamonds:
 * the player chooses those himself.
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

/** Buys some of the goods. The button is locked until the answer, because the price may change. */
export function buy({ shopType, goodsID }: Offer, count: number, button: Button): void {
  if (askFrom(button, () => Server.Shop.buy(shopType, goodsID, count))) {
    audiomanager.instance.playEffect(AudioConfig.UI_Coins);
  }
}

/** The parameters of the popup that asks how many to buy. */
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

/** Called after a press of this button: asks how many to buy and buys them, or tells the player why he can't. */
export function buyOffer(offer: Countable, button: Button): void {
  const lack = lackOf(offer);
  if (lack) tips.refuse(lack);
  if (lack || !canPay(costsOf(offer))) return;
  audiomanager.instance.palyButtonEffect();
  if ('prices' in offer) tips.showTip('prefab/market/marketbuytip3', saleOf(offer, button));
  else tips.showTip('prefab/market/marketbuytip', saleOf(offer, button));
}
