import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import view from '#assets/res/prefab/summon/summonview';
import { startClient, type TestClient } from '#channel/testclient';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { instantiate, node } from '#engine/prefab';
import { find, press, tap, textOf } from '#engine/testing';
import { recordOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { openTip } from '#ui/popups/opentip';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { spinemanager } from '#ui/skeletons/spinemanager';

const [JUNIOR, MEDIUM, DIAMOND, EXP, BOX] = [45001, 45002, 43002, 43101, 42005];

let client: TestClient;
let name = '';
const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
beforeAll(async () => {
  client = await startClient();
  Object.assign(tipsmanager.instance, { showTip: openTip });
});
beforeEach(async (context) => {
  name = `summon${context.task.id}`.replace(/\W/g, '');
  await client.enter(name);
  const levels = clientdb.instance.rows('exp').filter(({ LV }) => LV > 1 && LV <= 30);
  await has({ [EXP]: levels.reduce((sum, { Exp }) => sum + Exp, 0) });
  ways.mockClear();
  engine.run(node('scene', { at: [360, 640] }, instantiate(view), tipLayers()));
  await settled();
});
afterAll(() => client.end());

async function settled(seconds = 0.5): Promise<void> {
  await loadsSettled();
  play(seconds);
}
async function pressed(...names: string[]): Promise<void> {
  await client.ask(() => {
    for (const one of names) press(one);
  });
  await settled();
}
const held = (id: number) => recordOf(id)!.getCount();
/** Nothing can be taken away. */
async function has(counts: Record<number, number>): Promise<void> {
  for (const [id, count] of Object.entries(counts)) {
    await client.ask(() => client.servers.control.give(name, Number(id), count - held(Number(id))));
  }
  await settled();
}
const faces = () => find('node_drops')!.children.map((card) => find('node_main', card)?.active ?? false);

test('a free draw, then ten more from its results: each result takes the place of the last', async () => {
  await has({ [MEDIUM]: 10, [DIAMOND]: 4000 });
  expect(textOf('draw_one/text_btn')).toBe('本次免费');
  // The second press comes too early.
  await pressed('draw_one', 'draw_one');
  await settled(2);
  expect([held(MEDIUM), faces(), textOf('draw_again/text_btn')]).toEqual([10, [true], '再抽1次']);
  await pressed('btn_close', 'draw_ten');
  tap(360, 60);
  play(0.2);
  expect([held(MEDIUM), held(DIAMOND), faces()]).toEqual([0, 4000, Array(10).fill(true)]);
  expect(textOf('draw_again/text_price')).toContain('/2000');
  await pressed('draw_again');
  await settled(4);
  expect([find('node_tip')!.children.length, held(DIAMOND), faces().length]).toEqual([1, 2000, 10]);
});

test('short by one nothing is asked; the way to more opens instead', async () => {
  await has({ [JUNIOR]: 9, [DIAMOND]: 1999 });
  press('text', find('tabs_pools/content')!.children[0]);
  await pressed('draw_ten');
  press('text', find('tabs_pools/content')!.children[1]);
  await pressed('draw_ten');
  expect([ways.mock.calls, held(JUNIOR), held(DIAMOND)]).toEqual([[[JUNIOR], [DIAMOND]], 9, 1999]);
});

test('what was drawn shows without its effects too, and wherever the player is', async () => {
  const create = vi
    .spyOn(spinemanager.instance, 'createSpine')
    .mockImplementation((_, created) => created?.(null, new Error('gone')));
  await client.ask(() => {
    press('draw_one');
    find('summonview')!.destroy();
  });
  await settled(2);
  create.mockRestore();
  expect([faces(), !!find('btn_close')]).toEqual([[true], true]);
});

test('a box costs its score once', async () => {
  await has({ [MEDIUM]: 10 });
  await pressed('draw_ten');
  tap(360, 60);
  await pressed('btn_close');
  expect([textOf('text_bar'), textOf('text_boxnum')]).toEqual(['100/100', 'x1']);
  press('btn_box');
  await settled();
  await pressed('btn_get', 'btn_get');
  expect([held(BOX), textOf('callrewardtips/text_num'), textOf('text_boxnum')]).toEqual([1, '当前积分：0', '']);
  press('btn_get', find('callrewardtips'));
  expect(held(BOX)).toBe(1);
});
