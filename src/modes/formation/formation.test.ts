import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { GOLD } from '#data/goods';
import { endRole } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { engine, play } from '#engine/engine';
import { node, part } from '#engine/prefab';
import { find, textOf } from '#engine/testing';
import { wallTime } from '#engine/time/scheduler';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { stationsOf } from '#modes/formation/fight/teams';
import { foeTeams } from '#modes/formation/foes';
import { addFormationMode, type FormationMode } from '#modes/formation/formationmode';
import { artstrip } from '#modes/formation/view/artstrip';
import { battlefield } from '#modes/formation/view/battlefield';
import { battlereport } from '#modes/formation/view/battlereport';
import { battleview } from '#modes/formation/view/battleview';
import { Server } from '#net/link/csdefmanager';
import type { Role } from '#server/base/role';
import { fightRules, foes, fought } from '#server/battles/formations';
import { resmanager } from '#startup/resmanager';
import { openTip } from '#ui/popups/opentip';
import { tipLayers } from '#ui/popups/tiphost';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { basescene } from '#ui/views/basescene';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleTest]: Row<'dailymapdata'>;
  }
}

const { BattleTest, BattleArena, BattleDailyCopy } = G_BATTLE_TYPE_TAB;
const manager = battlemanager.instance;
const row = (id = 104) => clientdb.instance.getData('dailymapdata')![id];
const won = vi.fn();
const home = vi.fn(() => [SYS_VIEW_ENUM.TEAM] as const);
const mode: FormationMode<G_BATTLE_TYPE_TAB.BattleTest> = {
  type: BattleTest,
  title: () => '',
  foes: (enemy) => foeTeams(stationsOf(enemy, 'station#')),
  stage: ({ id }) => id,
  ...{ won, home },
};
/** The hero's strength as the servers tell it, and his role there. */
let strength = 1;
let role: Role;

const client = await startPlayer('watcher', 60, 30);
beforeAll(async () => {
  addFormationMode(mode);
  fightRules.set(BattleTest, {
    attributes(one, usual) {
      role = one;
      return Object.fromEntries(Object.entries(usual).map(([id, value]) => [id, Math.floor(value * strength)]));
    },
  });
});
beforeEach(() => {
  engine.run(node('scene', { at: [360, 640], with: part(basescene) }));
  manager.leave();
  client.popups.length = 0;
  vi.clearAllMocks();
});

/** Puts each view that opens into the test's scene. */
eventmanager
  .getInstance()
  .on(
    UI_EVT.CHANGE_VIEW,
    ({ rootNode, params }) => engine.scene!.add(rootNode).getComponent(baseview)!.receive(params),
    mode,
  );

/** Begins a battle and waits until its view has come. */
async function start(id = 104): Promise<string[]> {
  const says = await client.ask(() => manager.battleStart(BattleTest, row(id)));
  // The view, the fighters and what they throw load one after the other.
  for (let i = 0; i < 4; i++) await client.settle(0.02);
  return says;
}

test('client and servers see the same fight, won or lost', async () => {
  const results = new Set<boolean>();
  for (const [id, share] of [
    [104, 1],
    [304, 0.4],
    [605, 0.6],
    [702, 1.2],
  ] as const) {
    strength = share;
    await start(id);
    const seen = manager.getBattleConfig()!.fought;
    const counts = fought(role, BattleTest, [foes(stationsOf(row(id), 'station#'))], id);
    expect(seen.bouts[0].bout!.events).toEqual(counts.bouts[0].bout!.events);
    results.add(seen.won);
    manager.leave();
  }
  expect(results.size).toBe(2);
  expect(() => fought(role, BattleTest, [foes(stationsOf(row(), 'station#'))])).toThrow('copyscene_challenge_sign');
});

test("stars of the hero's own weapon bring skills, which open the fight by their names, on the servers as well", async () => {
  strength = 0.7;
  const called = vi.spyOn(battlefield.prototype, 'call');
  const first: number[] = [];
  for (const stars of [0, 3]) {
    await client.stock({ [GOLD]: 100_000_000, 40586: 6 });
    await client.ask(() => Array.from({ length: stars }, () => Server.SpecialEquip.awake(1)));
    await start(304);
    const { events } = manager.getBattleConfig()!.fought.bouts[0].bout!;
    expect(fought(role, BattleTest, [foes(stationsOf(row(304), 'station#'))], 304).bouts[0].bout!.events).toEqual(
      events,
    );
    first.push(events.find((event) => event.kind === 'hurt')!.damage);
    while (!called.mock.calls[first.length - 1]) play(0.1);
    manager.leave();
  }
  // The stars' attributes alone would add only 3 %.
  expect(first[1] / first[0]).toBeGreaterThan(1.3);
  expect([called.mock.lastCall![1], textOf('text_art')]).toEqual(['叩问心门', '照见本心']);
});

test('one battle at a time; an answer that nobody waits for begins none', async () => {
  strength = 1;
  const ask = vi.spyOn(Server.Pet, 'queryTeamAttr').mockReturnValue(true);
  expect(manager.battleStart(BattleTest, row())).toBe(true);
  expect(manager.battleStart(BattleDailyCopy, row())).toBe(false);
  wallTime.advance(5.1);
  manager.setTeamAttr({ 10001: { 1: 1000, 2: 100 } });
  expect([client.says.slice(-2), manager.getBattleType()]).toEqual([['正在请求战斗', '请求战斗超时'], undefined]);
  ask.mockRestore();

  await start();
  expect(manager.getBattleType()).toBe(BattleTest);
  expect(manager.battleStart(BattleDailyCopy, row())).toBe(false);
  expect(client.says.at(-1)).toBe('正在进行其他战斗，请稍后再试');
});

