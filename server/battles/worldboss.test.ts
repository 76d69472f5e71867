import { beforeAll, expect, test, vi } from 'vitest';
import { WORLD_COIN } from '#data/goods';
import { beginOf, dayOf } from '#data/tools/calendar';
import { serverDay } from '#server/cast/calendar';
import { Person } from '#server/cast/person';
import { historyOf } from '#server/social/chat';
import '#server/modules/dispatch';
import type { Role } from '#server/base/role';
import { loadTables, setting } from '#server/base/tables';
import { World } from '#server/base/world';
import { bossFor, CLOSED, FALLEN, OPEN, statusFor, strike } from '#server/battles/worldboss';
import AwardCenter from '#server/modules/AwardCenter';
import WorldBoss from '#server/modules/WorldBoss';
import { settleRankings } from '#server/rankings/settlements';
import { newRole } from '#server/testclient';

beforeAll(loadTables);

const DAY = 20_000;

/** A player of this level on a day of the server, and a clock to turn. */
function playerOn(day: number, level: number) {
  const world = new World();
  world.opened = beginOf(DAY - day + 1);
  const at = (hour: number) => {
    world.now = () => beginOf(DAY) + Math.round(3600 * hour);
  };
  at(9);
  const role = newRole(world, 'player');
  role.set({ level, roleName: '阿行', isNewPlayer: 0 });
  return { world, role, at };
}

test('he rises at ten, as strong as who looks for him first, and the people strike him all day long', () => {
  const { role, at, world } = playerOn(60, 71);
  expect([statusFor(role), serverDay(world)]).toEqual([CLOSED, 60]);
  at(10);
  const { hp, level } = bossFor(role);
  const struck = [13, 16, 19, 21.5].map((hour) => {
    at(hour);
    return bossFor(role).damage.size;
  });
  expect([level, statusFor(role)]).toEqual([71, OPEN]);
  expect(struck.map((count, i) => count - (struck[i - 1] ?? 0) > 2)).toEqual([true, true, true, true]);
  const { curHp, log, damage } = bossFor(role);
  expect([log.length, [...damage.keys()].every((one) => one instanceof Person)]).toEqual([5, true]);
  expect(curHp / hp).toBeLessThan(0.6);
  at(22);
  expect(statusFor(role)).toBe(CLOSED);
});

test('however strong they are, his last bar is left to the players until half past nine', () => {
  const { role, at, world } = playerOn(180, 24);
  at(10);
  bossFor(role);
  at(21.49);
  expect([bossFor(role).curHp, statusFor(role)]).toEqual([setting('worldBoss_hp_guan'), OPEN]);
  strike(bossFor(role), role, 1e7);
  expect(statusFor(role)).toBe(FALLEN);
  expect(historyOf(world).at(-1)?.message).toBe('阿行打出最后一击，今日的世界BOSS已被众人击败！');
});

const { query, challenge, buyChallengeNum } = WorldBoss.requests;
const fight = (role: Role, damage: number) => challenge(role, 60, damage);

test('a result counts once for each way to him; a late one is paid without striking the next boss', () => {
  const { role, at } = playerOn(40, 60);
  const refused = () => expect(() => fight(role, 100)).toThrow('copyscene_challenge_sign');
  refused();
  // He went there while his link was down: the servers weren't told, but the result counts.
  at(12);
  const { damage, bossRoleInfo, dropData } = fight(role, 5e6);
  expect([damage, bossRoleInfo, dropData.length]).toEqual([5e6, { times: 1, buyTimes: 0, totalDamage: 5e6 }, 3]);
  query(role);
  refused();
  buyChallengeNum(role);
  at(24 + 12);
  WorldBoss.newDay(role);
  const late = fight(role, 7e6);
  expect([late.dropData.length, late.bossRoleInfo]).toEqual([3, { times: 0, buyTimes: 0, totalDamage: 0 }]);
});

test('a player hears of his new fights when a day begins; beginners don’t wake the boss', () => {
  const { role, at } = playerOn(40, 60);
  const send = vi.fn();
  Object.assign(role, { inGame: true, link: { send } });
  at(12);
  query(role);
  fight(role, 100);
  expect(WorldBoss.load.onQuery(role)).toMatchObject({ status: OPEN, bossRoleInfo: { times: 1 } });
  at(24);
  WorldBoss.newDay(role);
  expect(send.mock.lastCall![0].at(-1)).toMatchObject({ status: CLOSED, bossRoleInfo: { times: 0 } });
  role.set({ level: 1 });
  expect(WorldBoss.load.onQuery(role)).toEqual({});
});

test('nobody does more than his hero can', () => {
  const { role, at } = playerOn(40, 60);
  at(12);
  query(role);
  expect(fight(role, 1e300).damage).toBeLessThan(1e10);
});

test('his rankings are paid at five the next morning, before another one rises', () => {
  const { role, at, world } = playerOn(5, 24);
  const letters = () => AwardCenter.load.onGetData(role).awardCenterDB.map(({ objs }) => objs[WORLD_COIN]);
  settleRankings(world, WorldBoss.settles);
  at(11);
  strike(bossFor(role), role, 1e12);
  at(24 + 4);
  settleRankings(world, WorldBoss.settles);
  expect([letters(), dayOf(world.now())]).toEqual([[], DAY + 1]);
  at(24 + 12);
  settleRankings(world, WorldBoss.settles);
  expect([letters(), WorldBoss.requests.getRank(role, 1)]).toMatchObject([[2000], { myInfo: { rank: 0 } }]);
});
