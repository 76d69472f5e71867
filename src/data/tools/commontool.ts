import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { missionRules } from '#data/tables/missiontext';
import { text } from '#data/text';
import {
  DAY,
  dayOf,
  HOUR,
  MINUTE,
  type Moment,
  moment,
  momentSeconds,
  serverDate,
  weekdayOf,
} from '#data/tools/calendar';
import { clearNote } from '#data/tools/clearnote';
import { clone } from '#data/tools/clone';
import { chineseNumeral, format, places, twoDigits } from '#data/tools/format';
import { checkSensitiveWords, filterWords } from '#data/tools/sensitivewords';
import { words } from '#data/tools/words';
import { angleOf } from '#engine/angles';
import { engine } from '#engine/engine';
import type { Box, Node, Point } from '#engine/node';
import { device } from '#engine/platform/device';
import { gameTime, wallTime } from '#engine/time/scheduler';
import { callNative } from '#startup/native';

/** Units of time in seconds, with the text for "{0} of them ago". */
const offlineUnits = [
  [30 * DAY, 200190],
  [7 * DAY, 200191],
  [DAY, 200192],
  [HOUR, 200193],
  [MINUTE, 200194],
];

/** An icon lies in the first of these folders whose name its code contains. */
const iconFolders = words(`
  animal banshenxiang emoji equip fabao gem gongfa headframe headshot item jueji lingqi mount obtainWay pet photo role
  shengong skillicon suit weapon wing xinfa faqi`);

/** A method bound to its object, as a callback. */
export function handler<Args extends unknown[], Result>(
  target: unknown,
  method: (...args: Args) => Result,
): (...args: Args) => Result {
  return (...args) => method.apply(target, args);
}

/** Shared tools. Dates are those of the servers' calendar, times are seconds unless said otherwise. */
export class commontool {
  static readonly instance = new commontool();

  // --- texts

  readonly format = format;
  readonly changeFormatType = places;
  readonly filterWords = filterWords;
  readonly clearNote = clearNote;
  readonly checkSensitiveWords = checkSensitiveWords;

  trim(value: string): string {
    return value.trim();
  }

  /** Pieces of 1 to 4 characters, from the second character on, as if character codes were first bytes of UTF-8. */
  stringToChar(value: string): { list: { char: string; len: number }[]; len: number } {
    const list: { char: string; len: number }[] = [];
    for (let at = 1; at < value.length; ) {
      const code = value.charCodeAt(at);
      const len = code > 0 && code < 128 ? 1 : code < 192 || code > 247 ? 0 : code < 224 ? 2 : code < 240 ? 3 : 4;
      if (!len) break;
      list.push({ char: value.slice(at, at + len), len });
      at += len;
    }
    return { list, len: value.length };
  }

  /** Puts a text on the clipboard; only the web build tells whether it worked. */
  webCopyString(value: unknown, callback?: (copied: boolean) => void): boolean | undefined {
    const copy = () => callNative('pxStringCopy', String(value));
    if (device.native) {
      if (device.android) wallTime.after(0.01, copy);
      else if (device.ios) copy();
      return undefined;
    }
    const copied = device.copy(String(value));
    if (callback) callback(copied);
    else console.log(copied ? '复制成功' : '复制失败');
    return copied;
  }

  getCodeFolder(code: string): string {
    const folder = iconFolders.find((word) => code.includes(word)) ?? 'pet';
    return folder === 'faqi' ? 'faqismall/' : `${folder}/`;
  }

  // --- numbers

  /** Numbers from `limit` on are written in ten-thousands: 1230000 is "123万". */
  intToString(value: number | string, limit = 1000000): string {
    if (!Number(value)) return String(value);
    const whole = Math.floor(Number(value));
    return whole >= limit ? text(200088, Math.floor(whole / 10000)) : String(whole);
  }

  /** Exactly `width` digits: adds zeros in front, or keeps only the last digits. */
  PrefixInteger(value: number, width: number): string {
    const digits = String(value).padStart(width, '0');
    return width ? digits.slice(-width) : digits;
  }

  intToChineseNumeral(value: number): string | undefined {
    if (Number(value)) return chineseNumeral(Number(value), text);
    console.log('please check your number');
    return undefined;
  }

  /** A whole number, both ends included. */
  getRandomNum(min: number, max: number): number {
    return min + Math.round(Math.random() * (max - min));
  }

  // --- time

  /**
   * A countdown, never below 0. `kind` 1: seconds with decimals; 2: minutes and seconds; 3: also hours; 4: also days;
   * 5: the hours of a day, without full days. `style` 1: in words, where kind 5 has days but no seconds.
   */
  formatclock(left: number, kind: number, style = 0): string | undefined {
    const seconds = Math.max(0, left);
    if (kind === 1) return seconds.toFixed(2);
    const two = (value: number) => this.PrefixInteger(Math.floor(value), 2);
    const sec = two(seconds % MINUTE);
    const min = two((seconds / MINUTE) % 60);
    const hour = two((seconds / HOUR) % 24);
    const day = two(seconds / DAY);
    const clocks: Record<string, () => string> = {
      '2 0': () => `${two(seconds / MINUTE)}:${sec}`,
      '2 1': () => text(200079, two(seconds / MINUTE), sec),
      '3 0': () => `${two(seconds / HOUR)}:${min}:${sec}`,
      '3 1': () => text(200080, two(seconds / HOUR), min, sec),
      '4 0': () => `${day}:${hour}:${min}:${sec}`,
      '4 1': () => (seconds < DAY ? text(200080, hour, min, sec) : text(200081, day, hour, min, sec)),
      '5 0': () => `${hour}:${min}:${sec}`,
      '5 1': () => (seconds < DAY ? text(400249, hour, min) : text(400248, day, hour, min)),
    };
    return clocks[`${kind} ${style}`]?.();
  }

