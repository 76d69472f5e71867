// What the servers' own people do in guilds.
import { serverDate } from '#data/tools/calendar';
import type { Role } from '#server/base/role';
import { rows } from '#server/base/tables';
import { serverDay } from '#server/cast/calendar';
import { peersOf, roleOf } from '#server/cast/cast';
import type { Guild } from '#server/social/guild';

/** The first days of a server, on which the second box would hold more gold than all else together. */
const YOUNG = 14;

/**
 * The points that the people give: always just short of a box, so that players' gifts open it. On Sundays that is the
 * second box, on the first Sunday of a month the last one, otherwise the first.
 */
function goalOf({ world, row }: Guild): number {
  const date = serverDate(world.now());
  if (date.getUTCDay() || serverDay(world) <= YOUNG) return row.chargeNeedProgress1 - 10;
  return date.getUTCDate() > 7 ? row.chargeNeedProgress2 - 20 : row.chargeNeedProgress4 - 20;
}

/** The people give until the guild has the points of `goalOf`; each day others begin. */
export function giveDaily(guild: Guild): void {
  const { people, day } = guild;
  const goal = goalOf(guild);
  const [small, middle] = rows('guildcharge');
  for (let i = 0; i < people.length; i++) {
    const missing = goal - guild.point;
    if (missing < small.progress) return;
    const { ID } = missing % small.progress ? middle : small;
    const giver = people[(i + 7 * day) % people.length];
    guild.gifts.set(giver, ID);
    guild.note(`{}为仙盟签到，进度+${rows('guildcharge')[ID - 1].progress}`, giver);
  }
}

/** Somebody who may join a player's guild. */
export function stranger(guild: Guild, isFree: (role: Role) => boolean): Role | undefined {
  const all = peersOf(guild.leader.role, 60).filter(isFree);
  return all[Math.floor(Math.random() * all.length)];
}

/** Guilds that exist from the start. `size`: members; `condition`: who may join. */
export const OLD_GUILDS = [
  { name: '听潮阁', symbol: 1, condition: 1, size: 24 },
  { name: '青云会', symbol: 2, condition: 2, size: 28 },
  { name: '醉花阴', symbol: 3, condition: 1, size: 18 },
];

/** The members of such a guild: a quarter of the people, and robots. The last quarter may join players. */
export function settlers(cast: readonly Role[], guild: number): Role[] {
  const { size } = OLD_GUILDS[guild];
  const known = cast.filter((_, i) => i % 4 === guild);
  const robots = Array.from({ length: size - known.length }, (_, i) => roleOf(cast[0].world, 1000 + 97 * i + guild)!);
  return [...known, ...robots];
}
