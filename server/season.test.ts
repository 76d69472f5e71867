import { beforeAll, expect, test, vi } from 'vitest';
import { attributesAt } from '#assets/res/config/balance/expected';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { ageTo, levelOn, serverDay } from '#server/cast/calendar';
import { roleOf } from '#server/cast/cast';
import { wake } from '#server/day';
import '#server/dispatch';
import { begin, introduce } from '#server/formations';
import AwardCenter from '#server/modules/AwardCenter';
import BreakBattle from '#server/modules/BreakBattle';
import type { Role } from '#server/role';
import { seasonAt } from '#server/season';
import { standings } from '#server/standings';
import { claimStrength } from '#server/strength';
import { loadTables, rows } from '#server/tables';
import { World } from '#server/world';

beforeAll(loadTables);

const DAY = 86_400;
const { query, challenge, rewardBox } = BreakBattle.requests;
const recordOf = BreakBattle.load.onSetBreakBattleDB;

/** Challenges the weakest who are left, as often as the day allows; gives how often he won. */
function playDay(role: Role): number {
  let won = 0;
  while (recordOf(role).number > 0) {
    const rivals = query(role).filter(({ score }) => score > 0);
    const { roleID } = rivals.reduce((weakest, one) => (one.power < weakest.power ? one : weakest));
    introduce(role, roleOf(role.world, roleID)!);
    begin(role, G_BATTLE_TYPE_TAB.BattleBreak);
    won += challenge(role, roleID).battleResult;
  }
  return won;
}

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
  const role = world.role(world.accounts.register('lin', 'secret'), 12);
  const places = (at = now) => new Map(standings(world, BreakBattle.settles[0], at).map((one) => [one.role, one.rank]));
  const letters = () =>
    AwardCenter.load
      .onGetData(role)
      .awardCenterDB.map(({ params, objs }) => [decodeURI(`${params!.awardTitle}`), objs] as const)
      .filter(([title]) => title.startsWith('破阵争锋'));

  let [won, before] = [0, places()];
  for (let day = 1; day <= 28; day++, now += DAY) {
    const level = levelOn(serverDay(world));
    role.set({ level: Math.floor(level), isNewPlayer: 0 });
    claimStrength(role, attributesAt(level));
    wake(role);
    won += playDay(role);
    if (day === 21) {
      expect(rewardBox(role).dropData).toContainEqual({ objectID: 45002, objectCount: 5 });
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
      ['破阵争锋排名奖励', expect.objectContaining({ 45003: prizes.at(-1)!.num1 })],
      ['破阵争锋积分奖励', expect.objectContaining({ 45002: sum('num1'), 43501: sum('num2') })],
    ]);
    expect(recordOf(role)).toMatchObject({ score: 0, box: 0, myRank: 0, number: 3 });
  }
});
