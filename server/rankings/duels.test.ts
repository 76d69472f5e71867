import { beforeAll, expect, test, vi } from 'vitest';
import { attributesAt, heroAt, stageOf } from '#assets/res/config/balance/expected';
import { FRIEND_ORDER, PAID_DIAMOND, SENIOR_ORDER } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { ageTo, levelOn, serverDay } from '#server/cast/calendar';
import { cast, roleOf } from '#server/cast/cast';
import { wake } from '#server/modules/day';
import '#server/modules/dispatch';
import type { Role } from '#server/base/role';
import { loadTables, rows } from '#server/base/tables';
import { World } from '#server/base/world';
import { begin, introduce } from '#server/battles/formations';
import Animal from '#server/modules/Animal';
import Arena from '#server/modules/Arena';
import AwardCenter from '#server/modules/AwardCenter';
import BreakBattle from '#server/modules/BreakBattle';
import Faqi from '#server/modules/Faqi';
import OnlineBattle from '#server/modules/OnlineBattle';
import { strength } from '#server/player/strength';
import { Ladder } from '#server/rankings/ladder';
import { seasonAt } from '#server/rankings/season';
import { standings } from '#server/rankings/standings';
import { newRole } from '#server/testclient';

beforeAll(loadTables);

const { BattleArena, BattleBreak, BattleOnline } = G_BATTLE_TYPE_TAB;
const { query, rewardBox } = BreakBattle.requests;
const recordOf = BreakBattle.load.onSetBreakBattleDB;

function player(world: World): Role {
  const role = newRole(world);
  role.set({ isNewPlayer: 0 });
  return role;
}

/** Begins a day, on which he is as strong and armed as players are by then; `able` makes him stronger than others. */
function grow(role: Role, able = 1): void {
  const level = levelOn(serverDay(role.world));
  role.set({ level: Math.floor(level) });
  for (const module of [Faqi, Animal]) module.outfit(role, stageOf(level), (id) => id);
  Object.assign(strength(role), { power: heroAt(level).power, attr: attributesAt(level, able) });
  wake(role);
}

const modes = {
  [BattleArena]: Arena.requests,
  [BattleBreak]: BreakBattle.requests,
  [BattleOnline]: OnlineBattle.requests,
};

/** Does what a client does: asks about the opponent, begins the fight and reports it. */
function fight(role: Role, type: keyof typeof modes, id: number): number {
  introduce(role, roleOf(role.world, id)!);
  begin(role, type);
  return modes[type].challenge(role, id).battleResult;
}

const lettersOf = (role: Role, start: string) =>
  AwardCenter.load
    .onGetData(role)
    .awardCenterDB.map(({ params, objs }) => [decodeURI(`${params!.awardTitle}`), objs] as const)
    .filter(([title]) => title.startsWith(start));

test('who fights in the arena every day climbs with the people around him, and is paid every morning', () => {
  const world = new World();
  const role = player(world);
  const ranks: number[] = [];
  for (let day = 1; day <= 14; day++, world.shift += DAY) {
    grow(role);
    while (role.record.level >= 14) {
      const { freeBattle, frontN, hots } = Arena.requests.getArenaData(role);
      if (!freeBattle) break;
      const above = Object.keys(frontN).sort((a, b) => hots[a].power - hots[b].power);
      fight(role, BattleArena, Number(above[0]));
    }
    ranks[day] = Ladder.of(world).placeOf(role);
  }
  const people = cast(world).map((one) => Ladder.of(world).placeOf(one));
  expect(new Set([...people, ranks[14]]).size).toBe(61);
  const isAmong = (rank: number) => Math.min(...people) < rank && rank < Math.max(...people);
  expect([ranks[7] < 1500, ranks[14] < ranks[7], isAmong(ranks[14])]).toEqual([true, true, true]);
  expect(lettersOf(role, '竞技场排名奖励')).toHaveLength(12);
});

test('a season among sixty people: places change by and by, and pay once by letter, with the boxes that were forgotten', () => {
  const world = new World();
  const { startTime, endTime } = seasonAt(20_000 * DAY);
  let now = startTime + 3600;
  world.now = () => now;
  ageTo(world, 60);
  let luck = 1;
  vi.spyOn(Math, 'random').mockImplementation(() => {
    luck = (9301 * luck + 49_297) % 233_280;
    return luck / 233_280;
  });
  const role = player(world);
  const places = (at = now) => new Map(standings(world, BreakBattle.settles[0], at).map((one) => [one.role, one.rank]));
  const letters = () => lettersOf(role, '破阵争锋');

  let [won, before] = [0, places()];
  for (let day = 1; day <= 28; day++, now += DAY) {
    grow(role, 1.05);
    // The weakest of those who are left.
    while (recordOf(role).number > 0) {
      const rivals = query(role).filter(({ score }) => score > 0);
      won += fight(role, BattleBreak, rivals.sort((a, b) => a.power - b.power)[0].roleID);
    }
    if (day === 21) {
      expect(rewardBox(role).dropData).toContainEqual({ objectID: SENIOR_ORDER, objectCount: 5 });
      expect(() => rewardBox(role)).toThrow(expect.objectContaining({ code: 'break_score_number_not' }));
    }
    if (day % 7) continue;
    const after = places();
    const moves = [...after].map(([one, rank]) => Math.abs(rank - (before.get(one) ?? rank)));
    if (day > 7) {
      expect(moves.filter((move) => move > 0).length).toBeGreaterThan(20);
      expect(Math.max(...moves)).toBeLessThan(40);
    }
    before = after;
  }
  const rank = places(endTime - 1).get(role)!;
  // Of three fights a day he wins two.
  expect([won > 45 && won < 75, rank > 1 && rank < 25, letters()]).toEqual([true, true, []]);
  const reached = 84 + 4 * won;
  expect(recordOf(role)).toMatchObject({ score: reached, box: 101 });

  const prizes = rows('breakpvp').filter(({ type, prama1, prama2 }) =>
    type === 1 ? 200 < prama1 && prama1 <= reached : prama1 <= rank && rank <= prama2,
  );
  const sum = (column: 'num1' | 'num2') => prizes.slice(0, -1).reduce((all, row) => all + row[column], 0);
  for (const pause of [0, 1, 7]) {
    now += pause * DAY;
    wake(role);
    expect(letters()).toEqual([
      ['破阵争锋排名奖励', expect.objectContaining({ [FRIEND_ORDER]: prizes.at(-1)!.num1 })],
      ['破阵争锋积分奖励', expect.objectContaining({ [SENIOR_ORDER]: sum('num1'), [PAID_DIAMOND]: sum('num2') })],
    ]);
    expect(recordOf(role)).toMatchObject({ score: 0, box: 0, myRank: 0, number: 3 });
  }
});

