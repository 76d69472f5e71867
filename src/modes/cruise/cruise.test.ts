import { beforeEach, expect, test, vi } from 'vitest';
import { battleAfter, startFighter, wait, waitOnline } from '#battle/entry/testbattle';
import { idlemap } from '#battle/onhook/idlemap';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { INSTRUMENT_LOT } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, tap, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import { cruisemanager } from '#modes/cruise/cruisemanager';
import cruiseview from '#modes/cruise/cruiseview.prefab';
import '#modes/cruise/messages';
import { CITIES, wayBetween } from '#modes/cruise/realm';
import '#modes/cruise/register';
import { Server } from '#net/link/csdefmanager';
import { socketmanager } from '#net/link/socketmanager';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';

const { Win, Failed } = G_BATTLE_RESULT_TAB;
const journey = cruisemanager.instance;
const points = () => playerdata.instance.getCpTimes();

const client = await startFighter('rider', 20, 3);

const pass = (seconds: number) => waitOnline(client, seconds);

beforeEach(async () => {
  showScene(tipLayers());
  engine.scene!.insert(instantiate(cruiseview), 0);
  await pass(1);
});

test('roads lead from every city to every other one', () => {
  for (const [from, start] of CITIES.entries()) {
    for (const [to, goal] of CITIES.entries()) {
      if (from === to) continue;
      const way = wayBetween(from, to);
      expect([way[0], way.at(-1)]).toEqual([start, goal]);
      const steps = way.slice(1).map(([x, y], i) => Math.hypot(x - way[i][0], y - way[i][1]));
      expect(Math.max(...steps)).toBeLessThan(40);
    }
  }
});

test('a press leads to a city, a long one takes ten points, or what is left; both bring something', async () => {
  const { percent } = journey.getCruise();
  const before = points();
  press('btn_start');
  press('btn_start');
  await pass(5);
  expect([points(), !!find('getrewardtip')]).toEqual([before - 1, true]);
  tap(20, 1200);
  await wait(0.5);
  press('check_ten');
  press('btn_start');
  await pass(5);
  expect(points()).toBe(before - 11);
  expect(journey.getCruise().percent - percent).toBe(Math.floor((10_000 * 11) / journey.chapter!.percentNum));
  tap(20, 1200);
  await client.ask(() => playerdata.instance.updateRoleData({ cp: 3 }));
  const sent = vi.spyOn(Server.Cruise, 'cruise');
  await wait(0.5);
  press('btn_start');
  await pass(4);
  expect(sent.mock.calls).toEqual([[3]]);
});

test('what a step has brought is told wherever the player has gone since', async () => {
  tap(20, 1200);
  await wait(0.5);
  find('cruiseview')!.destroy();
  await client.ask(() => Server.Cruise.cruise(1));
  await wait(1);
  expect(find('getrewardtip')).toBeDefined();
});

test('whoever has no points goes nowhere', async () => {
  await client.ask(() => playerdata.instance.updateRoleData({ cp: 0 }));
  expect(await client.ask(() => press('btn_start'))).toEqual(['巡游次数不足']);
});

/** Travels until the lord is there, or to a later `percent`; returns how many lots were found. */
async function travel(percent = 10_000): Promise<number> {
  const before = countOf(INSTRUMENT_LOT);
  while (journey.getCruise().percent < percent) {
    if (points() < 20) await client.pass(DAY);
    await client.ask(() => Server.Cruise.cruise(10));
  }
  await wait(1);
  // Closes the popups that show what was found.
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  await wait(1);
  return countOf(INSTRUMENT_LOT) - before;
}

test('whoever would rather stay with his team has begun no battle', async () => {
  await travel();
  await wait(1);
  const begin = vi.spyOn(Server.Cruise, 'startChallenge');
  const [team, isAsked] = [idlemap.team, vi.fn()];
  idlemap.team = { checkOtherTeamBattle: isAsked } as never;
  await client.ask(() => press('btn_boss'));
  idlemap.team = team;
  expect([isAsked.mock.calls.length, begin.mock.calls.length]).toEqual([1, 0]);
});

async function fight(): Promise<gathercontrol> {
  const battle = await battleAfter(client, async () => {
    await client.ask(() => press('btn_boss'));
    await wait(1.5);
    press('btn_go');
  });
  client.servers.control.playOn(30);
  return battle;
}

test.each<[string, result: G_BATTLE_RESULT_TAB, isCut?: boolean]>([
  ['lost', Failed],
  ['won', Win],
  ['won while the link was down', Win, true],
])('at the end of the way waits the lord; a battle that was %s spends no points', async (_, result, isCut) => {
  const { chapter } = journey.getCruise();
  const found = await travel();
  const [lots, left] = [countOf(INSTRUMENT_LOT), points()];
  const battle = await fight();
  if (isCut) socketmanager.instance.reconnect();
  battle.exitBattle(result);
  const isWon = result === Win;
  await client.until(() => journey.getCruise().chapter === chapter + Number(isWon));
  await pass(5);
  expect([!!find('gameover'), points(), countOf(INSTRUMENT_LOT) - lots]).toEqual([true, left, isWon ? 3 : 0]);
  expect(textOf('gameover/text_wait')).toBe(isWon ? '' : '本场没有奖励');
  tap(20, 1200);
  expect([found <= 2, journey.isLordNear]).toEqual([true, !isWon]);
});

test('whoever travels on before he fights finds in the next chapter what lies on its whole way', async () => {
  await travel(15_000);
  const before = countOf(INSTRUMENT_LOT);
  await client.ask(() => Server.Cruise.startChallenge());
  client.servers.control.playOn(30);
  await client.ask(() => Server.Cruise.challenge(0, {}, {}));
  expect(journey.getCruise().percent).toBeGreaterThan(3000);
  await travel();
  expect(countOf(INSTRUMENT_LOT) - before).toBe(3 + 2);
});