  getOfflineFormatString(seconds: number): string | undefined {
    if (seconds >= 365 * DAY) return text(200189, 1);
    const unit = offlineUnits.find(([size]) => seconds >= size);
    return unit && text(unit[1], Math.floor(seconds / unit[0]));
  }

  isPlayerOffline(seconds: number): boolean {
    return seconds >= 300;
  }

  /** How long ago something arrived. */
  awardCenterFormatTime(from: number, to: number): string {
    const days = this.getIntervalDay(from, to);
    if (days >= 1) return text(200083, days);
    const passed = to - from;
    if (passed >= HOUR) return text(200084, Math.floor(passed / HOUR));
    return passed >= MINUTE ? text(200085, Math.floor(passed / MINUTE)) : text(200086);
  }

  /** Full days between two times; up to 59 seconds may be missing. */
  getIntervalDay(first: number, second: number): number {
    if (!first || !second) return 0;
    return Math.floor((Math.abs(Math.floor(first) - Math.floor(second)) + 59) / DAY);
  }

  getActivityOverTimeStr(seconds: number): string {
    const whole = [seconds / DAY, (seconds / HOUR) % 24, (seconds / MINUTE) % 60, seconds % MINUTE];
    return text(203628, ...whole.map(Math.floor));
  }

  /** 2024/03/05/08:07:09 */
  timestampToDate(seconds: number): string {
    return serverDate(seconds).toISOString().slice(0, 19).replace(/[-T]/g, '/');
  }

  /** Milliseconds of a time written as YYYYMMDDhhmmss. */
  getStampTime(value: string | number): number {
    return momentSeconds(value) * 1000;
  }

  getActivityTurnTime(value: string | number): Moment {
    return moment(value);
  }

  getActivityTime(value: string | number): number {
    return momentSeconds(value);
  }

  /** Time to the next midnight by the server's clock, as hh:mm:ss or one part of it; seconds run from 1 to 60. */
  getTimeTo24(part: 'hour' | 'min' | 'sec'): number;
  getTimeTo24(): string;
  getTimeTo24(part?: 'hour' | 'min' | 'sec'): number | string {
    const now = serverDate(ask.serverTime());
    const left = { hour: 23 - now.getUTCHours(), min: 59 - now.getUTCMinutes(), sec: 60 - now.getUTCSeconds() };
    if (part) return left[part];
    return Object.values(left).map(twoDigits).join(':');
  }

  /** Today by the server's clock: Monday is 1, Sunday 7. */
  getWeekday(): number {
    return weekdayOf(ask.serverTime());
  }

  isToday(time: number): boolean {
    return dayOf(time) === dayOf(ask.serverTime());
  }

  isInTodayTimeSlot(time: number, from: number, to: number): boolean {
    const hour = serverDate(time).getUTCHours();
    return !this.isToday(time) || (hour >= from && hour <= to);
  }

  /** Calls back once after so many seconds of game time, unless the scene ends before. */
  delayTime(seconds: number, callback?: () => void, target?: unknown): void {
    if (callback) gameTime.after(seconds, () => callback.call(target), engine.scene ?? undefined);
  }

  // --- missions

  /** A mission's text with its values, the progress and the goal to show. */
  getMissionData(mission: string, missionType: number, progress: number, params: number[]) {
    const rule = missionRules[missionType];
    const numbers = rule?.(params, progress) ?? { values: [this.intToString(params[0], 10000)] };
    const { values, prgNum = progress, totalNum = params[0] } = numbers;
    return { str: format(mission, values), prgNum, totalNum };
  }

  transitionStrByID(missionID: number): string | undefined {
    return clientdb.instance.find('missiondesc', { missionID })?.missionDesc;
  }

  /** The stage's number, counted through all chapters, with 40 stages in each. */
  getBattleLevelByID(stageID: number): number {
    return stageID ? 40 * Math.floor((stageID - 100) / 100) + (stageID % 100) : 0;
  }

  // --- records

  readonly clone = clone;

  /** A deep copy as plain records, with inherited fields. */
  copyValue<T>(value: T): T {
    if (typeof value !== 'object') return value;
    const copy: Record<string, unknown> = {};
    for (const key in value) copy[key] = this.copyValue(value[key]);
    return copy as T;
  }

  isExistValue(record: object, value: unknown): boolean {
    // biome-ignore lint/suspicious/noDoubleEquals: a number equals its decimal text
    return Object.values(record ?? {}).some((one) => one == value);
  }

  isHasValue(record: object | null | undefined): boolean {
    for (const _ in record) return true;
    return false;
  }

  // --- places

  /** Degrees from the positive x axis towards the positive y axis, 0 to 360. */
  getAngle(from: Point, to: Point): number {
    return angleOf(to.x - from.x, to.y - from.y);
  }

  getAngleV2(from: Point, to: Point): number {
    return this.getAngle(from, to);
  }

  rectContainsPoint(rect: Box, { x, y }: Point): boolean {
    return x >= rect.x && x <= rect.x + rect.width && y >= rect.y && y <= rect.y + rect.height;
  }

  isOffScreen(x: number, y: number): boolean {
    return x < 0 || x > commondefine.CONFIG_SCREEN_WIDTH || y < 0 || y > commondefine.CONFIG_SCREEN_HEIGHT;
  }

  /** A node's position, relative to the middle of the screen. */
  findPosByCenter(node: Node): Point {
    const { x, y } = node.worldPosition;
    return { x: x - commondefine.CONFIG_SCREEN_CX, y: y - commondefine.CONFIG_SCREEN_CY };
  }
}
