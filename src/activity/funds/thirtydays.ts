import { isOpenToday } from '#activity/running/waits';
import { ask } from '#data/ask';
import { dayOf } from '#data/tools/calendar';

/** Number of days on which a card or the month's fund pays. */
export const DAYS = 30;

/** Days since it began; 0: today, or it hasn't. */
export const daysSince = (begun: number): number => (begun ? dayOf(ask.serverTime()) - dayOf(begun) : 0);

/** Days that are still to be paid; today counts until it is claimed. */
export const daysLeft = (begun: number, claimed: number): number =>
  Math.max(0, DAYS - daysSince(begun) - (isOpenToday(claimed) ? 0 : 1));
