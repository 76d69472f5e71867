import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { ask } from '#data/ask';
import { HOUR, timeOf } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, find, showScene, textOf } from '#engine/testing';
import view from '#main/trials/riskview.prefab';
import { nextAt, waits } from '#main/trials/trials';
import { trialwindow } from '#main/trials/trialwindow';
import { Server } from '#net/link/csdefmanager';
import { tipLayers } from '#ui/popups/tiphost';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { WORLDBOSS, GOLD_BOSS, ZHENFA_COPY, TOWER_MAIN } = SYS_VIEW_ENUM;

const client = await startPlayer('planner', 45, 42);

/** Opens the list at an hour of the day; gives its windows from above. */
async function open(hour: number): Promise<string[]> {
  const wait = (hour * HOUR - timeOf(ask.serverTime()) + 24 * HOUR) % (24 * HOUR);
  await client.pass(wait);
  showScene(instantiate(view), tipLayers());
  await client.ask(() => {});
  await client.settle(1);
  return allOf(engine.scene!, trialwindow).map((one) => one.node.name);
}

test('what is open for some hours stands above all others while it is, and before that says when it will be', async () => {
  await open(8);
  expect([find('event_now'), waits(WORLDBOSS), timeOf(nextAt(WORLDBOSS)!)]).toEqual([undefined, false, 10 * HOUR]);
  await open(9.99);
  await client.pass(60);
  await client.settle(1.1);
  await client.ask(() => {});
  await client.settle();
  expect(textOf(`btn_${WORLDBOSS}/text_left`)).toBe('100%');
  const others = await open(11);
  expect([textOf(`btn_${WORLDBOSS}/text_name`), others.includes(`btn_${WORLDBOSS}`)]).toEqual(['世界BOSS', false]);
});

test('what waits comes first; what was done today comes back at midnight, and closed modes stand last', async () => {
  expect((await open(12))[0]).toBe(`btn_${GOLD_BOSS}`);
  const now = Number(/\d+/.exec(textOf('text_now')!));
  await client.ask(() => Server.GoldBoss.sweeps());
  const windows = await open(13);
  expect([windows[0], waits(GOLD_BOSS), Number(/\d+/.exec(textOf('text_now')!))]).toEqual([
    `btn_${TOWER_MAIN}`,
    false,
    now - 1,
  ]);
  expect([timeOf(nextAt(GOLD_BOSS)!), nextAt(ZHENFA_COPY)]).toEqual([0, undefined]);
  expect(windows).not.toContain(`btn_${ZHENFA_COPY}`);
});
