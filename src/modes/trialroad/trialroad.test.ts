import { describe, expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { BEAST_EXPERIENCE, JUNIOR_ORDER, TRAINING_PILL } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, showScene, textOf } from '#engine/testing';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager, find } from '#modes/formation/battlemanager';
import type { Fought } from '#modes/formation/fight/fight';
import { countStars } from '#modes/trialroad/stars';
import { getMonsterTeam } from '#modes/trialroad/teams';
import { trialroadcell } from '#modes/trialroad/trialroadcell';
import { trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { trialroadtip } from '#modes/trialroad/trialroadtip';
import stages from '#modes/trialroad/trialroadtip.prefab';
import view from '#modes/trialroad/trialroadview.prefab';
import { Server } from '#net/link/csdefmanager';
import { watchers } from '#server/battles/formations';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';

const ORDERS = 40016;
const road = trialroadmanager.instance;
const battles = battlemanager.instance;

const client = await startPlayer('walker', 45, 42);

describe('stars', () => {
  /** Won in round 8 with 31 % of the life: the hero struck down two in front and one behind, poison the last. */
  const fall = (at: number, by = 2) => ({ kind: 'hurt', at, by, falls: true });
  const round = (number: number) => ({ kind: 'round', round: number });
  const events = [round(1), fall(101), round(5), fall(102), fall(106), round(8), fall(103, 0)];
  const fought = {
    won: true,
    bouts: [{ won: true, bout: { us: { life: 31, full: 100 }, events } }],
  } as unknown as Fought;

  test.each([
    [1, [], true],
    [2, [8], true],
    [2, [7], false],
    [2, [], false],
    [3, [1], true],
    [3, [], false],
    [4, [3000], true],
    [4, [3100], false],
    [5, [1, 1], true],
    [5, [2, 1], false],
    [6, [2], false],
    [7, [], true],
    [7, [10_001], true],
    [7, [10_001, 10_002], false],
    [8, [1], true],
    [9, [3], true],
    [9, [4], false],
    [10, [5, 1, 1], true],
    [10, [4, 1, 1], false],
    [10, [5, 1, 8], true],
    [11, [0], true],
    [12, [], false],
  ])('kind %i with %j', (kind, param, isEarned) => {
    const others = { starCondition2: 0, starCondition3: 0, param2: [], param3: [] };
    expect(countStars(find, { ...others, starCondition1: kind, param1: param }, fought)).toBe(Number(isEarned));
  });
});

test.each([
  ['before the first victory', [[1, 1, 0]], [], 1001],
  ['after it', [[1, 1, 0]], [[1, 1, 7]], 1002],
  [
    'whatever else is told with the last one',
    [[1, 1, 7]],
    [
      [1, 2, 8],
      [1, 1, 7],
    ],
    1003,
  ],
  ['behind the last one of a chapter', [[1, 10, 7]], [], 2001],
])('the next stage %s', (_, known, news, next) => {
  const listed = (stages: readonly (readonly number[])[]) => ({
    progressListDB: stages.map(([chapter_id, progress_id, first_time]) => ({
      ...{ chapter_id, progress_id, first_time, star: Math.min(1, first_time), reward_progress: 0 },
    })),
  });
  const other = new trialroadmanager();
  other.setSvrData(listed(known));
  other.updateMapListData(listed(news));
  expect(other.getNewLevel()).toBe(next);
});

test('a stage won brings its stars once, and the way to the next; more stars bring the rest', async () => {
  const newest = road.getNewLevel();
  const stage = clientdb.instance.getData('conditionmapdata')![newest];
  const chapter = stage.mapNum;
  const [elixirs, all] = [countOf(TRAINING_PILL), road.getStarCount()];
  const fight = async () => {
    battles.battleStart(G_BATTLE_TYPE_TAB.BattleTrialRoad, stage);
    const battle = await client.until(() => battles.getBattleConfig());
    await client.ask(() => battles.onWin(battle));
    battles.leave();
    return countStars(find, stage, battle.fought);
  };
  const earned = await fight();
  expect(earned).toBeGreaterThan(0);
  expect(client.popups.at(-1)).toMatchObject([
    'prefab/gather/tips/gameover',
    { isWon: true, facts: [{}, ['ui/star/7', '星级', `${earned}/3`]], rewards: [{ objectCount: 5 * earned }] },
  ]);
  await fight();
  expect([countOf(TRAINING_PILL), road.starsAt(stage), road.starsIn(chapter), road.getStarCount()]).toEqual([
    elixirs + 5 * earned,
    earned,
    earned,
    all + earned,
  ]);
  expect(road.getNewLevel()).toBe(newest + 1);
});

test('the lord of a chapter comes when his people have fallen, for the servers as well', async () => {
  const counted = vi.fn<(battle: Fought) => void>();
  watchers.push(counted);
  const stage = road.getGroupData(2).at(-1)!;
  battles.battleStart(G_BATTLE_TYPE_TAB.BattleTrialRoad, stage);
  const battle = await client.until(() => battles.getBattleConfig());
  const [people, lord] = battle.enemyFightList;
  expect([people.length > 1, lord.map(({ petID }) => petID)]).toEqual([true, [stage.petID]]);
  await client.ask(() => battles.onWin(battle));
  battles.leave();
  expect(counted.mock.lastCall![0].bouts[0].bout!.events).toEqual(battle.fought.bouts[0].bout!.events);
});

test('of several teams a slot stays empty that lacks a foe or his strength', () => {
  const tables: Record<string, Record<number, object>> = {
    multipleteam: { 7: { monster1: 20_001, monster2: 20_002, attrlv1: 3, attrlv3: 3 }, 8: { monster6: 1, attrlv6: 4 } },
    multipleteamattribute: { 3: { level: 50 } },
  };
  const stage = { ...road.getGroupData(1)[0], monstercount: 2, team1: 7, team2: 8 };
  expect(getMonsterTeam((table, id) => tables[table][id] as never, stage)).toEqual([
    [{ petID: 20_001, level: 50 }, 0, 0, 0, 0, 0],
    [0, 0, 0, 0, 0, 0],
  ]);
});

test('whoever claims more stars than he has won gets none; nobody skips a stage', async () => {
  const [before, newest] = [road.getStarCount(), road.getNewLevel()];
  const chapter = Math.floor(newest / 1000);
  const claim = (stage: number) => () =>
    Server.ConditionMap.challenge(chapter, stage, 'TrialRoadChallenge', 3, 1, {}, {}, 1, {});
  expect(await client.ask(claim(newest % 1000))).toHaveLength(1);
  await client.ask(() => Server.Pet.queryTeamAttr(G_BATTLE_TYPE_TAB.BattleTrialRoad, {}));
  expect(await client.ask(claim((newest % 1000) + 1))).toHaveLength(1);
  expect(road.getStarCount()).toBe(before);
});

test('boxes open one after the other, each once', async () => {
  const owned = countOf(JUNIOR_ORDER);
  const take = () => client.ask(() => Server.ConditionMap.takeAward(1));
  expect([road.starsIn(1), road.isRedPoint()]).toEqual([10, true]);
  await take();
  expect(countOf(JUNIOR_ORDER)).toBe(owned + 1);
  await take();
  expect([await take(), road.hasBox(1)]).toEqual([['未达成'], false]);
});

test('a chapter that is won can be swept, twice for nothing and then with orders', async () => {
  showScene(instantiate(view), tipLayers());
  await client.settle(1);
  const cells = allOf(engine.scene!, trialroadcell);
  const cell = cells.find(({ btn_sweep }) => btn_sweep.node.active)!;
  const before = countOf(BEAST_EXPERIENCE);
  const sweep = () => client.ask(() => cell.btn_sweep.click());
  await sweep();
  await sweep();
  await client.settle();
  const gained = countOf(BEAST_EXPERIENCE) - before;
  expect([gained > 0, textOf('tries_sweeps/text_left')]).toEqual([true, '0']);
  await client.stock({ [ORDERS]: 1 });
  const orders = countOf(ORDERS);
  await sweep();
  expect([countOf(BEAST_EXPERIENCE) - before, countOf(ORDERS)]).toEqual([1.5 * gained, orders - 1]);
  await client.pass(DAY);
  expect(road.getSweepsTimes()).toBe(2);
});

test('a first victory leads on to the next stage, also when it is told after the way home', async () => {
  const [mapID, sceneID] = [road.getGroupID() + 1, 1];
  const root = instantiate(stages);
  showScene(root);
  root.getComponent(trialroadtip)!.receive({ mapID, sceneID, isFirstChallenge: true });
  const won = { chapter_id: mapID, progress_id: sceneID, star: 1, first_time: 1 };
  await client.ask(() =>
    client.servers.control.push('walker', 'ConditionMap', 'onUpdateProgressDB', { progressListDB: [won] }),
  );
  await client.settle();
  expect(textOf('text_infotitle')).toBe(text(208014, sceneID + 1));
});
