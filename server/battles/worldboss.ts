// The world boss: he rises each day in his hours, and all players and people of a server strike him together.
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

/** Of his levels. */
const HIGHEST = 160;
/** His life, in plain blows of a hero of his level, and what one does to him in a fight; the most is out of reach. */
const LIFE = 160_000;
const FIGHT = { least: 2000, most: 5200, bound: 20_000 };
/** Seconds before he goes until which the people leave his last bar to the players. */
const MERCY = 1800;
/** Within such a time somebody who has just come online looks for him. */
const SOON = 3000;
/** The golden section: however many shares it deals, they lie far apart. */
const EVEN = 0.618034;
/** Latest blows that are told. */
const TOLD = 5;
/** Text of the notice that he has fallen. */
const NOTICE = 434012;

interface Boss {
  /** Of the calendar. */
  day: number;
  level: number;
  hp: number;
  curHp: number;
  log: WorldBossHit[];
  /** Since he rose, until his rankings are settled. */
  damage: Map<Role, number>;
  /** The same by the names of guilds, as long as it is right. */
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

/** When people look for him today, each once, when it is online. */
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

/** The boss who rose last, once all who have come by now have struck him. */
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

/** The same; in his hours another one rises each day, as strong as the first role that looks for him. */
export function bossFor({ world, record }: Role): Boss {
  const today = dayOf(world.now());
  const last = bosses.get(world);
  if (!last || (isOpen(world) && last.day !== today)) {
    const level = Math.min(record.level, HIGHEST);
    const hp = LIFE * blowAt(level);
    const [day, coming] = isOpen(world) ? [today, visits(world, today)] : [0, []];
    bosses.set(world, { day, level, hp, curHp: hp, log: [], damage: new Map(), coming });
    // Whoever fells him does so when it is told.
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

/** `spared`: of his life so much is left to others. */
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
/** Empty without one. */
export const guildNameOf = (role: Role): string => guildOf(role)?.name ?? '';

/** What the guilds of all strikers did together, by their names. */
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

/** The rankings are settled. */
export function forget(world: World): void {
  const boss = lastBoss(world);
  if (boss) Object.assign(boss, { damage: new Map(), guilds: undefined });
}

/** What a client tells of its fight, within what heroes as strong as its own may do. */
export function soundDamage(role: Role, damage: number): number {
  const { level } = role.record;
  const times = Math.max(1, strength(role).power / heroAt(level).power);
  return Math.min(Math.max(0, damage), Math.round(FIGHT.bound * times * blowAt(level)));
}
