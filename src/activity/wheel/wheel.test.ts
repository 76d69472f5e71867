import { beforeAll, expect, test } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { route } from '#activity/wheel/route';
import type { turnrewardtip } from '#activity/wheel/turnrewardtip';
import prefab from '#activity/wheel/turnrewardtip.prefab';
import { startClient } from '#channel/testclient';
import { EXPERIENCE, GOLD } from '#data/goods';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, tap, textOf } from '#engine/testing';
import { Server } from '#net/link/csdefmanager';
import { runAlways } from '#server/testclient';
import type { Drop } from '#ui/goods/goods';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

const activities = activitymamanager.instance;
/** The rewards that the player was shown, and the callbacks of their popups. */
let rewards: { drops: readonly Drop[]; close?: () => void }[] = [];

runAlways(2401);

const client = await startClient();
beforeAll(async () => {
  Object.assign(tipsmanager.instance, {
    showGetRewardTip: (drops: Drop[], close?: () => void) => rewards.push({ drops, close }),
  });
  await client.enter('lin');
  await client.give(EXPERIENCE, 15_000);
});

const without = (...left: number[]) =>
  Array.from({ length: 16 }, (_, i) => i + 1).filter((cell) => !left.includes(cell));

test.each<[won: number[], result: number, from: number, steps: number]>([
  [[], 5, 16, 21],
  [[], 16, 16, 32],
  [[], 5, 9, 28],
  [without(3, 7, 9), 7, 16, 3 * 3 + 2],
  [without(3, 7), 3, 3, 4 * 2 + 2],
  [without(8), 8, 2, 1],
])('the light runs over what is left and ends on the cell that is won: %j, %i from %i', (won, result, from, steps) => {
  const way = route(won, result, from);
  expect([way.length, way.at(-1)]).toEqual([steps, result]);
  expect(way.filter((cell) => won.includes(cell))).toEqual([]);
});

async function open(): Promise<{ id: number }> {
  const record = activities.getActivityConfigByTp(24)!;
  const root = instantiate(prefab);
  showScene(root);
  await client.ask(() => (root.getComponent(basetip) as turnrewardtip).receive(record));
  return { id: record.activity };
}

const isSpinning = () => !!find('btn_skip');

test('each turn wins another cell; the chest opens once all of them are won, and once', async () => {
  for (let day = 2; day <= 6; day++) {
    client.servers.control.moveClock(DAY);
    await client.ask(() => Server.ActivityTurn.query());
  }
  const { id } = await open();
  const won = () => activities.getTurnDB(id)!.award;
  expect(textOf('text_num')).toBe(text(128016, 18));
  await client.tap('btn_box');
  expect(client.popups).toEqual([]);

  client.servers.control.refuseNext('ActivityTurn', 'turn', 'common_game_db');
  await client.ask(() => press('btn_turn'));
  expect([isSpinning(), won()]).toEqual([false, []]);

  for (let turn = 1; turn <= 16; turn++) {
    rewards = [];
    await client.ask(() => {
      press('btn_turn');
      press('btn_close');
      tap(360, 1270);
    });
    expect([isSpinning(), won().length, rewards.length]).toEqual([true, turn, 0]);
    // In every second turn the player skips the animation.
    if (turn % 2) play(8);
    else press('btn_skip');
    play(1);
    const cell = find(`node_${won().at(-1)}`)!;
    expect([cell.find('img_stop')!.active, rewards.length]).toEqual([true, 1]);
    rewards[0].close!();
    expect([cell.find('img_stop')!.active, textOf('text_bar')]).toEqual([false, `${turn}/16`]);
  }
  expect(new Set(won()).size).toBe(16);
  expect(await client.ask(() => press('btn_turn'))).toEqual([text(204044)]);
  rewards = [];
  await client.ask(() => press('btn_box'));
  play(0.1);
  expect([rewards[0].drops.length, !!find('btn_box')]).toEqual([3, false]);
});

test('a turn whose answer is lost with the link is seen once there is a new one', async () => {
  await client.enter('mei');
  await client.give(EXPERIENCE, 15_000);
  const { id } = await open();
  rewards = [];
  await client.loseAnswer(() => press('btn_turn'));
  await client.until(isSpinning);
  press('btn_skip');
  play(1);
  const { reward, num } = activities.getActivityCaseConfig(id)[activities.getTurnDB(id)!.award[0]];
  expect(rewards.map(({ drops }) => drops)).toEqual([[{ objectID: reward, objectCount: num }]]);
  rewards[0].close!();
  expect(textOf('text_num')).toBe(text(128016, 2));
  await client.pass(DAY);
  expect(textOf('text_num')).toBe(text(128016, 5));
});

test('cells that were won elsewhere are marked, without a turn', async () => {
  await client.enter('lan');
  await client.give(EXPERIENCE, 15_000);
  const { id } = await open();
  client.servers.control.push('lan', 'ActivityTurn', 'onSetTurnDB', { [id]: { num: 2, award: [3, 7], lastAward: 0 } });
  await client.ask(() => {});
  expect([isSpinning(), textOf('text_bar')]).toEqual([false, '2/16']);
});

test('an answer that fits no cell shows what it gave, and the wheel can be turned again', async () => {
  await client.enter('yun');
  await client.give(EXPERIENCE, 15_000);
  await open();
  const drops = [{ objectID: GOLD, objectCount: 5 }];
  for (const caseID of [0, 17]) {
    rewards = [];
    client.servers.control.push('yun', 'ActivityTurn', 'onTurn', { caseID, dropData: drops });
    await client.ask(() => {});
    expect(rewards.map((reward) => reward.drops)).toEqual([drops]);
    rewards[0].close!();
  }
  await client.ask(() => press('btn_turn'));
  expect(isSpinning()).toBe(true);
});
