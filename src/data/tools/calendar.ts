/** A local date and time written as YYYYMMDDhhmmss; months count from 0 here. */
export interface Moment {
  year: number;
  month: number;
  day: number;
  hour: number;
  min: number;
  sec: number;
}

/** Any other length stands for the first of February 1970. */
export function moment(value: string | number): Moment {
  const text = String(value);
  if (text.length !== 14) return { year: 1970, month: 1, day: 1, hour: 0, min: 0, sec: 0 };
  const at = (from: number) => Number(text.slice(from, from + 2));
  return { year: Number(text.slice(0, 4)), month: at(4) - 1, day: at(6), hour: at(8), min: at(10), sec: at(12) };
}

/** The same in seconds. */
export function momentSeconds(value: string | number): number {
  const { year, month, day, hour, min, sec } = moment(value);
  return Math.floor(new Date(year, month, day, hour, min, sec).getTime() / 1000);
}

/** The hour at which shops begin to count anew. */
const SHOP_HOUR = 5;

/** When they last did so, in seconds: the daily counts, or the weekly ones, on a Monday. */
export function shopsRenewed(now: number, weekly = false): number {
  const day = new Date((now - SHOP_HOUR * 3600) * 1000);
  const since = weekly ? (day.getDay() + 6) % 7 : 0;
  return new Date(day.getFullYear(), day.getMonth(), day.getDate() - since, SHOP_HOUR).getTime() / 1000;
}
