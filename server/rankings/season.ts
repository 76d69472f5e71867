// The season, the same for all battles between players: four weeks from a Monday at 5:00. A ranking that is
// `seasonal` is paid when it ends (`settlements.ts`).
import { DAY, shopsRenewed, weekOf } from '#data/tools/calendar';
import type { FightInfo } from '#net/link/protocol';
import type { Role } from '#server/base/role';
import { Person } from '#server/cast/person';

/** Places and seasons of a role, as the hub of these battles shows them; the modules fill this register. */
export const duels: ((role: Role) => Partial<FightInfo>)[] = [];

const WEEKS = 4;

/** The season at this time: when it starts and ends, in seconds. */
export function seasonAt(now: number): { startTime: number; endTime: number } {
  const monday = shopsRenewed(now, true);
  const startTime = monday - (weekOf(monday) % WEEKS) * 7 * DAY;
  return { startTime, endTime: startTime + WEEKS * 7 * DAY };
}

/**
 * Victories and defeats of a role that nobody plays, in the season at this time: about half of each; stronger ones
 * fight more often. `perDay`: the free fights of a day.
 */
export function seasonFights(one: Role, perDay: number, now = one.world.now()): { won: number; lost: number } {
  const { startTime } = seasonAt(now);
  const zeal = one instanceof Person ? one.strength : 0.8;
  const count = Math.floor((perDay * zeal * (now - startTime)) / DAY) + 1;
  let chance = (7919 * (one.record.roleID + startTime)) % 233_280;
  let won = 0;
  for (let i = 0; i < count; i++) {
    chance = (9301 * chance + 49_297) % 233_280;
    if (chance >= 116_640) won++;
  }
  return { won, lost: count - won };
}
