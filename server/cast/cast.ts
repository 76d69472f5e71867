// The servers' own people, so that no player's world is empty: sixty who grow with the days of the server, and robots,
// whose strength is a number in their table; a young world weakens the strongest of them.
import { heroAt, levelOf } from '#assets/res/config/balance/expected';
import { SEX_TYPE } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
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

/** The people who are online; if these are fewer than `least`, also those who come online next. */
export function online(world: World, least = 0): Person[] {
  const people = cast(world).map((one) => ({ one, wait: one.comesIn() }));
  people.sort((a, b) => a.wait - b.wait);
  return people.filter(({ wait }, i) => !wait || i < least).map(({ one }) => one);
}

// --- robots

/** Robots by their ids, with the day for which their strength was set. */
const robots = perWorld(() => new Map<number, { robot: Wanderer; day: number }>());

/** Strength above LEAD times that of a player who pays nothing counts only to the power of BEYOND. */
const [LEAD, BEYOND] = [3, 0.15];
function powerOn(day: number, fight: number): number {
  const lead = LEAD * heroAt(levelOn(day)).power;
  return fight <= lead ? fight : lead * (fight / lead) ** BEYOND;
}

function robotOf(world: World, id: number): Wanderer | undefined {
  const row = rows('robot')[id - 1];
  if (!row) return undefined;
  const day = serverDay(world);
  const known = robots(world).get(id);
  if (known?.day === day) return known.robot;
  const robot = known?.robot ?? newRobot(world, row);
  robot.grow(levelOf(powerOn(day, row.fight)));
  robots(world).set(id, { robot, day });
  return robot;
}

function newRobot(world: World, { ID: id, name, face }: Row<'robot'>): Wanderer {
  const isWoman = rows('face').find(({ ID }) => ID === face)?.gender === 2;
  return new Wanderer(world, id, { roleName: name, face, sex: isWoman ? SEX_TYPE.GIRL : SEX_TYPE.BOY });
}

// --- everybody

/** The role with this id: a player, one of the people or a robot. */
export function roleOf(world: World, id: number): Role | undefined {
  cast(world);
  return robotOf(world, id) ?? [...world.roles.values()].find(({ record }) => record.roleID === id);
}

/** People and robots whose strength is about `times` that of the role, the nearest first. */
export function peersOf(role: Role, count: number, times = 1): Wanderer[] {
  const power = Math.max(1, times * strength(role).power);
  const distance = (one: Role) => Math.abs(Math.log(strength(one).power / power));
  // The table begins with the strongest.
  const stronger = rows('robot').filter(({ fight }) => fight > power).length;
  const near = rows('robot').slice(Math.max(0, stronger - count), stronger + count);
  const all = [...cast(role.world), ...near.map(({ ID }) => robotOf(role.world, ID)!)];
  return all.sort((a, b) => distance(a) - distance(b)).slice(0, count);
}
