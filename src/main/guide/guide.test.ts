import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { endRole } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { middle } from '#engine/find';
import { instantiate, node, part } from '#engine/prefab';
import { find, press, showScene, tap, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import guidelayer from '#main/guide/guidelayer.prefab';
import { type GuideStep, guidemanager } from '#main/guide/guidemanager';
import { recordRequests } from '#net/link/testrequests';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const guide = guidemanager.instance;
const usual = {
  condType: 1,
  condParam: 0,
  groupID: 1,
  saveID: 0,
  dialogType: 1,
  delay: 0,
  fingerPos: [],
  clickSize: [],
};
const step = (ID: number, name: string, more: object = {}) =>
  ({ ...usual, ID, name, instruction: name, ...more }) as unknown as GuideStep;
const now = () => guide.getCurCfgData()?.ID;
const saved = () => asked.flatMap(([request, id]) => (request === 'Guide.save' ? [id] : []));

let asked: unknown[][] = [];
let pressed: string[] = [];

/** Shows these buttons and starts the guide. */
function start(steps: GuideStep[], ...names: string[]): void {
  vi.spyOn(clientdb.instance, 'rows').mockReturnValue(steps as never);
  const buttons = names.map((name, i) => {
    const made = node(name, { at: [0, 300 - 150 * i], size: [200, 100], with: part(Button) });
    made.getComponent(Button)!.onClick(() => pressed.push(name));
    return made;
  });
  showScene(...buttons, tipLayers(instantiate(guidelayer)));
  guide.setUp();
}

async function pass(seconds: number): Promise<void> {
  for (let left = seconds; left > 1e-9; left -= 0.1) {
    play(0.1);
    await loadsSettled();
  }
}

beforeAll(async () => {
  await loadGame();
  asked = await recordRequests();
  vi.spyOn(console, 'info').mockImplementation(() => {});
});
beforeEach(() => {
  endRole();
  guide.isOn = true;
  guide.setGuideDB({});
  asked.length = 0;
  pressed = [];
});
afterEach(() => vi.restoreAllMocks());

test('only what the hand points at can be touched; touching it ends the step', async () => {
  start([step(1, 'btn_a', { saveID: 2 }), step(2, 'btn_b', { saveID: -1 })], 'btn_a', 'btn_b');
  const say = vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});
  await pass(0.5);
  expect(textOf('rich_desc')).toBe('btn_a');
  press('btn_b');
  expect([pressed, say.mock.calls]).toEqual([[], [['请按照指引操作']]]);
  press('btn_a');
  expect([pressed, now(), saved()]).toEqual([['btn_a'], 2, [2]]);
  await pass(0.5);
  press('btn_b');
  await pass(0.5);
  expect([pressed, saved(), guide.isFinished(), find('guideEntity')]).toEqual([
    ['btn_a', 'btn_b'],
    [2, -1],
    true,
    undefined,
  ]);
});

test('the guide waits for a popup and for a load, and keeps nothing from the player meanwhile', async () => {
  start([step(1, 'btn_a')], 'btn_a', 'btn_b');
  await pass(0.5);
  const popup = engine.scene!.find('tips/node_tip')!.add(node('popup'));
  await pass(20);
  expect([now(), find('guideEntity')]).toEqual([1, undefined]);
  press('btn_b');
  expect(pressed).toEqual(['btn_b']);
  popup.destroy();
  const mask = engine.scene!.find('tips/node_topmask')!;
  mask.active = true;
  await pass(20);
  expect([now(), find('guideEntity')]).toEqual([1, undefined]);
  mask.active = false;
  await pass(0.5);
  expect(find('guideEntity')).toBeDefined();
});

test.each([
  ['a target that never comes is skipped', [step(1, 'btn_none'), step(2, 'btn_none')], 4.5, 1, 1, 2],
  ['a step that the player is past is skipped sooner', [step(1, 'btn_none'), step(2, 'btn_a')], 1.5, 1, 1, 2],
  ['but not across a saving step', [step(1, 'btn_none', { saveID: 2 }), step(2, 'btn_a')], 4.5, 1, 1, 2],
  ['a button without its red point is no target', [step(1, 'btn_a/redPoint'), step(2, 'btn_a')], 1.5, 1, 1, 2],
])('%s', async (_, steps, wait, before, more, after) => {
  start(steps, 'btn_a');
  await pass(wait);
  expect([now(), find('guideEntity')]).toEqual([before, undefined]);
  await pass(more);
  expect(now()).toBe(after);
});

