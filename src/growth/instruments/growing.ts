import { clientdb } from '#data/tables/clientdb';
import { faqimanager } from '#growth/instruments/faqimanager';
import { effectsOf, sumByID, valuesByID } from '#heroes/power/attributes';
import { differenceOf, type GrowthStep } from '#heroes/power/growths';
import { countOf } from '#ui/icons/recordof';

const instruments = faqimanager.instance;
const ALL = 1_000_000;

/** All stars that can be raised, at once. */
export function starring(): GrowthStep[] {
  const [now, risen] = [instruments.getAttr(), instruments.getRisenAttr()].map(valuesByID);
  return [{ costs: [], adds: differenceOf(now, risen) }];
}

/** Each draw brings, on the average, a little of every instrument's next star. */
export function drawing(): GrowthStep[] {
  const { faqi, faqiWeight, ticketId } = clientdb.instance.getFaQiDrawCfg(instruments.cardPoolLv);
  const tickets = countOf(ticketId);
  const shares = faqi.map((id, i) => {
    const one = instruments.getFaqiData(id);
    if (!one.nextStarRow) return {};
    const share = (tickets * faqiWeight[i]) / ALL / one.nextStarRow.costNum;
    const star = Object.entries(differenceOf(effectsOf(one.starRow), effectsOf(one.nextStarRow)));
    return Object.fromEntries(star.map(([type, value]) => [type, value * share]));
  });
  return [{ costs: [{ itemId: ticketId, need: tickets }], adds: sumByID(...shares) }];
}
