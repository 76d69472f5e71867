import { ask } from '#data/ask';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { shopsRenewed } from '#data/tools/calendar';
import type { PriceStep } from '#data/tools/steppedprice';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { CurrencyGoods, DiamondGoods, DrawnGoods, PackGoods, ShopRecord } from '#net/link/protocol';
import { standing } from '#shop/goods/standing';

/** Their numbers in `shopmain`. */
export const DIAMOND_SHOP = 101;
export const HONOUR_SHOP = 301;
export const GOLD_SHOP = 302;
export const GUILD_SHOP = 304;
export const CHIVALRY_SHOP = 305;

interface Offered {
  goodsID: number;
  shopType: number;
  /** How often they were bought. */
  alreadyTimes: number;
}
export type CurrencyOffer = CurrencyGoods & Offered;
export type DiamondOffer = DiamondGoods & Offered & { prices: PriceStep[] };
export type DrawnOffer = DrawnGoods & Offered;
export type PackOffer = PackGoods & Offered;
export type Offer = CurrencyOffer | DiamondOffer | DrawnOffer | PackOffer;

/** `shopCfgType`: how a shop sells. */
export enum SHOP_KIND {
  /** For diamonds, at prices that rise with each purchase. */
  STEPPED = 1,
  /** Goods drawn by chance, each once. */
  DRAWN = 2,
  /** For currencies of its own. */
  CURRENCY = 3,
  /** Packs for VIP levels. */
  PACKS = 4,
}

/** Defaults for the fields that the servers leave out, by kind of shop. */
const LEFT_OUT = {
  [SHOP_KIND.STEPPED]: { maxTime: 0, once: 0, needLevel: 0, sort: 0 },
  [SHOP_KIND.DRAWN]: { buy: 0, pos: 0 },
  [SHOP_KIND.CURRENCY]: { limit: 0, reset: 0, needLevel: 0, condType: 0, condValue: 0, showTips: 0, sort: 0 },
  [SHOP_KIND.PACKS]: { needVip: 0 },
};

/** Text and check of the condition for each `condType`. */
const CONDITIONS: Record<number, [text: number, isMet: (value: number) => boolean]> = {
  1: [118048, (value) => standing.arenaRank() <= value],
  2: [118049, (value) => standing.expeditionStars() >= value],
  3: [118020, (value) => standing.guildLevel() >= value],
  4: [118021, (value) => (playerdata.instance.getRoleVo().honor ?? 0) >= value],
};

/** How many can still be bought. */
export function leftOf(offer: Offer): number {
  const most = 'limit' in offer ? offer.limit : 'maxTime' in offer ? offer.maxTime : 0;
  return most ? Math.max(0, most - offer.alreadyTimes) : Number.POSITIVE_INFINITY;
}

/** Sold-out goods come last. */
const inOrder = (a: Offer, b: Offer) => Number(!leftOf(a)) - Number(!leftOf(b)) || placeOf(a) - placeOf(b);

const placeOf = (offer: Offer) => ('sort' in offer ? offer.sort : 'pos' in offer ? offer.pos : 0);

/** The shops as the server told them: goods, prices, and how often they were bought. */
export class shopmanager {
  static readonly instance = new shopmanager();
  readonly #shops = new Map<number, ShopRecord & { toldAt: number }>();

  constructor() {
    onRoleEnd(() => this.#shops.clear());
  }

  setShopData(shopType: number, record: ShopRecord): void {
    this.#shops.set(shopType, { ...record, toldAt: ask.serverTime() });
  }

  /** After a purchase; goods and prices stay. */
  updateShopData(shopType: number, { shopDB }: ShopRecord): void {
    const shop = this.#shops.get(shopType);
    if (shop) shop.shopDB = shopDB;
  }

  getShopData(shopType: number): ShopRecord | null {
    return this.#shops.get(shopType) ?? null;
  }

  /** Requests a shop that isn't known, or whose counts have begun anew; `SHOP_QUERY` is emitted when it is here. */
  queryShop(shopType: number): void {
    const shop = this.#shops.get(shopType);
    if (!shop || shop.toldAt < shopsRenewed(ask.serverTime())) Server.Shop.query(shopType);
  }

  /** Requests all known shops again: an answer to a purchase may have been lost with the connection. */
  queryAgain(): void {
    for (const shopType of this.#shops.keys()) Server.Shop.query(shopType);
  }

  /**
   * The goods of each tab; a shop without tabs has one list. `Kind` has to be the kind of goods that the shop sells.
   * `withLocked` adds goods that need a higher level.
   */
  getShopGoodLsit<Kind extends Offer = CurrencyOffer>(shopType: number, withLocked = false) {
    const record = this.#shops.get(shopType);
    const shop = clientdb.instance.find('shopmain', { shopType });
    if (!record || !shop) return undefined;
    const goodsList: Kind[][] = [];
    const { data } = record.shopDB;
    const level = withLocked ? Number.POSITIVE_INFINITY : playerdata.instance.getLevel();
    for (const [id, told] of Object.entries(shop.shopCfgType === SHOP_KIND.DRAWN ? data : (record.goods ?? {}))) {
      if (typeof told === 'number') continue;
      const goods = { ...LEFT_OUT[shop.shopCfgType as SHOP_KIND], ...told };
      if ('needLevel' in goods && goods.needLevel > level) continue;
      const offered = { goodsID: Number(id), shopType, alreadyTimes: Number(data[id]) || 0 };
      const offer = 'maxTime' in goods ? priced({ ...goods, ...offered }, record) : { ...goods, ...offered };
      const list = 'showTips' in goods ? Math.max(0, goods.showTips - 1) : 0;
      goodsList[list] ??= [];
      goodsList[list].push(offer as Kind);
    }
    for (const list of goodsList) list?.sort(inOrder);
    const titles = shop.shopTabName.split(';');
    return { goodsList, tabTitle: Array.from(goodsList, (_, i) => titles[i] || shop.name) };
  }

  /** Offers of gold for diamonds, without those whose condition isn't met. */
  goldOffers(): CurrencyOffer[] {
    const [goods = []] = this.getShopGoodLsit(GOLD_SHOP)?.goodsList ?? [];
    return goods.filter((one) => this.getCondState(one).state === 1);
  }

  isShopOpen(shopType: number): boolean {
    const shop = clientdb.instance.find('shopmain', { shopType });
    return !!shop && shop.openLv <= playerdata.instance.getLevel();
  }

  /** `state` 1: met, 2: not met. */
  getCondState({ condType, condValue }: CurrencyGoods): { state: 1 | 2; str: string } {
    const condition = CONDITIONS[condType];
    if (!condition) return { state: 1, str: '' };
    const [words, isMet] = condition;
    return { state: isMet(condValue) ? 1 : 2, str: text(words, condValue) };
  }
}

/** Adds the prices that can still be reached, and the limit of the player's VIP level. */
function priced(goods: DiamondGoods & Offered, { prices = [] }: ShopRecord): DiamondOffer {
  const { goodsID, alreadyTimes, maxTime } = goods;
  const { jdIndex = [], jdBuyCount = [] } = playerdata.instance.getVipDB().getBase?.() ?? {};
  const limits = jdBuyCount.filter((_, i) => jdIndex[i] === goodsID);
  return {
    ...goods,
    maxTime: maxTime && Math.min(maxTime, ...limits),
    prices: prices
      .filter((step) => step.jdIndex === goodsID && (!step.timeMax || step.timeMax > alreadyTimes))
      .sort((a, b) => a.id - b.id),
  };
}
