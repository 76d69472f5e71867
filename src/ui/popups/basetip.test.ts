import { beforeEach, expect, test, vi } from 'vitest';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { isCovered } from '#engine/picture/cover';
import { instantiate, node, part } from '#engine/prefab';
import { press, showScene, tap } from '#engine/testing';
import { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { touch } from '#engine/touch/touch';
import { basetip } from '#ui/popups/basetip';
import { popup } from '#ui/popups/popup';
import { tipLayers } from '#ui/popups/tiphost';

const bus = eventmanager.getInstance();
const steps: unknown[] = [];

class offer extends basetip {
  override onLoad(): void {
    super.onLoad();
    this.setTitle('礼包');
    this.setHideCallFunc(() => steps.push(['told', this.node.valid]));
  }
  override receive(params: unknown): void {
    steps.push(params);
  }
  override showOver(): void {
    steps.push('shown');
  }
  override hideOver(): void {
    steps.push(['gone', this.node.valid]);
  }
}

function open(params?: unknown, siblingIndex?: number, path = ''): offer {
  const rootNode = instantiate(() => popup('offer', part(offer), { size: 'small' }));
  bus.emit(UI_EVT.ADD_TIP, { rootNode, params, siblingIndex, rootPrefabPath: path });
  return rootNode.getComponent(offer)!;
}
const layer = (name: string) => engine.scene!.find(`tips/${name}`)!;

beforeEach(() => {
  showScene(tipLayers());
  steps.length = 0;
});

test('a popup grows in under the finger and closes by a touch beside its paper', () => {
  const tip = open(0);
  expect(tip.node.find('tip_frame/text_title')!.getComponent(Label)!.text).toBe('礼包');
  tap(360, 100);
  play(0.15);
  // The mask covers the whole screen while the popup grows.
  expect(tip.node.children[0].width * tip.node.scale).toBeCloseTo(720);
  play(0.2);
  tap();
  expect(steps).toEqual([0, 'shown']);
  tap(360, 100);
  tip.hide();
  expect(steps).toEqual([0, 'shown', ['told', true], ['gone', false]]);
});

test('a popup may forbid that, or leave the screen beneath free', () => {
  const beneath = new Node('beneath');
  beneath.setSize(720, 1280);
  beneath.on('touch-start', () => steps.push('beneath'), beneath);
  engine.scene!.insert(beneath, 0);
  const tip = open();
  tip.setCanTouchMask(false);
  play(0.4);
  tap(360, 100);
  expect([steps, tip.valid, isCovered(beneath)]).toEqual([['shown'], true, true]);
  tip.hideTouchNode();
  expect(isCovered(beneath)).toBe(false);
  tap(360, 100);
  expect(steps).toEqual(['shown', 'beneath']);
});

test('a popup ends what a finger repeats beneath it', () => {
  const button = part(Button, { repeats: true });
  engine.scene!.insert(node('btn', { size: [100, 100], with: button }), 0);
  button.onClick(() => steps.push('paid'));
  touch.start(1, 360, 640);
  play(1);
  expect(steps).toContain('paid');
  open();
  steps.length = 0;
  play(1);
  touch.end(1, 360, 640);
  expect(steps).toEqual(['shown']);
});

test('the close button can do something else once', () => {
  const tip = open();
  play(0.4);
  tip.frame!.setCloseFunction(() => steps.push('saved'));
  press('btn_close');
  expect([steps.at(-1), tip.valid]).toEqual(['saved', true]);
  press('btn_close');
  expect(tip.valid).toBe(false);
});

test('all popups close together, messages stay; index 0 lies beneath the others', () => {
  const [first, second, lowest] = [open(), open(), open(null, 0)];
  const message = open(null, undefined, 'prefab/common/flytip');
  expect(layer('node_tip').children).toEqual([lowest.node, first.node, second.node]);
  bus.emit(UI_EVT.CLEAR_TIP);
  expect([layer('node_tip').children, layer('node_flytip').children]).toEqual([[], [message.node]]);
  expect(steps.filter((step) => Array.isArray(step)).length).toBe(6);
});

test('one mask lies beneath the topmost popup, whichever that is', () => {
  const [first, second] = [open(), open()];
  const masks = () => [first, second].map((tip) => tip.node.children[0]?.opacity);
  expect(masks()).toEqual([0, 255]);
  const free = open();
  free.hideTouchNode();
  expect(masks()).toEqual([0, 255]);
  free.setMaskUIOpacity(100);
  second.hide();
  expect(masks()[0]).toBe(255);
});

test('a fault in what others do on closing leaves no popup open', () => {
  vi.stubEnv('MODE', 'production');
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  const [first, second, third] = [open(), open(), open()];
  third.setHideCallFunc(() => {
    throw new Error('caller');
  });
  second.hideOver = () => {
    throw new Error('popup');
  };
  bus.emit(UI_EVT.CLEAR_TIP);
  expect([first.valid, layer('node_tip').children, fault.mock.calls.length]).toEqual([false, [], 2]);
  vi.unstubAllEnvs();
});

test('while something loads no touch gets through, for 2 s at most', async () => {
  const topmask = layer('node_topmask');
  const coming = layer('node_coming');
  bus.emit(UI_EVT.SHOW_TOPMASK, true);
  play(0.2);
  expect(coming.active).toBe(false);
  play(1.3);
  expect(coming.active).toBe(true);
  bus.emit(UI_EVT.SHOW_TOPMASK, true);
  play(1.9);
  expect(topmask.active).toBe(true);
  play(0.2);
  expect(topmask.active).toBe(false);
  // Closed before it had reached its full size.
  bus.emit(UI_EVT.SHOW_TOPMASK, true);
  open().hide();
  expect([topmask.active, coming.active]).toEqual([false, false]);
  await loadsSettled();
});
