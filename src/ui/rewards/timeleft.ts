// Texts for countdowns. Call them again every second.
import { ask } from '#data/ask';
import { text } from '#data/text';
import { beginOf, DAY, dayOf, HOUR, openFor } from '#data/tools/calendar';
import { commontool } from '#data/tools/commontool';

/** When an activity ends, and until when its rewards can be claimed, as YYYYMMDDhhmmss. */
interface Ends {
  to_end_time: string;
  podium_deadline: string;
  /** 0: shown as an activity without an end. */
  time_type?: number;
}

const tool = commontool.instance;
const until = (seconds: number) => Math.max(0, seconds - ask.serverTime());
const untilMoment = (end: string) => tool.getActivityOverTimeStr(until(tool.getActivityTime(end)));
const untilDay = (days: number) => until(beginOf(dayOf(ask.serverTime()) + days));

export const noEnd = (): string => text(152004) + text(203988);

/** Time until the rewards can't be claimed any more. */
export const claimTime = ({ podium_deadline, time_type }: Ends): string =>
  time_type === 0 ? noEnd() : untilMoment(podium_deadline);

/** Time until the activity ends; after that, until its rewards can't be claimed any more. */
export const phaseTime = ({ to_end_time, podium_deadline }: Ends): string =>
  until(tool.getActivityTime(to_end_time)) > 0
    ? text(203973) + untilMoment(to_end_time)
    : text(203972) + untilMoment(podium_deadline);

/** A short text: days, on the last day a clock. */
export function shortTime(endsAt: number): string {
  const left = until(endsAt);
  return left >= DAY ? `${Math.floor(left / DAY)}天` : tool.formatclock(left, 3)!;
}

/** Days and hours, on the last day a clock. */
export const waitTime = (seconds: number): string =>
  seconds >= DAY
    ? `${Math.floor(seconds / DAY)}天${Math.floor((seconds % DAY) / HOUR)}小时`
    : tool.formatclock(seconds, 3)!;

/** Time until midnight. */
export const dayTime = (): string => text(203664) + tool.formatclock(untilDay(1), 3);

/** Time until Monday. */
export const weekTime = (): string => text(400422) + tool.formatclock(untilDay(8 - tool.getWeekday()), 4, 1);

/** Time until something closes that is open on these weekdays; empty if it never closes, or is closed today. */
export function closingTime(weekdays: readonly number[]): string {
  const left = openFor(weekdays, ask.serverTime());
  return left > 0 && Number.isFinite(left) ? text(204073, waitTime(left)) : '';
}