test('a red point stands for its button', async () => {
  start([step(1, 'btn_a/redPoint')], 'btn_a');
  find('btn_a')!.add(node('redPoint', { at: [90, 40], size: [20, 20] }));
  await pass(0.5);
  const { x, y, width, height } = find('node_rect')!;
  expect([x, y, width, height]).toEqual([0, 300, 216, 116]);
});

test('a finger that misses the button in the hole presses nothing, and the hand stays', async () => {
  start([step(1, 'btn_a')], 'btn_a');
  find('btn_a')!.add(node('neighbour', { at: [140, 0], size: [80, 100], with: part(Button) }));
  const click = vi.fn();
  find('neighbour')!.getComponent(Button)!.onClick(click);
  await pass(0.5);
  const { x, y } = middle(find('btn_a')!);
  tap(x + 104, y);
  expect([click.mock.calls, now()]).toEqual([[], 1]);
});

test('whoever comes home from the first battle without a victory is led there again', async () => {
  const role = { level: 1 };
  vi.spyOn(ask, 'roleVo').mockReturnValue(role as never);
  const steps = [step(1, 'btn_a', { saveID: 2 }), step(2, 'btn_none', { condParam: 2 }), step(3, 'btn_none')];
  start(steps, 'btn_a');
  guide.nextStep();
  await pass(2.5);
  expect([now(), textOf('rich_desc')]).toEqual([1, 'btn_a']);
  role.level = 2;
  press('btn_a');
  await pass(2.5);
  expect(now()).toBe(2);
});

test('without a name the place comes from the row', async () => {
  start([step(1, '', { fingerPos: [-145, -439], clickSize: [250, 200] })]);
  await pass(0.5);
  const { x, y, width, height } = find('node_rect')!;
  expect([x, y, width, height]).toEqual([-145, -439, 225, 180]);
});

test('who speaks waits for a touch after each line', async () => {
  const talk = { dialogType: 2, petID: [10026], station: [1], dialogContent: '一;二' };
  start([step(1, 'btn_a', talk)], 'btn_a');
  await pass(0.5);
  expect(['text_name', 'rich_content'].map((name) => textOf(name))).toEqual(['团团', '一']);
  tap();
  expect(['text_name', 'rich_content'].map((name) => textOf(name))).toEqual(['团团', '二']);
  tap();
  expect([now(), saved()]).toEqual([undefined, [-1]]);
});

test.each([
  ['begins at its first step', {}, {}, 11],
  ['goes on where it was left', { id: 12 }, {}, 12],
  ['passes over a step that only saves', { id: 13 }, {}, 14],
  ['is over', { id: -1 }, {}, undefined],
  ['ends when its step is gone', { id: 99 }, {}, undefined],
  ['is for beginners', {}, { level: 11 }, undefined],
  ['is off', {}, { isOn: false }, undefined],
])('the main guide %s', (_, record, { level = 1, isOn = true }: { level?: number; isOn?: boolean }, first) => {
  vi.spyOn(ask, 'roleVo').mockReturnValue({ level } as never);
  guide.isOn = isOn;
  guide.setGuideDB(record);
  start([step(11, 'a'), step(12, 'b'), step(13, '', { dialogType: 3 }), step(14, 'c')]);
  expect(now()).toBe(first);
});

test('a new system brings its guide, one at a time', () => {
  const system = { condType: 2, groupID: 2 };
  guide.setGuideDB({ id: -1 });
  start([step(1, 'a'), step(21, 'b', { ...system, condParam: 5400 }), step(22, 'c', system)]);
  expect([guide.checkSystemGuide([500]), guide.checkSystemGuide([6200, 5400]), now()]).toEqual([false, true, 21]);
  expect(guide.checkSystemGuide([5400])).toBe(false);
  guide.nextStep();
  guide.nextStep();
  expect([now(), saved()]).toEqual([undefined, []]);
});

test('a step names the screen on which it begins', () => {
  start([step(1, 'a', { UIID: 3200, paramkey: 'idex;pageIdx', paramValue: [1, 3] })]);
  expect(guide.getChangeSysCfg()).toEqual({ sysID: 3200, params: { idex: 0, pageIdx: 2 } });
});
