import { text } from '#data/text';
import { HOUR } from '#data/tools/calendar';
import { commontool } from '#data/tools/commontool';
import type { Ranked } from '#main/ranking/rankinglist';
import type { GoldBossPlace } from '#net/link/protocol';
import { playerOf } from '#ui/people/player';

/** A place as rankings show it: the best wave, with the time of that battle. */
export function placeLine(place: GoldBossPlace): Ranked {
  const { rank, maxLog, seconds } = place;
  const time = commontool.instance.formatclock(seconds, seconds < HOUR ? 2 : 3);
  const best = maxLog ? { value: `${maxLog}${text(422009)}`, label: `用时 ${time}` } : { value: 0, label: 422021 };
  return { ...playerOf(place), rank, ...best };
}
