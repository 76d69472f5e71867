// The people who live on the servers, so that no player's world is empty: sixty who grow by the servers' calendar, and
// robots, whose strength is a number of their table, as soon as the world is old enough for it.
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

/** Those who are online now, and if these are fewer than `least` those who come next. */
export function online(world: World, least = 0): Person[] {
  const people = cast(world).map((one) => ({ one, wait: one.comesIn() }));
  people.sort((a, b) => a.wait - b.wait);
  return people.filter(({ wait }, i) => !wait || i < least).map(({ one }) => one);
}

// --- robots

/** Each with the day for which it was grown. */
const robots = perWorld(() => new Map<number, { robot: Wanderer; day: number }>());

/** Beyond so many times the strength of who pays nothing, a young world's robots are stronger by little. */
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
