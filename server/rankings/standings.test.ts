import { beforeAll, expect, test } from 'vitest';
import { GOLD } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import type { Role } from '#server/base/role';
import { loadTables } from '#server/base/tables';
import { World } from '#server/base/world';
import { cast } from '#server/cast/cast';
import AwardCenter from '#server/modules/AwardCenter';
import { seasonAt, seasonFights } from '#server/rankings/season';
import { type Settlement, settleRankings } from '#server/rankings/settlements';
import { ranked, standings } from '#server/rankings/standings';
import { newRole } from '#server/testclient';

beforeAll(loadTables);

/** Three players, and what they are ranked by. */
function players(...points: number[]) {
  const world = new World();
  const roles = points.map((_, i) => newRole(world, `player${i}`));
  const values = new Map(roles.map((role, i) => [role, points[i]]));
  return { world, roles, values, value: (role: Role) => values.get(role) ?? 0 };
}

test('equals keep their order, and whoever has too little is told so', () => {
  const { world, roles, value } = players(5, 9, 9, 2);
  const ranking = { value, least: 3 };
  expect(standings(world, ranking).map(({ rank, role }) => [rank, roles.indexOf(role)])).toEqual([
    [1, 1],
    [2, 2],
    [3, 0],
  ]);
  const told = (role: Role) => ranked(role, ranking, ({ rank, value }) => [rank, value], 2);
  expect(told(roles[0])).toEqual({
    own: [3, 5],
    first: [
      [1, 9],
      [2, 9],
    ],
  });
  expect(told(roles[3]).own).toEqual([0, 2]);
});

test('places are paid once a day at five, by what players had until then', () => {
  const { world, roles, values, value } = players(5, 9, 2);
  const gold = (rankMin: number, rankMax: number, num1: number) => ({ rankMin, rankMax, reward1: GOLD, num1 });
  const settlement: Settlement = {
    name: '试炼',
    value,
    rewards: () => [gold(1, 1, 100), gold(2, 2, 50)],
    restart: (role) => values.delete(role),
  };
  const letters = () =>
    roles.map((role) => AwardCenter.load.onGetData(role).awardCenterDB.map(({ objs }) => objs[GOLD]));
  const at = (hours: number) => {
    world.now = () => 20_000 * DAY + (hours - 8) * 3600;
    settleRankings(world, [settlement]);
    return letters();
  };
  expect(at(6)).toEqual([[], [], []]);
  expect(at(24 + 4.9)).toEqual([[], [], []]);
  expect(at(24 + 5)).toEqual([[50], [100], []]);
  values.set(roles[2], 1);
  expect(at(24 + 7)).toEqual([[50], [100], []]);
  expect(at(48 + 5)).toEqual([[50], [100], [100]]);
  // The clock is set back, and the hour comes again.
  expect([at(48 + 4), at(48 + 6)].at(-1)).toEqual([[50], [100], [100]]);
  expect(AwardCenter.load.onGetData(cast(world)[0]).awardCenterDB).toEqual([]);
});

test('a season is paid once, when its four weeks are over, by what people had reached at its end', () => {
  const { world, roles, values } = players(60, 9);
  const settlement: Settlement = {
    name: '论剑',
    seasonal: true,
    value: (role, now) => values.get(role) ?? seasonFights(role, 3, now).won,
    rewards: () => [{ rankMin: 1, rankMax: 99, reward1: GOLD, num1: 100 }],
    restart: (role) => values.delete(role),
  };
  const { startTime, endTime } = seasonAt(20_000 * DAY);
  expect([startTime % DAY, endTime - startTime]).toEqual([21 * 3600, 28 * DAY]);
  const letters = (at: number) => {
    world.now = () => at;
    settleRankings(world, [settlement]);
    return roles.map((role) =>
      AwardCenter.load.onGetData(role).awardCenterDB.map(({ params }) => decodeURI(`${params!.awardString}`)),
    );
  };
  expect([letters(startTime), letters(endTime - DAY), letters(endTime - 1)].flat(2)).toEqual([]);
  const [[first], [last]] = letters(endTime + 3 * DAY);
  // The servers' own people have about forty victories by then.
  expect([first, last]).toEqual([expect.stringMatching(/第\d名/), expect.stringMatching(/第62名/)]);
  expect(letters(endTime + 9 * DAY).flat()).toEqual([first, last]);
});
