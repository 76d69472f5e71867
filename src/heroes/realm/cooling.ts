import { ask } from '#data/ask';
import { setting } from '#data/tables/setting';
import { HOUR } from '#data/tools/calendar';
import type { Cost } from '#data/tools/costs';
import { twoDigits } from '#data/tools/format';
import { petmanager } from '#heroes/hero/petmanager';

// After a failed tribulation the hero has to wait; diamonds (1) end that, talismans (2) shorten it.

/** Seconds that one diamond or talisman saves. */
export const secondsFor = (way: 1 | 2) => setting(`petThrough_time_num${way}`);

/** Seconds until the next tribulation may be tried. */
export const coolingLeft = () => Math.max(0, petmanager.instance.getOnePosPet()!.throughFailTime - ask.serverTime());

/** The price for ending the whole wait. */
export const coolingCost = (way: 1 | 2): Cost => ({
  itemId: setting(`petThrough_time_id${way}`),
  need: Math.ceil(coolingLeft() / secondsFor(way)),
});

/** 05:00, 180:00:00 */
export function timeText(seconds: number): string {
  const parts = [Math.floor(seconds / HOUR), Math.floor(seconds / 60) % 60, seconds % 60];
  const shown = parts[0] ? parts : parts.slice(1);
  return shown.map(twoDigits).join(':');
}
