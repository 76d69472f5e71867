import { isOpenToday } from '#activity/running/waits';
import { ask } from '#data/ask';
import { dayOf } from '#data/tools/calendar';

/** So long cards and the month's fund pay. */
export const DAYS = 30;

/** Days since it began; 0: today, or it hasn't. */
export const daysSince = (begun: number): number => (begun ? dayOf(ask.serverTime()) - dayOf(begun) : 0);

/** Days that still pay, with today until it is claimed. */
export const daysLeft = (begun: number, claimed: number): number =>
  Math.max(0, DAYS - daysSince(begun) - (isOpenToday(claimed) ? 0 : 1));
