import { beforeEach, expect, test } from 'vitest';
import { button, column, row, scroll } from '#engine/build';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { node } from '#engine/prefab';
import { tap } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { ScrollView } from '#engine/touch/scrollview';
import { touch } from '#engine/touch/touch';

let scene: Node;
let log: string[];

beforeEach(() => {
  touch.cancelAll();
  scene = new Node('scene').setPosition(360, 640);
  engine.run(scene);
  log = [];
});

const cells = (count: number, kind = 'cell') =>
  Array.from({ length: count }, (_, i) => {
    const cell = button(`${kind}${i}`, { size: [200, 100] });
    cell.getComponent(Button)!.onClick(() => log.push(cell.name));
    return cell;
  });

/** 400 by 400 in the middle of the screen, 1,000 long. */
function list(options: { isNeedNestedList?: boolean } = {}, ...children: Node[]): ScrollView {
  const made = scroll('sv', { size: [400, 400], ...options }, column('content', {}, ...children, ...cells(10)));
  scene.add(made);
  return made.getComponent(ScrollView)!;
}

function drag(dx: number, dy: number, x = 360, y = 640): void {
  touch.start(1, x, y);
  for (let i = 1; i <= 4; i++) {
    touch.move(1, x + (dx * i) / 4, y + (dy * i) / 4);
    play(1 / 60);
  }
}

test('a drag moves the content and no longer presses the button under the finger; a tap does', () => {
  const view = list();
  touch.start(1, 360, 640);
  touch.move(1, 360, 645);
  touch.end(1, 360, 645);
  expect([view.offset.y, log]).toEqual([5, ['cell2']]);

  view.scrollToTop();
  drag(0, 100);
  expect(view.offset.y).toBeCloseTo(100);
  touch.end(1, 360, 640);
  expect(log).toEqual(['cell2']);
});

test('nothing outside the window can be pressed; switched off, the list stands still and its buttons work', () => {
  const view = list();
  tap(360, 400);
  expect(log).toEqual([]);
  view.enabled = false;
  drag(0, 30, 360, 600);
  touch.end(1, 360, 630);
  expect([log, view.offset.y]).toEqual([['cell2'], 0]);
});

test('where a list with nothing to scroll is empty, touches reach what lies beneath', () => {
  const [below] = cells(1, 'below');
  scene.add(below);
  const view = scroll('sv', { size: [400, 400] }, column('content', {}, ...cells(1)));
  scene.add(view);
  tap();
  tap(360, 500);
  expect(log).toEqual(['below0']);
  tap(360, 790);
  expect(log).toEqual(['below0', 'cell0']);
});

test('a flick runs on and comes to rest inside; every step is told', () => {
  const view = list();
  let steps = 0;
  view.node.on('scrolling', () => steps++);
  view.node.on('scroll-ended', () => log.push(`rest ${view.offset.y}`));
  drag(0, 60);
  touch.end(1, 360, 700);
  play(0.2);
  expect(view.offset.y).toBeGreaterThan(80);
  expect(steps).toBeGreaterThan(10);
  drag(0, 400);
  touch.end(1, 360, 700);
  play(4);
  expect(log).toEqual(['rest 600']);

  log = [];
  drag(0, -900, 360, 800);
  play(0.5);
  touch.cancel(1);
  expect(view.offset.y).toBeLessThan(0);
  view.stopScroll();
  play(2);
  expect(log).toEqual(['rest 0']);
});

test('content that gets shorter comes back into view, a window that grows keeps its place', () => {
  const view = list();
  view.scrollToShare({ y: 0 });
  expect(view.offset.y).toBe(600);
  view.content.children.slice(5).forEach((cell) => {
    cell.active = false;
  });
  play(2);
  expect([view.content.height, view.offset.y]).toEqual([500, 100]);
  view.scrollToOffset({ y: 50 }, 0.3);
  play(0.4);
  view.node.setSize(400, 420);
  expect([view.view.height, view.offset.y]).toEqual([420, 50]);
});

test.each([
  [false, 0, -60],
  [true, 50, -60],
])('with a scroll view inside (both move: %s)', (isNeedNestedList, outer, innerX) => {
  const strip = scroll(
    'strip',
    { size: [400, 100], horizontal: true, vertical: false },
    row('icons', {}, ...cells(9, 'icon')),
  );
  const view = list({ isNeedNestedList }, strip);
  const inner = strip.getComponent(ScrollView)!;
  drag(innerX, 50, 360, 790);
  expect([view.offset.y, inner.offset.x]).toEqual([outer, 60]);
  touch.end(1, 300, 790);
  expect(log).toEqual([]);
});

test('the row under the finger may leave the list during the drag', () => {
  const view = list();
  touch.start(1, 360, 640);
  touch.move(1, 360, 650);
  view.content.find('cell2')!.remove();
  touch.move(1, 360, 660);
  expect(view.offset.y).toBe(20);
});

test('the wheel scrolls the innermost list that can still move', () => {
  const view = list({}, scroll('short', { size: [200, 50] }, node('all', { size: [200, 50] })));
  touch.wheel(360, 820, 0, 70);
  expect(view.offset.y).toBe(70);
});
