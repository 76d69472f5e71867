import type { Goods } from '#server/base/role';
import { price } from '#server/base/rules';
import { rows } from '#server/base/tables';

/** Goods far below their price, for diamonds that players earn. */
export interface Offer {
  source: string;
  diamonds: number;
  goods: Goods[];
}

/** The half-priced goods of a day in the first week. */
export const halfPriced = (day: number): Offer[] =>
  rows('sevenday')
    .filter((offer) => offer.day === day && !offer.condType && !offer.vipLv)
    .map((offer) => ({
      source: 'half-priced',
      diamonds: offer.condParam[0],
      goods: price(offer, 'awardObjID#', 'awardObjNum#'),
    }));

/** Visits of the merchant on a day. */
const VISITS = 12;

/** All that the merchant carries on an ordinary day. */
export function merchantsLots(level: number): Offer {
  const lots = rows('activitymystery').filter(({ minLv, maxLv }) => minLv <= level && level <= maxLv);
  const chances = lots.reduce((sum, { eventChance }) => sum + eventChance, 0);
  const aDay = (count: number, { eventChance }: (typeof lots)[number]) => (VISITS * count * eventChance) / chances;
  return {
    source: 'merchant',
    diamonds: lots.reduce((sum, lot) => sum + aDay(lot.discountedPrice, lot), 0),
    goods: lots.map((lot) => [lot.rewardItem, aDay(lot.rewardNum, lot)]),
  };
}
