import { beforeEach, expect, test } from 'vitest';
import { column, grid, row } from '#engine/build';
import { engine } from '#engine/engine';
import { Layout } from '#engine/layout/layout';
import { Widget } from '#engine/layout/widget';
import { Node } from '#engine/node';
import { label, node, part } from '#engine/prefab';
import { Label } from '#engine/text/label';

const cell = (width = 100, height = 50) => node('cell', { size: [width, height] });
const places = (made: Node) => made.children.filter((child) => child.active).map((child) => [child.x, child.y]);

let scene: Node;
beforeEach(() => {
  scene = new Node('scene').setPosition(360, 640);
  engine.run(scene);
  engine.resize(720, 1280);
});

test.each([
  [
    'row',
    row('a', { spacingX: 10, left: 20 }, cell(), cell(40)),
    [170, 0],
    [
      [-15, 0],
      [65, 0],
    ],
  ],
  [
    'column',
    column('a', { spacingY: 10, top: 5 }, cell(), cell(100, 30)),
    [0, 95],
    [
      [0, 17.5],
      [0, -32.5],
    ],
  ],
  [
    'grid that wraps after 2',
    grid('a', { size: [210, 0], count: 2, spacingX: 10, spacingY: 10 }, cell(), cell(), cell()),
    [210, 110],
    [
      [-55, 30],
      [55, 30],
      [-55, -30],
    ],
  ],
  [
    'grid that takes what fits',
    grid('a', { size: [320, 0] }, cell(), cell(), cell(), cell()),
    [320, 100],
    [
      [-110, 25],
      [-10, 25],
      [90, 25],
      [-110, -25],
    ],
  ],
  [
    'row of fixed width, centred',
    row('a', { size: [500, 50], resize: 'none', alignX: 'center' }, cell(), cell()),
    [500, 50],
    [
      [-50, 0],
      [50, 0],
    ],
  ],
])('%s', (_name, made, size, expected) => {
  expect([made.width, made.height]).toEqual(size);
  expect(places(made)).toEqual(expected);
});

test('a text deep inside moves everything in the same call when asked, otherwise by the next frame', () => {
  const line = row('line', { spacingX: 10 }, label('name', '甲', { fontSize: 20 }), cell(20, 20));
  const list = column('list', {}, line, cell());
  const text = line.find('name')!.getComponent(Label)!;
  text.text = '甲乙丙';
  line.getComponent(Layout)!.apply();
  expect(line.width).toBe(90);
  scene.add(list);
  text.text = '甲\n乙\n丙';
  line.height = line.find('name')!.height;
  engine.frame(0.01);
  expect([line.width, list.height]).toEqual([50, line.height + 50]);
});

test('hidden and destroyed children take no room; a layout switched off leaves its children alone', () => {
  const made = scene.add(row('a', {}, cell(), cell(), cell()));
  made.children[0].active = false;
  made.children[1].destroy();
  engine.frame(0.01);
  expect([made.width, places(made)]).toEqual([100, [[0, 0]]]);
  made.getComponent(Layout)!.enabled = false;
  made.children[0].active = true;
  engine.frame(0.01);
  expect(made.width).toBe(100);
});

test('a widget keeps to the edges of the screen and of its parent', () => {
  const bar = scene.add(
    node('bar', { size: [0, 100], with: part(Widget, { to: 'screen', left: 0, right: 0, top: 20 }) }),
  );
  const close = bar.add(node('close', { size: [40, 40], with: part(Widget, { right: 0, top: 0 }) }));
  expect([bar.width, bar.y]).toEqual([720, 570]);
  engine.resize(1080, 2400);
  expect([bar.width, bar.y, close.x]).toEqual([720, 730, 340]);
  engine.resize(1440, 1280);
  expect([bar.width, bar.y, close.x]).toEqual([1440, 570, 700]);

  // A notch covers a twentieth of the screen.
  const mask = scene.add(node('mask', { with: part(Widget, { to: 'screen', left: 0, right: 0, top: 0, bottom: 0 }) }));
  const list = scene.add(node('list', { with: part(Widget, { to: 'screen', top: 100, bottom: 0 }) }));
  engine.covered.top = 0.05;
  engine.resize(720, 1280);
  expect([bar.y, mask.height, list.height]).toEqual([506, 1280, 1116]);
  engine.covered.top = 0;
});