test('where nobody stands, or the link fails, no battle begins, and the player is told', async () => {
  const empty = { ...row(), station1: 0, station2: 0, station3: 0, station4: 0, station5: 0, station6: 0 };
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const begin = async (enemy: Row<'dailymapdata'>) => {
    const says = await client.ask(() => manager.battleStart(BattleTest, enemy));
    await client.settle(0.1);
    return [says, manager.getBattleType()];
  };
  expect(await begin(empty)).toEqual([['请求战斗失败'], undefined]);
  const fetch = vi.spyOn(resmanager.instance, 'preloadResource');
  fetch.mockImplementationOnce((_type, _path, done) => done?.(new Error('no link'), null));
  expect(await begin(row())).toEqual([['请求战斗失败'], undefined]);
});

test('whoever leaves by another way, or logs out, can begin the next one', async () => {
  await start();
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TEAM);
  await client.settle(0.1);
  expect(manager.getBattleType()).toBeUndefined();
  await start();
  expect(manager.getBattleType()).toBe(BattleTest);
  endRole();
  expect(manager.getBattleType()).toBeUndefined();
  await client.enter('watcher');
});

test('a rise that is still to be told ends no battle when its popup closes for it', async () => {
  const tips = engine.scene!.add(tipLayers()).find('node_tip')!;
  // The level-up popup waits behind the popup from which the battle begins.
  tips.add(node('dialog'));
  openTip('prefab/tips/leveluptip');
  await client.settle();
  await start();
  expect(tips.children).toHaveLength(2);
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  expect(manager.getBattleType()).toBe(BattleTest);
});

test('who skips a fight reports the same as who watches it; the end is told once', async () => {
  const told: unknown[][] = [];
  for (const isSkipped of [false, true]) {
    const seen = vi.spyOn(battlereport.prototype, 'tell');
    await start();
    play(2);
    if (isSkipped) engine.scene!.find('battleview')!.getComponent(battleview)!.skip();
    play(isSkipped ? 1 : 60, 0.05);
    told.push([...seen.mock.calls, won.mock.lastCall?.[1][1]]);
    seen.mockRestore();
    manager.leave();
  }
  expect(told[0].length).toBeGreaterThan(30);
  expect(told[1]).toEqual(told[0]);
  expect(won).toHaveBeenCalledTimes(2);
});

test('in the view of the last battle the next one begins anew, and the art comes that the bowl promises', async () => {
  strength = 0.7;
  const arts: unknown[][] = [];
  vi.spyOn(artstrip.prototype, 'show').mockImplementation(({ name }) => void arts.push([name, textOf('text_art')]));
  for (let battle = 0; battle < 3; battle++) {
    await start(304);
    expect([textOf('text_round'), find('node_rage')!.y]).toEqual(['1', -150]);
    while (arts.length <= battle) play(0.1);
    manager.leave();
  }
  expect(arts.map(([name]) => name)).toEqual(arts.map(([, promised]) => promised));
});

test('a victory that the servers don’t settle leads home, and the player is told what becomes of it', async () => {
  strength = 1;
  const unpaid = [
    ['这场战斗没有奖励', () => eventmanager.getInstance().emit('CLAIM_REFUSED', 'never')],
    // The servers don't answer.
    ['下次登录时再结算奖励', () => wallTime.advance(15)],
  ] as const;
  for (const [said, act] of unpaid) {
    await start();
    manager.onWin(manager.getBattleConfig()!);
    act();
    expect([client.says.at(-1), manager.getBattleType(), home.mock.calls.length]).toEqual([said, undefined, 1]);
    home.mockClear();
  }
});

test.each([
  ['stays on the device', undefined],
  ['is reported by modes that count it', vi.fn(() => manager.battleResultCbk(BattleTest, { battleResult: 0 }))],
])('a defeat %s', async (_, lost) => {
  strength = 0.2;
  Object.assign(mode, { lost });
  await start();
  play(60, 0.05);
  expect([won.mock.calls.length, lost?.mock.calls.length ?? client.popups[0][0]]).toEqual([
    0,
    lost ? 1 : 'prefab/battle/failtip',
  ]);
  expect(client.popups.at(-1)).toMatchObject(
    lost ? ['prefab/gather/tips/gameover', { isWon: false }] : ['prefab/battle/failtip', { left: expect.any(Number) }],
  );
  manager.exitBattleScene(BattleTest);
  expect([manager.getBattleType(), home.mock.calls.length]).toEqual([undefined, 1]);
});

test('what the servers are told of a fighter', () => {
  for (const [kind, value] of [
    [3, 120.7],
    [3, -300.2],
    [3, 80],
    [1, 1],
    [1, 1],
    [7, 55],
  ] as const) {
    manager.setCheckInfo(BattleArena, 2, kind, value);
  }
  expect(manager.getCheckList(BattleArena)).toEqual({ 2: [2, 0, -301, 0, -101, 0, 55] });
  for (const atkValue of [5, 7]) manager.addPetResult(BattleArena, 1, 102, { atkValue });
  manager.setDeadPetList(BattleArena, 0, SOLDIER_SIDE.ENEMY, 20001);
  expect([
    manager.getPetResultTotalValue(BattleArena, 1, 'atkValue'),
    manager.getPetResultTotalValue(BattleArena, 0, 'atkValue'),
    manager.getDeadPetList(BattleArena, 0, SOLDIER_SIDE.ENEMY),
    manager.getDeadPetList(BattleArena, 0, SOLDIER_SIDE.OUR),
    manager.getBigRoundResult(BattleArena, 2),
  ]).toEqual([12, 0, [20001], [], undefined]);
});
