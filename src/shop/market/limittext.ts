import { text } from '#data/text';
import { type CurrencyOffer, type DiamondOffer, leftOf } from '#shop/goods/shopmanager';

const [DAILY, WEEKLY] = [1, 2];

/** How many of the goods can still be bought; nothing for goods without a limit, or none left. */
export function limitText(offer: CurrencyOffer | DiamondOffer): string {
  const left = leftOf(offer);
  if (!left || left === Number.POSITIVE_INFINITY) return '';
  const period = 'reset' in offer ? offer.reset : offer.once ? 0 : DAILY;
  if (period === DAILY) return text(105076, left);
  return `${period === WEEKLY ? text(108032) : ''}${text(190032, left)}`;
}
