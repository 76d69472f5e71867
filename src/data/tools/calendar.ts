/** In seconds. */
export const [MINUTE, HOUR, DAY] = [60, 3600, 86_400];
/** Seconds by which the servers' calendar is ahead of UTC, wherever the player is. */
const ZONE = 8 * HOUR;

/** A date whose UTC fields are those of the servers' calendar. */
export const serverDate = (seconds: number): Date => new Date((seconds + ZONE) * 1000);
/** The day's number in that calendar; 0 is the first of January 1970, a Thursday. */
export const dayOf = (seconds: number): number => Math.floor((seconds + ZONE) / DAY);
/** Monday is 1, Sunday 7. */
export const weekdayOf = (seconds: number): number => serverDate(seconds).getUTCDay() || 7;
/** The week's number in it; weeks begin on Mondays. */
export const weekOf = (seconds: number): number => Math.floor((dayOf(seconds) + 3) / 7);
/** Seconds at which the day with this number begins. */
export const beginOf = (day: number): number => day * DAY - ZONE;

/** Number of the Monday in this day's week. */
export const mondayOf = (day: number): number => day - ((day + 3) % 7);

/** Seconds since midnight. */
export const timeOf = (seconds: number): number => seconds - beginOf(dayOf(seconds));
/** Daily opening hours, like "10:00:00-22:00:00", as seconds since midnight. */
export function hoursIn(text: string): [open: number, close: number] {
  const [open, close] = text
    .split('-')
    .map((time) => time.split(':').reduce((sum, part) => 60 * sum + Number(part), 0));
  return [open, close];
}

/** Seconds until something closes that is open on these weekdays, day and night; 0 if it is closed. */
export function openFor(weekdays: readonly number[], seconds: number): number {
  const days = inDays(weekdays, seconds, false);
  return days && days * DAY - timeOf(seconds);
}

/** Seconds until it opens; 0 if it is open. */
export function opensIn(weekdays: readonly number[], seconds: number): number {
  const days = inDays(weekdays, seconds, true);
  return days && days * DAY - timeOf(seconds);
}

/** Days until the next weekday that is listed, or that isn't; 0 is today, infinite: there is none. */
function inDays(weekdays: readonly number[], seconds: number, isListed: boolean): number {
  const today = weekdayOf(seconds);
  const days = [0, 1, 2, 3, 4, 5, 6].find((day) => weekdays.includes(((today - 1 + day) % 7) + 1) === isListed);
  return days ?? Number.POSITIVE_INFINITY;
}

/** A date and time of the servers' calendar; months count from 0. */
export interface Moment {
  year: number;
  month: number;
  day: number;
  hour: number;
  min: number;
  sec: number;
}

/** Reads YYYYMMDDhhmmss; a value of any other length becomes the first of February 1970. */
export function moment(value: string | number): Moment {
  const text = String(value);
  if (text.length !== 14) return { year: 1970, month: 1, day: 1, hour: 0, min: 0, sec: 0 };
  const at = (from: number) => Number(text.slice(from, from + 2));
  return { year: Number(text.slice(0, 4)), month: at(4) - 1, day: at(6), hour: at(8), min: at(10), sec: at(12) };
}

/** YYYYMMDDhhmmss in seconds since 1970. */
export function momentSeconds(value: string | number): number {
  const { year, month, day, hour, min, sec } = moment(value);
  return Date.UTC(year, month, day, hour, min, sec) / 1000 - ZONE;
}

/** Seconds since 1970 as YYYYMMDDhhmmss. */
export function momentText(seconds: number): string {
  return serverDate(seconds).toISOString().slice(0, 19).replace(/\D/g, '');
}

/** Time of day at which shops reset their purchase counts. */
const SHOP_HOUR = 5 * HOUR;

/** When the daily counts, or the weekly ones (on Mondays), were last reset, in seconds. */
export function shopsRenewed(now: number, weekly = false): number {
  const day = dayOf(now - SHOP_HOUR);
  return beginOf(weekly ? mondayOf(day) : day) + SHOP_HOUR;
}
