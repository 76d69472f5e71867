import { afterAll, expect, test } from 'vitest';
import { heroAt } from '#assets/res/config/balance/expected';
import { beginOf, HOUR } from '#data/tools/calendar';
import type { RoleDetail } from '#net/link/protocol';
import { rows } from '#server/base/tables';
import { World } from '#server/base/world';
import { cast, online, peersOf, roleOf } from '#server/cast/cast';
import { startServers } from '#server/main';
import { strength } from '#server/player/strength';
import { newRole, PlainClient } from '#server/testclient';

const servers = await startServers();
afterAll(() => servers.close());

const FIRST_DAY = 21_000;

/** A world on a day of its life, at an hour of the servers' clock. */
function worldOn(day: number, hour = 12): World {
  const world = new World();
  world.opened = beginOf(FIRST_DAY);
  world.now = () => beginOf(FIRST_DAY + day - 1) + HOUR * hour;
  return world;
}

const powers = (world: World) => cast(world).map((one) => strength(one).power);

test('who grows like others stands among them, and who stops is overtaken', () => {
  const player = heroAt(54).power;
  const stronger = (day: number) => powers(worldOn(day)).filter((power) => power > player).length;
  expect([7, 30, 90].map(stronger)).toEqual([0, expect.closeTo(28, -1), 60]);
  const world = worldOn(1);
  const first = powers(world);
  world.now = () => beginOf(FIRST_DAY + 1);
  expect(powers(world).every((power, i) => power > first[i])).toBe(true);
});

test('they overtake one another as the months pass', () => {
  const order = (day: number) =>
    cast(worldOn(day))
      .map((one) => ({ name: one.record.roleName, power: strength(one).power }))
      .sort((a, b) => b.power - a.power)
      .map(({ name }) => name);
  const [before, after] = [order(60), order(90)];
  expect(before.filter((name, i) => i < 10 && after.indexOf(name) > i).length).toBeGreaterThan(2);
});

test('a young world’s robots are no giants, and the strongest stays the first', () => {
  const robotsOn = (day: number) => [1, 2, 300, 2000].map((id) => strength(roleOf(worldOn(day), id)!).power);
  const [young, old] = [robotsOn(2), robotsOn(200)];
  expect(young[0] / heroAt(17).power).toBeLessThan(7);
  expect(young).toEqual([...young].sort((a, b) => b - a));
  expect(old[0]).toBeGreaterThan(10 * young[0]);
  expect(old[3]).toBe(young[3]);
});

test('everybody has a name of his own, and whoever looks sees who it is, what he wears, and that nobody plays him', async () => {
  const people = cast(new World()).map(({ record }) => record);
  const names = [...people.map(({ roleName }) => roleName), ...rows('robot').map(({ name }) => name)];
  expect(new Set(names).size).toBe(5060);
  const client = await PlainClient.enter(servers, 'curious');
  const look = async (id: number) => (await client.ask('Player', 'queryRoleDetailInfo', id)).at(-1)?.data;
  for (const id of [...people.map(({ roleID }) => roleID), 1, 5000]) {
    const { baseInfo, ...things } = (await look(id)) as RoleDetail;
    expect(baseInfo).toMatchObject({ roleID: id, isWanderer: 1, frame: 20, power: expect.any(Number) });
    const { equip, equipSlot, faqi, fashion, attr } = things as Required<typeof things>;
    const worn = Object.values(equipSlot).filter(({ equipID }) => equipID);
    expect(worn.length).toBeGreaterThan(3);
    expect(worn.filter(({ equipID }) => !equip[equipID])).toEqual([]);
    expect(new Set(worn.map(({ equipID }) => equipID)).size).toBe(worn.length);
    const played = faqi.plan.content.flatMap(({ comb }) => comb.map(({ protoId }) => protoId)).filter(Boolean);
    expect(new Set(played).size).toBe(played.length);
    expect([fashion.length, attr[1]].every((value) => value > 0)).toBe(true);
  }
  for (const id of [0, 5001, 99_999]) expect(await look(id)).toBe('common_account_not_found');
});

test.each([
  // Temper, hour of the day, hours until the person is online, hours until it has answered a friend request.
  ['eager', 3, 7, 7],
  ['eager', 23.9, 0, 0],
  ['steady', 10, 2, 2],
  ['steady', 23.5, 8.5, 8.5],
  ['lazy', 12, 6, 30],
] as const)('%s people asked at %f o’clock', (temper, hour, comes, answers) => {
  const one = cast(worldOn(1, hour)).find((one) => one.temper === temper)!;
  expect(one.comesIn() / HOUR).toBeCloseTo(comes);
  expect(one.answersIn('friend') / HOUR - answers).toBeGreaterThan(0);
  expect(one.answersIn('friend') / HOUR - answers).toBeLessThan(0.2);
  expect(one.answersIn('invitation')).toBeLessThan(7);
});

test('at night those who come next stand in; equals are found at any strength', () => {
  expect([20, 4].map((hour) => online(worldOn(1, hour), 8).length)).toEqual([expect.closeTo(48, -1), 8]);
  for (const [day, level] of [
    [1, 15],
    [14, 40],
    [180, 115],
  ]) {
    const world = worldOn(day);
    const player = newRole(world, 'player');
    strength(player).power = heroAt(level).power;
    const shares = peersOf(player, 5).map((one) => strength(one).power / strength(player).power);
    expect(shares.filter((share) => share > 0.9 && share < 1.1)).toHaveLength(5);
  }
});
