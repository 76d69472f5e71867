import { beforeAll, describe, expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { beginOf, DAY, dayOf, weekdayOf } from '#data/tools/calendar';
import { instantiate } from '#engine/prefab';
import { showScene, textOf } from '#engine/testing';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { dailycopymanager } from '#modes/dailycopy/dailycopymanager';
import dailycopyview from '#modes/dailycopy/dailycopyview.prefab';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { G_BATTLE_TYPE_TAB as Type } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import goldbossview from '#modes/goldboss/goldbossview.prefab';
import { limitbattlemanager } from '#modes/limitbattle/limitbattlemanager';
import { TRIALS, towermanager } from '#modes/tower/towermanager';
import towerview from '#modes/tower/towerview.prefab';
import { trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { zhenfacopymanager } from '#modes/zhenfacopy/zhenfacopymanager';
import stageview from '#modes/zhenfacopy/zhenfacopystageview.prefab';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import { baseview } from '#ui/views/baseview';

const SUNDAY = 7;
const battles = battlemanager.instance;
const towers = towermanager.instance;
const road = trialroadmanager.instance;
const copies = dailycopymanager.instance;
const run = expeditionmanager.instance;
const ladder = limitbattlemanager.instance;
const bosses = zhenfacopymanager.instance;
const caves = artifactmanager.instance;
const row = <Name extends 'conditionmapdata' | 'artifactmapdata'>(table: Name, id: number) =>
  clientdb.instance.getData(table)![id] as never;

const client = await startPlayer('keeper', 98, 99);

/** Lets time pass until a minute before the end of the next such weekday. */
async function toTheEndOf(weekday: number): Promise<void> {
  const days = (weekday - weekdayOf(ask.serverTime()) + 7) % 7;
  await client.pass(beginOf(dayOf(ask.serverTime()) + days + 1) - ask.serverTime() - 60);
}

describe('a victory whose answer is lost with the link counts once', () => {
  const floor = () => towers.getTowerDB(TRIALS).floor;
  const difficulty = () => copies.getConfigInfoByGroupId(1).filter((one) => copies.isPassed(one)).length;
  const stage = () => run.getExpeditionDB().barrierID;
  const line = (at: number) => ({ stage: at, order: 1, line: run.getExpeditionDB().barrier[at][1] });
  const cave = () => caves.getArtifactCopyDB()[1]?.mapID ?? 100;

  beforeAll(async () => {
    // Everything is open on Sundays, and a new run may begin a day after the last one.
    await client.pass(DAY);
    await toTheEndOf(SUNDAY);
    await client.ask(() => {
      Server.Expedition.query();
      Server.Expedition.reset();
      Server.LimitBattle.query();
    });
  });

  test.each([
    ['tower', Type.BattleTower, floor, () => towers.nextFloor(TRIALS)],
    [
      'trial road',
      Type.BattleTrialRoad,
      road.getNewLevel.bind(road),
      () => row('conditionmapdata', road.getNewLevel()),
    ],
    ['daily copy', Type.BattleDailyCopy, difficulty, () => copies.getConfigInfoByGroupId(1)[difficulty()]],
    ['expedition', Type.BattleExpedition, stage, () => line(stage() + 1)],
    ['limit battle', Type.BattleLimitBattle, () => ladder.getLimitBattleDB().limitDB.stage, () => ladder.next],
    [
      'formation copy',
      Type.BattleZhenFaCopy,
      () => bosses.getSvrDataByID(1).stageID,
      () => bosses.getMapDataListByID(1)[bosses.getSvrDataByID(1).stageID],
    ],
    ['artifact copy', Type.BattleArtifact, cave, () => row('artifactmapdata', cave() + 1)],
  ] as const)('%s', async (_, type, reached, next) => {
    const before = reached();
    await client.ask(() => battles.battleStart(type as Type.BattleTower, next() as never));
    const battle = await client.until(() => battles.getBattleConfig());
    expect(battle.fought.won).toBe(true);
    const { parseResponse } = csdefmanager.instance;
    csdefmanager.instance.parseResponse = () => {};
    await client.ask(() => battles.onWin(battle));
    expect(reached()).toBe(before);
    csdefmanager.instance.parseResponse = parseResponse;
    await client.cutLink();
    battles.leave();
    expect(reached()).toBe(before + 1);
  });
});

describe('what is used up a minute before midnight comes back', () => {
  const beast = goldbossmanager.instance;
  const first = () => copies.getConfigInfoByGroupId(1)[0].id;

  test.each([
    ['gold beast', 'at midnight', () => beast.tries.left(), () => Server.GoldBoss.sweeps()],
    ['tower', 'at midnight', towers.sweeps.left, () => Server.Tower.sweeps(TRIALS, towers.getTowerDB(TRIALS).floor)],
    ['trial road', 'at midnight', () => road.getSweepsTimes(), () => Server.ConditionMap.sweeps(1)],
    ['daily copy', 'at midnight', copies.unused.left, () => Server.DailyCopy.reward(first())],
    ['formation copy', 'on Monday', () => bosses.getSvrDataByID(1).challenges, () => Server.ZhenFaCopy.sweeps(1, 1)],
  ] as const)('%s, %s', async (_, when, left, use) => {
    await toTheEndOf(SUNDAY - 1);
    const before = left();
    await client.ask(use);
    expect(left()).toBe(before - 1);
    // A restart of the game doesn't give the try back.
    await client.enter('keeper');
    expect(left()).toBe(before - 1);
    await client.pass(120);
    expect([weekdayOf(ask.serverTime()), left()]).toEqual([SUNDAY, when === 'on Monday' ? before - 1 : before]);
    await client.pass(DAY);
    expect([weekdayOf(ask.serverTime()), left()]).toEqual([1, before]);
  });
});

test.each([
  ['gold beast', goldbossview, 'GoldBoss', 'onUpdateGoldBoss', { buyTimes: 6 }, 'tries_fights', '7/1'],
  ['tower', towerview, 'Tower', 'onUpdateTowerDB', { [TRIALS]: { sweeps: 7 } }, 'tries_sweeps', '7'],
  ['daily copy', dailycopyview, 'DailyCopy', 'onUpdateDailyCopyDB', { dc_record: { 1: 1 } }, 'tries_uses', '1'],
  ['formation copy', stageview, 'ZhenFaCopy', 'onUpdateCopyDB', { 1: { challenges: 7 } }, 'tries_week', '7'],
])('%s: tries that are told after the answer show at once', async (_, prefab, module, message, record, tries, left) => {
  const view = instantiate(prefab);
  showScene(view);
  view.getComponent(baseview)!.receive({});
  await client.ask(() => {});
  await client.settle();
  expect(textOf(`${tries}/text_left`)).not.toBe(left);
  await client.ask(() => client.servers.control.push('keeper', module, message, record));
  await client.settle();
  expect(textOf(`${tries}/text_left`)).toBe(left);
});
