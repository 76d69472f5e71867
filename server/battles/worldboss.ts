// The world boss: he appears each day at fixed hours, and all players and people of a server fight him together.
import { heroAt } from '#assets/res/config/balance/expected';
import { beginOf, dayOf, hoursIn, timeOf } from '#data/tools/calendar';
import type { WorldBossHit } from '#net/link/protocol';
import { later } from '#server/base/agenda';
import type { Role } from '#server/base/role';
import { rowOf } from '#server/base/rules';
import { setting } from '#server/base/tables';
import type { World } from '#server/base/world';
import { cast } from '#server/cast/cast';
import type { Person } from '#server/cast/person';
import { strength } from '#server/player/strength';
import { guildOf } from '#server/social/guilds';
import { announce } from '#server/social/notices';

export const [CLOSED, OPEN, FALLEN] = [0, 1, 2];

/** His highest level. */
const HIGHEST = 160;
/** His life, and a person's damage in one fight, in plain blows of a hero; `bound`: the most that clients may claim. */
const LIFE = 160_000;
const FIGHT = { least: 2000, most: 5200, bound: 20_000 };
/** Seconds before he leaves in which the people, too, may defeat him; until then they leave that to players. */
const MERCY = 1800;
/** Somebody who comes online fights him within this many seconds. */
const SOON = 3000;
/** The golden ratio: its multiples, without their whole part, are spread evenly. */
const EVEN = 0.618034;
/** The latest hits that clients are shown. */
const TOLD = 5;
/** Text of the notice that he has fallen. */
const NOTICE = 434012;

interface Boss {
  /** The calendar's day. */
  day: number;
  level: number;
  hp: number;
  curHp: number;
  log: WorldBossHit[];
  /** Each role's damage since he appeared, until the rankings are settled. */
  damage: Map<Role, number>;
  /** The same by names of guilds; undefined after each hit, until it is needed. */
  guilds?: ReadonlyMap<string, number>;
  /** People who have yet to strike, the next one first. */
  coming: { person: Person; at: number }[];
}

const bosses = new WeakMap<World, Boss>();

const hours = () => hoursIn(rowOf('worldbossdata', { ID: 1 }, 'common_game_config').opentime);

function isOpen(world: World): boolean {
  const [open, close] = hours();
  const time = timeOf(world.now());
  return time >= open && time < close;
}

/** A plain blow of a hero of this level. */
const blowAt = (level: number): number =>
  rowOf('monsterlv', { level: 10_000 + Math.min(level, HIGHEST) }, 'common_game_config').hp;

/** When the people fight him today: each once, while it is online. */
function visits(world: World, day: number): Boss['coming'] {
  const [open, close] = hours().map((time) => beginOf(day) + time);
  const times = cast(world).map((person) => {
    // Evenly over his hours, and each at another time every day.
    const wish = open + ((EVEN * (person.number + 7 * day)) % 1) * (close - open);
    const wait = person.comesIn(wish);
    return { person, at: wish + wait + (wait && Math.random() * SOON) };
  });
  return times.filter(({ at }) => at < close).sort((a, b) => a.at - b.at);
}

/** The latest boss, after the hits of all people whose time has come. */
function lastBoss(world: World): Boss | undefined {
  const boss = bosses.get(world);
  if (!boss) return;
  const late = beginOf(boss.day) + hours()[1] - MERCY;
  while (boss.coming.length && boss.coming[0].at <= world.now()) {
    const { person, at } = boss.coming.shift()!;
    const { least, most } = FIGHT;
    const damage = Math.round(blowAt(person.record.level) * (least + Math.random() * (most - least)));
    if (boss.curHp > 0) strike(boss, person, damage, at < late ? setting('worldBoss_hp_guan') : 0);
  }
  return boss;
}

/** The same, but in his hours a new one appears each day, at the level of the first role that asks for him. */
export function bossFor({ world, record }: Role): Boss {
  const today = dayOf(world.now());
  const last = bosses.get(world);
  if (!last || (isOpen(world) && last.day !== today)) {
    const level = Math.min(record.level, HIGHEST);
    const hp = LIFE * blowAt(level);
    const [day, coming] = isOpen(world) ? [today, visits(world, today)] : [0, []];
    bosses.set(world, { day, level, hp, curHp: hp, log: [], damage: new Map(), coming });
    // The last hits are made on time, so that his defeat is announced when it happens.
    const late = beginOf(today) + hours()[1] - MERCY;
    for (const { at } of coming) if (at >= late) later(world, at - world.now(), () => lastBoss(world));
  }
  return lastBoss(world)!;
}

export function statusFor({ world }: Role): number {
  const boss = lastBoss(world);
  if (!isOpen(world)) return CLOSED;
  return boss?.day === dayOf(world.now()) && !boss.curHp ? FALLEN : OPEN;
}

/** `spared`: the life that this hit leaves to others. */
export function strike(boss: Boss, role: Role, damage: number, spared = 0): void {
  const { roleID, roleName } = role.record;
  const lived = boss.curHp > 0;
  boss.curHp = Math.max(Math.min(boss.curHp, spared), boss.curHp - damage);
  boss.damage.set(role, (boss.damage.get(role) ?? 0) + damage);
  boss.guilds = undefined;
  boss.log = [...boss.log, { roleID, roleName, damage }].slice(-TOLD);
  const { world } = role;
  if (lived && !boss.curHp && isOpen(world) && boss.day === dayOf(world.now())) announce(world, NOTICE, roleName);
}

export const damageOf = (role: Role): number => lastBoss(role.world)?.damage.get(role) ?? 0;
/** Empty without a guild. */
export const guildNameOf = (role: Role): string => guildOf(role)?.name ?? '';

/** The damage of each guild, by its name. */
export function guildDamage(world: World): ReadonlyMap<string, number> {
  const boss = lastBoss(world);
  if (!boss) return new Map();
  if (!boss.guilds) {
    const sums = new Map<string, number>();
    for (const [role, damage] of boss.damage) {
      const guild = guildNameOf(role);
      if (guild) sums.set(guild, (sums.get(guild) ?? 0) + damage);
    }
    boss.guilds = sums;
  }
  return boss.guilds;
}

/** Called when the rankings are settled. */
export function forget(world: World): void {
  const boss = lastBoss(world);
  if (boss) Object.assign(boss, { damage: new Map(), guilds: undefined });
}

/** Limits the damage that a client claims to what a hero as strong as its own can do. */
export function soundDamage(role: Role, damage: number): number {
  const { level } = role.record;
  const times = Math.max(1, strength(role).power / heroAt(level).power);
  return Math.min(Math.max(0, damage), Math.round(FIGHT.bound * times * blowAt(level)));
}