test('five challenges a day lead through the month: points move places among sixty people, and pay every morning and at the end', () => {
  const world = new World();
  const { startTime, endTime } = seasonAt(20_000 * DAY);
  let now = startTime + 3600;
  world.now = () => now;
  ageTo(world, 60);
  const role = player(world);
  const ranks: number[] = [];
  let won = 0;
  for (let day = 1; day <= 28; day++, now += DAY) {
    grow(role);
    for (let i = 0; i < 5; i++) {
      const { hots } = OnlineBattle.requests.challengeList(role);
      const [weakest] = Object.keys(hots).sort((a, b) => hots[a].power - hots[b].power);
      won += fight(role, BattleOnline, Number(weakest));
    }
    expect(() => fight(role, BattleOnline, 1)).toThrow(expect.objectContaining({ code: expect.any(String) }));
    if (day % 7 === 0) ranks.push(OnlineBattle.load.onSetOnlineBattleDB(role).rank);
  }
  // He never changes his instruments, and still wins more than half of his fights.
  expect([won > 55 && won < 125, ranks.every((rank) => rank > 0 && rank <= 61)]).toEqual([true, true]);
  const letters = () => [lettersOf(role, '冠军月赛每日奖励').length, lettersOf(role, '冠军月赛赛季奖励').length];
  expect([now >= endTime, letters()]).toEqual([true, [27, 0]]);
  for (const days of [0, 1]) {
    now += days * DAY;
    wake(role);
    expect(letters()).toEqual([28, 1]);
  }
  expect(OnlineBattle.load.onSetOnlineBattleDB(role)).toMatchObject({ score: 1000, rank: 0, number: 0 });
});

test('whoever stays away is paid for each day', () => {
  const world = new World();
  let now = seasonAt(world.now()).startTime + 3600;
  world.now = () => now;
  ageTo(world, 60);
  const role = player(world);
  grow(role);
  fight(role, BattleArena, listOf(Arena.requests.getArenaData(role), role)[0]);
  fight(role, BattleOnline, listOf(OnlineBattle.requests.challengeList(role), role)[0]);
  now += 2 * DAY;
  wake(role);
  const { score, currency } = OnlineBattle.load.onSetOnlineBattleDB(role);
  expect(currency).toBe(2 * Math.floor(score / 10));
  for (const title of ['竞技场排名奖励', '冠军月赛每日奖励']) expect(lettersOf(role, title)).toHaveLength(2);
});

const listOf = (told: { hots: Record<number, object> }, role: Role) =>
  Object.keys(told.hots)
    .map(Number)
    .filter((id) => id !== role.record.roleID);

test.each<[name: string, type: keyof typeof modes, left: (role: Role) => number, others: (role: Role) => number[]]>([
  [
    'arena',
    BattleArena,
    (role) => Arena.waits(role).arenaFreeTimes,
    (role) => listOf(Arena.requests.refresh(role), role),
  ],
  [
    'break battle',
    BattleBreak,
    (role) => recordOf(role).number,
    (role) => {
      BreakBattle.requests.refresh(role);
      return query(role).map(({ roleID }) => roleID);
    },
  ],
  [
    'online battle',
    BattleOnline,
    (role) => 5 - OnlineBattle.load.onSetOnlineBattleDB(role).number,
    (role) => listOf(OnlineBattle.requests.challengeList(role), role),
  ],
])(
  '%s: the day’s last duel waits for who has lost his link as it began, and for nobody else',
  (_, type, left, others) => {
    const world = new World();
    ageTo(world, 60);
    const role = player(world);
    grow(role);
    const offered = others(role);
    while (left(role) > 1) fight(role, type, offered[1 + (left(role) % 2)]);
    const challenge = (id: number) => {
      introduce(role, roleOf(world, id)!);
      return begin(role, type)[0];
    };
    const luck = challenge(offered[0]);

    const now = others(role);
    expect([left(role), now.length <= 5, now.includes(offered[0])]).toEqual([1, true, true]);
    const refused = expect.objectContaining({ code: 'break_number_not' });
    expect(() => challenge(now.find((id) => id !== offered[0])!)).toThrow(refused);
    expect(challenge(offered[0])).toEqual(luck);
    modes[type].challenge(role, offered[0]);
    expect(left(role)).toBe(0);
    expect(() => challenge(now.find((id) => id !== offered[0])!)).toThrow(refused);

    // A fight that ends after midnight belongs to the day on which it began.
    world.shift += DAY;
    wake(role);
    const [next] = others(role);
    const all = left(role);
    challenge(next);
    world.shift += DAY;
    wake(role);
    modes[type].challenge(role, next);
    expect(left(role)).toBe(all);
  },
);
