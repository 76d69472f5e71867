import { beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { DIAMOND, FATE_LOT, INSTRUMENT_LOT } from '#data/goods';
import { play } from '#engine/engine';
import { ProgressBar } from '#engine/picture/progressbar';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, tap, textOf } from '#engine/testing';
import { showResults } from '#growth/instruments/draws/draw';
import view from '#growth/instruments/draws/faqidrawtips.prefab';
import { faqimanager } from '#growth/instruments/faqimanager';
import { features } from '#main/features';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { pxlistview } from '#ui/lists/pxlistview';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipLayers } from '#ui/popups/tiphost';

const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
const client = await startClient();
// Adds the pools of activities.
await import('#activity/running/register');
client.openPopups();
beforeEach(async () => {
  await client.enter();
  ways.mockClear();
  showScene(instantiate(view), tipLayers());
  await client.settle();
});

const held = () => [countOf(INSTRUMENT_LOT), countOf(DIAMOND)];
const results = () => find('node_drops')!.children.map((cell) => textOf('txt_name', cell));

test('ten are paid with tickets or, one short of them and if the player agrees, with crystals; with too little of both nothing is asked', async () => {
  // A new player has ten tickets; nine are left.
  await client.tap('btn_1');
  tap(360, 60);
  await client.tap('btn_close');
  await client.stock({ [DIAMOND]: 999 });
  expect([textOf('btn_1/text_price'), textOf('btn_10/text_price')]).toEqual([
    expect.stringContaining('>9<'),
    expect.stringContaining('>999<'),
  ]);
  await client.tap('btn_10');
  expect([ways.mock.calls, held()]).toEqual([[[DIAMOND]], [9, 999]]);

  await client.stock({ [DIAMOND]: 1000 });
  await client.tap('btn_10', 'btn_10');
  expect([held(), textOf('confirmtip2/text_tips')]).toEqual([[9, 1000], '法器灵签不足，是否花费1000结晶？']);
  press('confirmtip2/check_again');
  await client.tap('confirmtip2/btn_2');
  expect([held(), faqimanager.instance.cardPoolProg]).toEqual([[9, 0], 11]);
  // A tap skips the animation.
  expect(find('btn_close')).toBeUndefined();
  tap(360, 60);
  expect([results().length, !!find('btn_close')]).toEqual([10, true]);
  // The popup doesn't ask for confirmation again.
  await client.tap('btn_close');
  await client.stock({ [DIAMOND]: 1000 });
  await client.tap('btn_10');
  expect(held()).toEqual([9, 0]);
});

test('that results show at once is chosen before a draw or after it, and turned off where it was not chosen', async () => {
  await client.tap('btn_1');
  tap(360, 60);
  await client.tap('faqidroptips/check_skip');
  await client.tap('btn_close');
  play(1);
  await client.tap('check_skip');
  await client.tap('btn_1');
  expect(find('btn_close')).toBeUndefined();
});

test('results belong to the pool that was asked, wherever the player has turned since', async () => {
  await client.stock({ [INSTRUMENT_LOT]: 10 });
  await client.ask(() => {
    press('btn_10');
    press('text', find('tabs_pools/content')!.children[1]);
  });
  await client.settle(3);
  expect([textOf('faqidroptips/text_price'), !!find('faqidroptips/level_pool')]).toEqual([
    expect.stringContaining('>0<'),
    true,
  ]);
  await client.tap('btn_again');
  expect(ways.mock.calls).toEqual([[INSTRUMENT_LOT]]);
});

test('a draw right after a tap on another tab is one from there', async () => {
  await client.grow(60, 30);
  showScene(instantiate(view), tipLayers());
  await client.settle();
  const pull = vi.spyOn(Server.Faqi, 'gachaPull').mockReturnValue(true);
  press('text', find('tabs_pools/content')!.children[1]);
  press('btn_1');
  press('text', find('tabs_pools/content')!.children[0]);
  press('btn_1');
  expect(pull.mock.calls).toEqual([
    [expect.any(Number), 1],
    [-1, 1],
  ]);
  expect(pull.mock.calls[0][0]).toBeGreaterThan(0);
  pull.mockRestore();
});

