import { DIAMOND } from '#data/goods';
import type { Rows } from '#data/tables/rows';
import { shopsRenewed } from '#data/tools/calendar';
import { steppedPrice } from '#data/tools/steppedprice';
import type { ShopRecord } from '#net/link/protocol';
import { type Goods, perRole, type Role } from '#server/base/role';
import { demand, listed, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { expedition } from '#server/battles/expedition';
import type { ServerModule } from '#server/modules/module';
import { Ladder } from '#server/rankings/ladder';
import { guildOf } from '#server/social/guilds';

/** Goods of any shop, as a purchase sees them. */
interface Offer {
  id: number;
  gives: Goods;
  /** 0: any number. */
  limit: number;
  /** 1: the limit is counted anew each day, 2: each week. */
  reset: number;
  needLevel: number;
  /** 1: the place in the arena must be this one or a better one; 2: so many stages of an expedition; 3: level of the guild. */
  condType?: number;
  condValue?: number;
  /** The price of the next `count`. */
  price(bought: number, count: number): Goods[];
}

type Shop = Rows['shopmain'];

const shopOf = (shopType: number): Shop => rowOf('shopmain', { shopType }, 'common_game_praram');

const isPricedBySteps = ({ shopCfg }: Shop) => shopCfg === 'shop_jd';

const currencyGoods = ({ shopCfg }: Shop) => rows(shopCfg as 'shop_money');

function offersOf(shop: Shop): Offer[] {
  if (!isPricedBySteps(shop)) {
    return currencyGoods(shop).map(({ ID, objID, objNum, currencyType, currencyValue, ...limits }) => ({
      ...limits,
      id: ID,
      gives: [objID, objNum],
      price: (_, count) => listed(currencyType, currencyValue, count),
    }));
  }
  return rows('shop_jd').map(({ index, itemId, itemNum, maxTime, once, needLevel }) => ({
    id: index,
    gives: [itemId, itemNum],
    limit: maxTime,
    reset: once ? 0 : 1,
    needLevel,
    price(bought, count) {
      const steps = rows('shop_jdprice').filter(({ jdIndex }) => jdIndex === index);
      const diamonds = steppedPrice(steps, bought, count);
      demand(diamonds !== undefined, 'shop_limit');
      return [[DIAMOND, diamonds]];
    },
  }));
}

/** How often a role has bought something since the counting began, and when it last did. */
const purchases = perRole(() => new Map<string, { count: number; time: number }>());

const keyOf = ({ shopType }: Shop, { id }: Offer) => `${shopType} ${id}`;

function boughtOf(role: Role, shop: Shop, offer: Offer): number {
  const { count, time } = purchases(role).get(keyOf(shop, offer)) ?? { count: 0, time: 0 };
  return offer.reset && time < shopsRenewed(role.world.now(), offer.reset === 2) ? 0 : count;
}

const countsOf = (role: Role, shop: Shop): ShopRecord['shopDB'] => ({
  data: Object.fromEntries(offersOf(shop).map((offer) => [offer.id, boughtOf(role, shop, offer)])),
});

function meetsCondition(role: Role, { condType, condValue = 0 }: Offer): boolean {
  if (condType === 2) return expedition.of(role).starMax >= condValue;
  if (condType === 3) return (guildOf(role)?.row.level ?? 0) >= condValue;
  if (condType !== 1) return true;
  const place = Ladder.of(role.world).placeOf(role);
  return place > 0 && place <= condValue;
}

/** Buys everything on the list, or nothing. */
function buy(role: Role, shopType: number, wishes: { id: number; num: number }[]): ShopRecord {
  const shop = shopOf(shopType);
  const orders = wishes.map(({ id, num }) => {
    const offer = offersOf(shop).find((one) => one.id === id);
    demand(offer && Number.isInteger(num) && num > 0, 'common_game_praram');
    demand(role.record.level >= offer.needLevel && meetsCondition(role, offer), 'shop_cond');
    const bought = boughtOf(role, shop, offer);
    demand(!offer.limit || bought + num <= offer.limit, 'shop_limit');
    return { offer, num, bought };
  });
  role.pay(
    orders.flatMap(({ offer, num, bought }) => offer.price(bought, num)),
    'shop_currency',
  );
  for (const { offer, num, bought } of orders) {
    purchases(role).set(keyOf(shop, offer), { count: bought + num, time: role.world.now() });
  }
  const dropData = role.give(orders.map(({ offer: { gives }, num }) => [gives[0], gives[1] * num]));
  return { shopType, shopDB: countsOf(role, shop), dropData };
}

export default {
  requests: {
    query(role, shopType: number) {
      const shop = shopOf(shopType);
      const shopDB = countsOf(role, shop);
      if (!isPricedBySteps(shop)) {
        return { shopType, shopDB, goods: Object.fromEntries(currencyGoods(shop).map((row) => [row.ID, row])) };
      }
      const goods = Object.fromEntries(rows('shop_jd').map((row) => [row.index, row]));
      return { shopType, shopDB, goods, prices: rows('shop_jdprice') };
    },

    buy: (role, shopType: number, id: number, num: number) => buy(role, shopType, [{ id, num }]),

    buyAll(role, shopType: number, list: { id: number; num: number }[]) {
      const isList = Array.isArray(list) && list.every((wish) => wish);
      demand(isList && new Set(list.map(({ id }) => id)).size === list.length, 'common_game_praram');
      return buy(role, shopType, list);
    },
  },
} satisfies ServerModule<'Shop'>;
