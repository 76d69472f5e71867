// What countdowns say: the end minus the servers' time, asked anew at every tick.
import { ask } from '#data/ask';
import { text } from '#data/text';
import { beginOf, DAY, dayOf, HOUR, openFor } from '#data/tools/calendar';
import { commontool } from '#data/tools/commontool';

/** Ends of an activity and of its claims, written as YYYYMMDDhhmmss. */
interface Ends {
  to_end_time: string;
  podium_deadline: string;
  /** 0: it has no end that would matter to anybody. */
  time_type?: number;
}

const tool = commontool.instance;
const until = (seconds: number) => Math.max(0, seconds - ask.serverTime());
const untilMoment = (end: string) => tool.getActivityOverTimeStr(until(tool.getActivityTime(end)));
const untilDay = (days: number) => until(beginOf(dayOf(ask.serverTime()) + days));

export const noEnd = (): string => text(152004) + text(203988);

/** Until its rewards can't be claimed any more. */
export const claimTime = ({ podium_deadline, time_type }: Ends): string =>
  time_type === 0 ? noEnd() : untilMoment(podium_deadline);

/** Until its end, and then until that of its claims. */
export const phaseTime = ({ to_end_time, podium_deadline }: Ends): string =>
  until(tool.getActivityTime(to_end_time)) > 0
    ? text(203973) + untilMoment(to_end_time)
    : text(203972) + untilMoment(podium_deadline);

/** For small places: days, then a clock. */
export function shortTime(endsAt: number): string {
  const left = until(endsAt);
  return left >= DAY ? `${Math.floor(left / DAY)}天` : tool.formatclock(left, 3)!;
}

/** Days and hours, on the last day a clock. */
export const waitTime = (seconds: number): string =>
  seconds >= DAY
    ? `${Math.floor(seconds / DAY)}天${Math.floor((seconds % DAY) / HOUR)}小时`
    : tool.formatclock(seconds, 3)!;

/** Until midnight. */
export const dayTime = (): string => text(203664) + tool.formatclock(untilDay(1), 3);

/** Until Monday. */
export const weekTime = (): string => text(400422) + tool.formatclock(untilDay(8 - tool.getWeekday()), 4, 1);

/** Until something closes that opens on these weekdays; nothing if it never does, or is closed today. */
export function closingTime(weekdays: readonly number[]): string {
  const left = openFor(weekdays, ask.serverTime());
  return left > 0 && Number.isFinite(left) ? text(204073, waitTime(left)) : '';
}
