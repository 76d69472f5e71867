import { beforeEach, expect, test } from 'vitest';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { node, part } from '#engine/prefab';
import { tap } from '#engine/testing';
import { Button } from '#engine/touch/button';
import type { NodeTouch } from '#engine/touch/nodetouch';
import { touch } from '#engine/touch/touch';

let scene: Node;
let log: string[];

const hears = (made: Node, ...types: string[]) => {
  for (const type of types) made.on(type, (e: NodeTouch) => log.push(`${made.name} ${e.type.slice(6)} ${e.phase}`));
  return made;
};

beforeEach(() => {
  touch.cancelAll();
  touch.multi = false;
  scene = new Node('scene').setPosition(360, 640);
  engine.run(scene);
  log = [];
});

test('the topmost touchable node gets the touch, then the nodes above it in the tree; what lies beneath gets nothing', () => {
  hears(scene.add(node('beneath', { size: [200, 200] })), 'touch-start');
  const panel = hears(scene.add(node('panel', { size: [200, 200], opacity: 0 })), 'touch-start', 'touch-end');
  hears(panel.add(node('icon', { size: [50, 50] })), 'touch-start', 'touch-end');
  panel.add(node('deaf', { size: [200, 200] }));
  touch.start(1, 360, 640);
  expect(log).toEqual(['icon start target', 'panel start up']);
  touch.end(1, 360, 640);
  panel.active = false;
  log = [];
  tap();
  expect(log).toEqual(['beneath start target']);
});

test('a node may let the whole touch through', () => {
  hears(scene.add(node('beneath', { size: [200, 200] })), 'touch-start', 'touch-move', 'touch-end');
  const layer = scene.add(node('layer', { size: [720, 1280] }));
  layer.on('touch-start', (e: NodeTouch) => {
    e.preventSwallow = true;
  });
  touch.start(1, 360, 640);
  touch.move(1, 365, 640);
  touch.end(1, 365, 640);
  expect(log).toEqual(['beneath start target', 'beneath move target', 'beneath end target']);
});

test.each([
  ['outside a rectangle', part(Clip), 350, 500, false],
  ['inside a rectangle', part(Clip), 350, 600, true],
  ['in a hole', part(Clip, { inverted: true }), 350, 600, false],
  ['beside a hole', part(Clip, { inverted: true }), 350, 500, true],
  ['outside a polygon', part(Clip, { shape: [0, 90, 180].map((a) => corner(a)) }), 360, 600, false],
  ['inside a polygon', part(Clip, { shape: [0, 90, 180].map((a) => corner(a)) }), 360, 680, true],
])('touches respect clipping: %s', (_name, clip, x, y, reached) => {
  const view = scene.add(node('view', { size: [100, 100], with: clip }));
  hears(view.add(node('big', { size: [600, 600] })), 'touch-start');
  tap(x, y);
  expect(log.length > 0).toBe(reached);
});

function corner(angle: number) {
  return { x: 100 * Math.cos((angle * Math.PI) / 180), y: 100 * Math.sin((angle * Math.PI) / 180) };
}

test('a button clicks once for a press that ends on it, whatever was set before', () => {
  const made = scene.add(node('btn', { size: [100, 100], with: part(Button) }));
  const button = made.getComponent(Button)!;
  for (let i = 0; i < 3; i++) button.onClick(() => log.push(`refill ${i}`));
  const owner = {};
  for (let i = 0; i < 3; i++) button.onClick(() => log.push('owner'), owner);
  tap();
  expect(log).toEqual(['refill 2', 'owner']);

  log = [];
  touch.start(1, 360, 640);
  play(0.2);
  expect(made.scale).toBeCloseTo(1.05);
  touch.end(1, 500, 640);
  play(0.2);
  touch.start(1, 360, 640);
  touch.cancel(1);
  button.interactable = false;
  tap();
  expect([log, made.scale]).toEqual([[], 1]);
});

test('a button that repeats clicks while the finger stays, waits while it is locked, and ends when told', () => {
  const button = part(Button, { repeats: true });
  scene.add(node('btn', { size: [100, 100], with: button }));
  button.onClick(() => {
    log.push('click');
    button.locked = log.length === 2;
  });
  tap();
  touch.start(1, 360, 640);
  play(1);
  expect(log).toHaveLength(2);
  touch.move(1, 362, 640);
  button.locked = false;
  play(0.2);
  expect(log).toHaveLength(4);
  touch.end(1, 362, 640);
  play(1);
  expect(log).toHaveLength(4);

  touch.start(1, 360, 640);
  button.onClick(() => {
    log.push('enough');
    button.release();
  });
  play(2);
  touch.end(1, 360, 640);
  expect(log.slice(4)).toEqual(['enough']);
});

test('a button hidden under the finger returns to its size and never clicks', () => {
  const made = scene.add(node('btn', { size: [100, 100], with: part(Button) }));
  made.getComponent(Button)!.onClick(() => log.push('click'));
  touch.start(1, 360, 640);
  play(0.2);
  made.active = false;
  made.active = true;
  touch.end(1, 360, 640);
  expect([log, made.scale]).toEqual([[], 1]);
});

test('a dragged node that is hidden hears a cancel; one that is destroyed leaves its parents the rest of the touch', () => {
  const panel = hears(scene.add(node('panel', { size: [400, 400] })), 'touch-end');
  const a = hears(panel.add(node('a', { size: [50, 50] })), 'touch-cancel', 'touch-end');
  touch.start(1, 360, 640);
  a.active = false;
  touch.end(1, 360, 640);
  expect(log).toEqual(['a cancel target', 'panel end target']);
  a.active = true;
  log = [];
  touch.start(1, 360, 640);
  a.destroy();
  touch.end(1, 360, 640);
  expect(log).toEqual(['panel end target']);
});

test('a second finger counts only where several are wanted', () => {
  hears(scene.add(node('skill', { at: [200, 0], size: [100, 100] })), 'touch-start');
  hears(scene.add(node('stick', { at: [-200, 0], size: [100, 100] })), 'touch-move');
  for (const multi of [false, true]) {
    touch.multi = multi;
    touch.start(1, 160, 640);
    touch.start(2, 560, 640);
    touch.move(1, 165, 640);
    touch.cancelAll();
  }
  expect(log).toEqual(['stick move target', 'skill start target', 'stick move target']);
});
