import { commondefine, kindOf } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import { steppedPrice } from '#data/tools/steppedprice';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import {
  type CurrencyOffer,
  type DiamondOffer,
  type DrawnOffer,
  leftOf,
  type Offer,
  type PackOffer,
  SHOP_KIND,
  shopmanager,
} from '#shop/goods/shopmanager';
import { limitText } from '#shop/market/limittext';
import { buyDiamondOffer, buyOffer, costsOf } from '#shop/market/offerpurchase';
import type { Goods } from '#ui/goods/goods';
import { canPay } from '#ui/growth/spend';
import { recordOf } from '#ui/icons/recordof';
import { lockButton } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Goods as the shop screen shows them, whatever kind of shop sells them. */
export interface Deal {
  goods: Goods;
  name: string;
  /** How many can be bought. */
  limit?: string;
  /** What keeps the player from buying. */
  lack?: string;
  costs: readonly Cost[];
  /** The price before it fell. */
  original?: number;
  /** Lies across the icon. */
  badge?: string;
  isBought?: boolean;
  /** After a press of this button. */
  buy(button: Button): void;
}

const { ITEM_DIAMOND, T_TREASURE } = commondefine;
const player = playerdata.instance;
const nameOf = (id: number) => recordOf(id)?.getBase()?.name ?? '';

/** What is sold out, or opens with a higher level. */
function lackOf(offer: CurrencyOffer | DiamondOffer): string | undefined {
  if (offer.needLevel > player.getLevel()) return text(104043, offer.needLevel);
  return leftOf(offer) ? undefined : text(118043);
}

/** Without asking how many. */
function buyOne({ shopType, goodsID }: Offer, costs: readonly Cost[], button: Button): void {
  if (!canPay(costs)) return;
  if (Server.Shop.buy(shopType, goodsID, 1)) lockButton(button, [NET_EVT.SHOP_BUY]);
  else tipsmanager.instance.flyMsg(text(100073));
}

function stepped(offer: DiamondOffer): Deal {
  const { itemId, itemNum, title, discount, prices, alreadyTimes } = offer;
  const price = steppedPrice(prices, alreadyTimes);
  return {
    goods: { id: itemId, count: itemNum },
    name: title,
    limit: limitText(offer),
    lack: lackOf(offer) ?? (price === undefined ? text(118043) : undefined),
    costs: price === undefined ? [] : [{ itemId: ITEM_DIAMOND, need: price }],
    badge: discount > 0 && discount < 100 ? text(126020, discount / 10) : undefined,
    buy: () => buyDiamondOffer(offer),
  };
}

function drawn(offer: DrawnOffer): Deal {
  const { objID, objNum, curType, curValue, buy } = offer;
  const costs = [{ itemId: curType, need: curValue }];
  const record = recordOf(objID) as { isActive?(): boolean } | null;
  return {
    goods: { id: objID, count: objNum },
    name: nameOf(objID),
    costs,
    isBought: !!buy,
    badge: kindOf(objID) === T_TREASURE && !record?.isActive?.() ? text(204317) : undefined,
    buy: (button) => buyOne(offer, costs, button),
  };
}

function forCurrency(offer: CurrencyOffer): Deal {
  const { state, str } = shopmanager.instance.getCondState(offer);
  return {
    goods: { id: offer.objID, count: offer.objNum },
    name: nameOf(offer.objID),
    limit: limitText(offer),
    lack: lackOf(offer) ?? (state === 2 ? str : undefined),
    costs: costsOf(offer),
    buy: () => buyOffer(offer),
  };
}

function pack(offer: PackOffer): Deal {
  const { itemId, itemNum, title, needVip, diamond, diamondOrig, goodsID } = offer;
  const costs = [{ itemId: ITEM_DIAMOND, need: diamond }];
  return {
    goods: { id: itemId, count: itemNum },
    name: title,
    lack: needVip > player.getMyVipLevel() ? text(112024, needVip) : undefined,
    costs,
    original: diamondOrig,
    isBought: player.getVipDB().package?.includes(goodsID),
    buy: (button) => buyOne(offer, costs, button),
  };
}

const KINDS = {
  [SHOP_KIND.STEPPED]: stepped,
  [SHOP_KIND.DRAWN]: drawn,
  [SHOP_KIND.CURRENCY]: forCurrency,
  [SHOP_KIND.PACKS]: pack,
} as const;

export const dealOf = (kind: SHOP_KIND, offer: Offer): Deal => KINDS[kind](offer as never);
