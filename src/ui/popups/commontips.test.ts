import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND, GOLD, SMALL_STAMINA_PILL } from '#data/goods';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import type { Node } from '#engine/node';
import { seek } from '#engine/prefab';
import { find, middle, press, showScene, tap, textOf } from '#engine/testing';
import { TextBase } from '#engine/text/textbase';
import { Button } from '#engine/touch/button';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const tips = tipsmanager.instance;
const layer = (name: string) => engine.scene!.find(`tips/${name}`)!.children;

/** Opens a popup and waits for its full size. */
async function open(show: () => void): Promise<Node> {
  show();
  await loadsSettled();
  play(0.5);
  return layer('node_tip').at(-1)!;
}

beforeAll(loadGame);
beforeEach(() => showScene(tipLayers()));

test('a question is answered once by its buttons and not at all by closing it', async () => {
  const answer = vi.fn();
  let tip = await open(() => tips.showConfirm(answer, null, '是否离开？', '留下'));
  expect([textOf('text_title', tip), textOf('btn_1/text_btn', tip)]).toEqual(['系统提示', '留下']);
  const { x, y } = middle(find('btn_2')!);
  tap(x, y);
  tap(x, y);
  expect([answer.mock.calls, tip.valid]).toEqual([[[2]], false]);

  tip = await open(() => tips.showConfirm(answer, null, '', null, null, 2));
  expect([seek(tip, 'btn_1')!.active, seek(tip, 'btn_2')!.x]).toEqual([false, 0]);
  tap(360, 100);
  expect([answer.mock.calls.length, tip.valid]).toEqual([1, false]);
});

test('a popup is as high as its text needs', async () => {
  const heights: number[] = [];
  for (const words of ['短', '长'.repeat(200)]) {
    const tip = await open(() => tips.showConfirm(null, null, words));
    const [paper, message, button] = ['tip_frame', 'text_tips', 'btn_1'].map((name) => {
      const { height, worldPosition } = seek(tip, name)!;
      return { height, top: worldPosition.y + height / 2, foot: worldPosition.y - height / 2 };
    });
    expect(paper.top - message.top).toBeGreaterThan(60);
    expect(message.foot).toBeGreaterThan(button.top);
    expect(button.foot - paper.foot).toBeGreaterThan(30);
    heights.push(paper.height);
  }
  expect(heights[1] - heights[0]).toBeGreaterThan(200);
});

test('the player may ask for no more reminders', async () => {
  const never = vi.fn();
  await open(() => tips.showConfirm2(undefined, '', never));
  press('check_again');
  press('check_again');
  expect(never.mock.calls).toEqual([[true], [false]]);
});

test('one of several things is taken: the first unless another one is chosen', async () => {
  const taken = vi.fn();
  const choices = [{ id: GOLD }, { id: DIAMOND }, { id: SMALL_STAMINA_PILL }];
  await open(() => tips.showChooseTip(choices, taken));
  press('btn_ok');
  const tip = await open(() => tips.showChooseTip(choices, taken));
  const third = seek(tip, 'lv_item')!.find('view/content')!.children[0].children[0].children[2];
  const { x, y } = third.worldPosition;
  tap(x, y - 80);
  press('btn_ok');
  expect(taken.mock.calls).toEqual([[1], [3]]);
});

test('rewards pop up in lines of five around the middle; the caller hears of the closing first', async () => {
  const heard: string[] = [];
  const bus = eventmanager.getInstance();
  const id = bus.on(UI_EVT.REWARD_TIP_CLOSE, () => heard.push('event'), heard);
  const places: unknown[] = [];
  for (const count of [0, 1, 3, 6, 11, 40]) {
    const drops = Array.from({ length: count }, (_, i) => ({ objectID: GOLD + (i % 2), objectCount: 1 }));
    const tip = await open(() => tips.showGetRewardTip(drops, () => heard.push('caller')));
    const lines = seek(tip, 'lv_cell')!.find('view/content')!.children;
    const first = lines[0]?.children[0].children.filter((cell) => cell.active).map((cell) => cell.x);
    places.push([seek(tip, 'lv_cell')!.height / 144, lines.length, first?.[0], first?.length]);
    // Between two icons, where the lists have no cells.
    tap(360 + 60, 640);
    expect(tip.valid).toBe(false);
  }
  bus.off(id);
  const five = [-240, 5] as const;
  expect(places).toEqual([
    [1, 0, undefined, undefined],
    [1, 1, 0, 1],
    [1, 1, -120, 3],
    [2, 2, ...five],
    [3, 3, ...five],
    [3, 3, ...five],
  ]);
  expect(heard.slice(0, 4)).toEqual(['caller', 'event', 'caller', 'event']);
});

test('a reward box is claimed once; one that is not ready says so and stays', async () => {
  const claim = vi.fn();
  const box = (status: number) => open(() => tips.showConfirmRewardTip(claim, [{ id: GOLD }], '', '', status));
  const states: unknown[] = [];
  for (const status of [0, 1, 2, 3]) {
    const tip = await box(status);
    const button = seek(tip, 'btn_reward')!;
    if (button.active) button.getComponent(Button)!.click();
    states.push([button.active, seek(tip, 'node_rewarded')!.active, tip.valid]);
    if (tip.valid) tap(360, 100);
  }
  expect(states).toEqual([
    [false, false, true],
    [true, false, false],
    [true, false, true],
    [false, true, true],
  ]);
  expect(claim).toHaveBeenCalledTimes(2);
});

test('help shows its text and the sections that have a title', async () => {
  const record = { title: '法阵', content: '说明', title1: '', content1: '空', title2: '升级', content2: '消耗阵石' };
  const tip = await open(() => tips.showHelpTip(null, record));
  const texts = seek(tip, 'content')!.children.map((part) => (part.getComponent(TextBase) ? part : part.find('text')!));
  expect(texts.map((part) => part.getComponent(TextBase)!.text)).toEqual(['说明', '升级', '消耗阵石']);
  expect(textOf('text_title', tip)).toBe('法阵');
});

test('messages rise one above the other and go by themselves; nothing closes them', async () => {
  // The same message isn't shown twice at a time.
  for (const message of ['一', '二', '二', '三', '二']) tips.flyMsg(message);
  await loadsSettled();
  expect(layer('node_flytip')).toHaveLength(3);
  tips.flyMsg('三');
  await loadsSettled();
  expect(engine.scene!.find('tips/node_topmask')!.active).toBe(false);
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  const [oldest, middle, newest] = layer('node_flytip');
  const { height } = oldest.find('img_frame')!;
  const apart = () => {
    play(0.05);
    return Math.min(oldest.y - middle.y, middle.y - newest.y) >= height;
  };
  expect([apart(), newest.y]).toEqual([true, 0]);
  while (oldest.y < 470) expect(apart()).toBe(true);
  expect(newest.y).toBeGreaterThan(200);
  tips.flyMsg('四');
  play(0.2);
  expect(newest.y - layer('node_flytip').at(-1)!.y).toBeGreaterThan(height);
  play(3.5);
  expect(layer('node_flytip').length).toBe(0);
});
