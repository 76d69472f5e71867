import { commondefine, kindOf } from '#data/commondefine';
import { DIAMOND } from '#data/goods';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Button } from '#engine/touch/button';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { playerdata } from '#main/player/playerdata';
import { buy, buyOffer, costsOf, lackOf, limitText } from '#shop/goods/purchase';
import {
  type CurrencyOffer,
  type DiamondOffer,
  type DrawnOffer,
  type Offer,
  type PackOffer,
  SHOP_KIND,
} from '#shop/goods/shopmanager';
import type { Goods } from '#ui/goods/goods';
import { canPay } from '#ui/growth/spend';
import { recordOf } from '#ui/icons/recordof';

/** Goods as the shop screen shows them, whatever kind of shop sells them. */
export interface Deal {
  goods: Goods;
  name: string;
  /** How many can be bought. */
  limit?: string;
  /** The reason why the player can't buy them. */
  lack?: string;
  costs: readonly Cost[];
  /** The price before it fell. */
  original?: number;
  /** Label across the icon. */
  badge?: string;
  isBought?: boolean;
  /** Called after a press of this button. */
  buy(button: Button): void;
}

const player = playerdata.instance;
const treasures = treasuremanager.instance;
const nameOf = (id: number) => recordOf(id)?.getBase()?.name ?? '';

/** A treasure's badge: not owned yet, or already at its highest level. */
function needOf(id: number): string | undefined {
  if (kindOf(id) !== commondefine.T_TREASURE) return undefined;
  const treasure = treasures.getTreasureByTypeID(id);
  if (!treasure.isActive()) return text(204317);
  return treasures.priceOf(treasure).length ? undefined : text(101152);
}

/** Goods of which the player chooses how many. */
const countable = (offer: CurrencyOffer | DiamondOffer) => ({
  limit: limitText(offer),
  lack: lackOf(offer),
  costs: costsOf(offer),
  buy: (button: Button) => buyOffer(offer, button),
});

const stepped = (offer: DiamondOffer): Deal => ({
  ...countable(offer),
  goods: { id: offer.itemId, count: offer.itemNum },
  name: offer.title,
  badge: offer.discount > 0 && offer.discount < 100 ? text(126020, offer.discount / 10) : undefined,
});

const forCurrency = (offer: CurrencyOffer): Deal => ({
  ...countable(offer),
  goods: { id: offer.objID, count: offer.objNum },
  name: nameOf(offer.objID),
  badge: needOf(offer.objID),
});

/** Goods that can be bought once. */
const single = (offer: DrawnOffer | PackOffer, itemId: number, need: number) => {
  const costs = [{ itemId, need }];
  return { costs, buy: (button: Button) => canPay(costs) && buy(offer, 1, button) };
};

function drawn(offer: DrawnOffer): Deal {
  const { objID, objNum, curType, curValue, buy: isBought } = offer;
  return {
    ...single(offer, curType, curValue),
    goods: { id: objID, count: objNum },
    name: nameOf(objID),
    isBought: !!isBought,
    badge: needOf(objID),
  };
}

function pack(offer: PackOffer): Deal {
  const { itemId, itemNum, title, needVip, diamond, diamondOrig, goodsID } = offer;
  return {
    ...single(offer, DIAMOND, diamond),
    goods: { id: itemId, count: itemNum },
    name: title,
    lack: needVip > player.getMyVipLevel() ? text(112024, needVip) : undefined,
    original: diamondOrig,
    isBought: player.getVipDB().package?.includes(goodsID),
  };
}

const KINDS = {
  [SHOP_KIND.STEPPED]: stepped,
  [SHOP_KIND.DRAWN]: drawn,
  [SHOP_KIND.CURRENCY]: forCurrency,
  [SHOP_KIND.PACKS]: pack,
} as const;

export const dealOf = (kind: SHOP_KIND, offer: Offer): Deal => KINDS[kind](offer as never);
