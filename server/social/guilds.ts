// The guilds of a world, and who belongs to which.
import { later } from '#server/base/agenda';
import type { Role } from '#server/base/role';
import { rows } from '#server/base/tables';
import { perWorld, type World } from '#server/base/world';
import { serverDay } from '#server/cast/calendar';
import { cast, roleOf } from '#server/cast/cast';
import { Wanderer } from '#server/cast/wanderer';
import { DILIGENCE, Guild } from '#server/social/guild';
import { giveDaily, OLD_GUILDS, settlers, stranger } from '#server/social/guildpeople';
import { RANK } from '#social/guild/ranks';

const worlds = new WeakMap<World, Map<number, Guild>>();
const homes = new WeakMap<Role, Guild>();
const ids = perWorld(() => ({ last: 100 }));

/** A number for a guild or an application. */
export const nextID = (world: World): number => ++ids(world).last;

/** All guilds, as they are today. */
export function guilds(world: World): Guild[] {
  if (!worlds.has(world)) {
    worlds.set(world, new Map());
    for (const [i, { name, symbol, condition, size }] of OLD_GUILDS.entries()) {
      const exp = (serverDay(world) - 1) * size * DILIGENCE;
      const guild = found(world, name, symbol, condition, settlers(cast(world), i), exp);
      giveDaily(guild);
    }
  }
  const all = [...worlds.get(world)!.values()];
  for (const guild of all) if (guild.wake()) beginDay(guild);
  return all;
}

/** Makes a guild; the first of the roles leads it. */
export function found(
  world: World,
  name: string,
  symbol: number,
  condition: number,
  roles: readonly Role[],
  exp = 0,
): Guild {
  const guild = new Guild(world, nextID(world), name, symbol, condition, exp);
  worlds.get(world)!.set(guild.id, guild);
  for (const [i, role] of roles.entries()) enter(guild, role, i ? RANK.MEMBER : RANK.LEADER);
  // An old guild was founded before the oldest line of its log.
  if (!exp) guild.note('{}创建了仙盟', roles[0]);
  return guild;
}

/** The guild that a role belongs to. */
export function guildOf(role: Role): Guild | undefined {
  guilds(role.world);
  return homes.get(role);
}

export function enter(guild: Guild, role: Role, rank = RANK.MEMBER): void {
  for (const one of guilds(role.world)) one.applications = one.applications.filter((ask) => ask.role !== role);
  guild.add(role, rank);
  homes.set(role, guild);
}

export function quit(guild: Guild, role: Role): void {
  guild.members.delete(role);
  homes.delete(role);
}

export function disband(guild: Guild): void {
  for (const role of guild.members.keys()) homes.delete(role);
  worlds.get(guild.world)!.delete(guild.id);
}

/** The lowest level that may join. */
export function leastLevel({ condition }: Guild): number {
  return rows('guildjoinset').find(({ ID }) => ID === condition)?.param[0] ?? 0;
}

// --- what people bring to a player's guild

/**
 * Seconds after the start of a day at which people apply to a player's guild, as long as it has fewer than `ENOUGH`
 * members and applications together.
 */
const APPLICANTS = [60, 900, 7200];
const ENOUGH = 24;

/** Filled by the module, so that people apply like players. */
export const applicants = { apply: (_role: Role, _guild: Guild): void => {} };

export function beginDay(guild: Guild): void {
  // Looking up a robot makes it grow.
  for (const { record } of guild.people) roleOf(guild.world, record.roleID);
  giveDaily(guild);
  if (guild.isOfPeople) return;
  for (const after of APPLICANTS) {
    later(guild.world, after, () => {
      if (!worlds.get(guild.world)!.has(guild.id) || guild.members.size + guild.applications.length >= ENOUGH) return;
      const role = stranger(guild, (one) => one instanceof Wanderer && isFree(guild, one));
      if (role) applicants.apply(role, guild);
    });
  }
}

const isFree = (guild: Guild, role: Role) =>
  !homes.has(role) && !guild.applications.some((ask) => ask.role === role) && role.record.level >= leastLevel(guild);