test('an activity’s pool opens with the card pool’s level, also if that is told after the results', async () => {
  const tell = (lv: number) =>
    client.ask(() =>
      client.servers.control.push(client.player, 'Faqi', 'onUpdate', { gacha: { lv, prog: 0, nextFree: 0 } }),
    );
  press('text', find('tabs_pools/content')!.children[1]);
  play(0.1);
  expect([textOf('txt_lock'), find('btn_1')]).toEqual(['抽取等级达到2级开启', undefined]);
  await tell(2);
  play(0.1);
  expect([textOf('txt_lock'), find('btn_1')?.name]).toEqual(['', 'btn_1']);
});

test('whoever has left the screen sees what he got, and then that the card pool has risen', async () => {
  await client.stock({ [INSTRUMENT_LOT]: 210 });
  for (let i = 0; i < 19; i++) await client.ask(() => Server.Faqi.gachaPull(-1, 10));
  showScene(instantiate(view), tipLayers());
  await client.settle();
  await client.ask(() => {
    press('btn_10');
    find('faqidrawtips')!.destroy();
  });
  await client.settle(3);
  expect(results().length).toBe(10);
  await client.tap('btn_close');
  expect([textOf('txt_lastlv'), textOf('txt_curlv')]).toEqual(['抽取等级：1', '抽取等级：2']);
});

test('an automatic run ends with what it began to pay with, when the player leaves while it draws, or with a refusal', async () => {
  const run = async (leaves = false) => {
    await client.tap('btn_10');
    tap(360, 60);
    press('check_auto');
    for (let i = 0; i < 4; i++) {
      await client.ask(() => {
        play(1.1);
        if (leaves && !i) press('btn_close');
      });
      await client.settle(3);
    }
  };
  await client.stock({ [INSTRUMENT_LOT]: 25, [DIAMOND]: 5000 });
  await run();
  expect([held(), faqimanager.instance.isAuto]).toEqual([[5, 5000], false]);
  await client.tap('btn_close');
  await client.stock({ [INSTRUMENT_LOT]: 45 });
  await run(true);
  expect(held()).toEqual([25, 5000]);

  await client.tap('btn_10');
  tap(360, 60);
  client.servers.control.refuseNext('Faqi', 'gachaPull', 'item_not_enough');
  press('check_auto');
  await client.ask(() => play(1.1));
  expect([held(), faqimanager.instance.isAuto]).toEqual([[15, 5000], false]);
});

test('a thing that no table knows shows as a riddle, and the others come', async () => {
  const dropData = [239999, 233001, 990001, 234001].map((objectID) => ({ objectID, objectCount: 1 }));
  showResults({ dropData, times: 10 });
  await client.settle(3);
  expect(results().sort()).toEqual(['神秘之物', '神秘之物', '雷纹木', '青锋匣'].sort());
});

async function turnToLimited(): Promise<void> {
  features.offerGifts = () => {};
  await client.grow(60, 30);
  showScene(instantiate(view), tipLayers());
  await client.settle();
  press('text', find('tabs_pools/content')!.children[1]);
  await client.settle();
}

test('who leaves while he draws again sees what that brings, from the same pool', async () => {
  await turnToLimited();
  await client.tap('btn_10');
  tap(360, 60);
  await client.tap('btn_again', 'btn_close');
  await client.settle(3);
  expect([results().length, find('faqidroptips/level_pool')]).toEqual([10, undefined]);
});

test('draws in a limited pool earn rewards, each once', async () => {
  await turnToLimited();
  const step = (index: number) => find('lv_steps')!.getComponent(pxlistview)!.getItemByIdx(index)!.content!;
  const way = (index: number) => find('bar_way', step(index))!.getComponent(ProgressBar)!.progress;
  await client.tap('btn_10');
  tap(360, 60);
  await client.tap('btn_close');
  await client.tap('btn_1');
  tap(360, 60);
  await client.tap('btn_close');
  expect([textOf('txt_prog'), way(0), way(1), find('img_done', step(0))]).toEqual(['11/200', 1, 1 / 20, undefined]);
  const tickets = countOf(FATE_LOT);
  await client.ask(() => {
    press('icon_reward', step(0));
    press('icon_reward', step(0));
  });
  await client.settle();
  expect([countOf(FATE_LOT) - tickets, find('img_done', step(0))?.name]).toEqual([2, 'img_done']);
});
