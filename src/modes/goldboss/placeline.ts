import { HOUR } from '#data/tools/calendar';
import { commontool } from '#data/tools/commontool';
import type { Ranked } from '#main/ranking/rankinglist';
import type { GoldBossPlace } from '#net/link/protocol';
import { playerOf } from '#ui/people/player';

/** A place as rankings show it: the best wave, and the time of that battle. */
export function placeLine(place: GoldBossPlace): Ranked {
  const { rank, maxLog: value, seconds } = place;
  const time = commontool.instance.formatclock(seconds, seconds < HOUR ? 2 : 3);
  return { ...playerOf(place), rank, value, label: 422021, note: value ? `用时 ${time}` : undefined };
}
