import { clientdb } from '#data/tables/clientdb';
import type { faqidata } from '#growth/instruments/faqidata';
import { faqimanager } from '#growth/instruments/faqimanager';
import { type AttributesByID, effectsOf, sumByID } from '#heroes/power/attributes';
import { differenceOf, type GrowthStep } from '#heroes/power/growths';
import { countOf } from '#ui/icons/recordof';

const instruments = faqimanager.instance;
const ALL = 1_000_000;

const nextStar = ({ starRow, nextStarRow }: faqidata): AttributesByID =>
  differenceOf(effectsOf(starRow), effectsOf(nextStarRow));

export const starring = (): GrowthStep[] =>
  clientdb.instance
    .rows('faqi')
    .map(({ id }) => instruments.getFaqiData(id))
    .filter((one) => one.canStarUp)
    .map((one) => ({ costs: [], adds: nextStar(one) }));

/** Each draw brings, on the average, a little of every instrument's next star. */
export function drawing(): GrowthStep[] {
  const { faqi, faqiWeight, ticketId } = clientdb.instance.getFaQiDrawCfg(instruments.cardPoolLv);
  const tickets = countOf(ticketId);
  const shares = faqi.map((id, i) => {
    const one = instruments.getFaqiData(id);
    if (!one.nextStarRow) return {};
    const share = (tickets * faqiWeight[i]) / ALL / one.nextStarRow.costNum;
    return Object.fromEntries(Object.entries(nextStar(one)).map(([type, value]) => [type, value * share]));
  });
  return [{ costs: [{ itemId: ticketId, need: tickets }], adds: sumByID(...shares) }];
}
