// The people who live on the servers, so that no player's world is empty: sixty who grow by the servers' calendar, and
// robots, whose strength never changes.
import { heroAt, levelOf } from '#assets/res/config/balance/expected';
import { SEX_TYPE } from '#data/commondefine';
import type { Role } from '#server/base/role';
import { rows } from '#server/base/tables';
import { perWorld, type World } from '#server/base/world';
import { levelOn, serverDay } from '#server/cast/calendar';
import { Person, tempers } from '#server/cast/person';
import { Wanderer } from '#server/cast/wanderer';
import { strength } from '#server/player/strength';

function settle(world: World): Person[] {
  const people: Person[] = [];
  for (const [temper, { names, strength }] of Object.entries(tempers)) {
    const all = names.split(/\s+/);
    for (const [i, name] of all.entries()) {
      const share = i / (all.length - 1);
      const strong = strength[0] + share * (strength[1] - strength[0]);
      people.push(new Person(world, temper as keyof typeof tempers, strong, name, people.length));
    }
  }
  for (const one of people) world.roles.set(`person ${one.number}`, one);
  return people;
}

const casts = perWorld((world) => ({ people: settle(world), day: 0 }));

/** All sixty, as strong as they are today. */
export function cast(world: World): readonly Person[] {
  const known = casts(world);
  const day = serverDay(world);
  if (known.day !== day) {
    const { power } = heroAt(levelOn(day));
    for (const one of known.people) one.grow(levelOf(power * one.strengthOn(day)));
  }
  known.day = day;
  return known.people;
}

/** Those who are online now, and if these are fewer than `least` those who come next. */
export function online(world: World, least = 0): Person[] {
  const people = cast(world).map((one) => ({ one, wait: one.comesIn() }));
  people.sort((a, b) => a.wait - b.wait);
  return people.filter(({ wait }, i) => !wait || i < least).map(({ one }) => one);
}

// --- robots

const robots = perWorld(() => new Map<number, Wanderer>());

function robotOf(world: World, id: number): Wanderer | undefined {
  const known = robots(world);
  const row = rows('robot')[id - 1];
  if (!row || known.has(id)) return known.get(id);
  const sex = rows('face').find(({ ID }) => ID === row.face)?.gender === 2 ? SEX_TYPE.GIRL : SEX_TYPE.BOY;
  const robot = new Wanderer(world, id, { roleName: row.name, face: row.face, sex });
  robot.grow(levelOf(row.fight));
  known.set(id, robot);
  return robot;
}

// --- everybody

/** Whoever has this id: a player, one of the people or a robot. */
export function roleOf(world: World, id: number): Role | undefined {
  cast(world);
  return robotOf(world, id) ?? [...world.roles.values()].find(({ record }) => record.roleID === id);
}

/** People and robots who are about as strong as the role, or as so many times its strength, the nearest first. */
export function peersOf(role: Role, count: number, times = 1): Wanderer[] {
  const power = Math.max(1, times * strength(role).power);
  const distance = (one: Role) => Math.abs(Math.log(strength(one).power / power));
  // The strongest stand first.
  const stronger = rows('robot').filter(({ fight }) => fight > power).length;
  const near = rows('robot').slice(Math.max(0, stronger - count), stronger + count);
  const all = [...cast(role.world), ...near.map(({ ID }) => robotOf(role.world, ID)!)];
  return all.sort((a, b) => distance(a) - distance(b)).slice(0, count);
}
