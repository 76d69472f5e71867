import { beforeEach, expect, test } from 'vitest';
import { scroll } from '#engine/build';
import { Component } from '#engine/component';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { node, part } from '#engine/prefab';
import { touch } from '#engine/touch/touch';
import type { pxlistitem } from '#ui/lists/pxlistitem';
import { DelegateType, pxlistview } from '#ui/lists/pxlistview';

class rowcell extends Component {
  text = '';
}
const cell = () => node('row', { size: [300, 100], with: part(rowcell) });
let fills: number[] = [];

beforeEach(() => {
  touch.cancelAll();
  engine.run(new Node('scene').setPosition(360, 640));
  fills = [];
});

/** A list of 300 by 500. */
function list(options: Partial<pxlistview> = {}): pxlistview {
  const made = scroll('lv', { size: [300, 500], as: pxlistview, cell, ...options });
  engine.scene!.add(made);
  return made.getComponent(pxlistview)!;
}
const numbers = (count: number) => Array.from({ length: count }, (_, i) => `${i}`);
function show(view: pxlistview, entries: readonly string[]): void {
  view.show(entries, rowcell, (row, entry, index) => {
    row.text = entry;
    fills.push(index);
  });
}
const items = (view: pxlistview) => view.content.children as pxlistitem[];
/** The visible rows as "distance from the upper edge:text". */
function seen(view: pxlistview): string[] {
  const cells: [number, string][] = [];
  for (const item of items(view)) {
    const top = 500 / 2 - view.node.toLocal(item.worldPosition.x, item.worldPosition.y).y - item.height / 2;
    if (top < 500 && top + item.height > 0) {
      cells.push([top, `${Math.round(top)}:${item.content!.children[0].getComponent(rowcell)!.text}`]);
    }
  }
  return cells.sort((a, b) => a[0] - b[0]).map(([, text]) => text);
}

test('a list that gets more columns shows everything', () => {
  const view = list();
  show(view, ['a']);
  view.columns = 3;
  show(view, ['a', 'b', 'c', 'd']);
  const texts = items(view).flatMap((item) =>
    item.content!.children.filter(({ active }) => active).map((node) => node.getComponent(rowcell)!.text),
  );
  expect(texts).toEqual(['a', 'b', 'c', 'd']);
});

test('ten thousand rows need a windowful of cells, each filled when it comes into view', () => {
  const view = list();
  show(view, numbers(10000));
  expect(seen(view)).toEqual(['0:0', '100:1', '200:2', '300:3', '400:4']);
  expect(view.maxOffset.y).toBe(999500);
  fills = [];
  view.offset = { x: 0, y: 150 };
  expect([seen(view)[0], seen(view).at(-1), fills]).toEqual(['-50:1', '450:6', [5, 6]]);
  touch.start(1, 360, 640);
  for (let y = 640; y < 1200; y += 40) {
    touch.move(1, 360, y);
    play(1 / 60);
  }
  touch.end(1, 360, 1200);
  for (let i = 0; i < 60; i++) {
    play(1 / 60);
    expect(seen(view).length).toBeGreaterThanOrEqual(5);
  }
  view.scrollToBottom();
  expect(seen(view)).toEqual(['0:9995', '100:9996', '200:9997', '300:9998', '400:9999']);
  expect(items(view).length).toBeLessThan(8);
});

test('new entries show where the list stands; one that got too short starts again', () => {
  const view = list();
  show(view, numbers(50));
  view.scrollToItem(40);
  show(
    view,
    numbers(60).map((text) => `n${text}`),
  );
  expect(seen(view)[0]).toBe('0:n40');
  show(view, numbers(10));
  expect(seen(view)[0]).toBe('0:0');
  show(view, numbers(2));
  expect(seen(view)).toEqual(['0:0', '100:1']);
  show(view, []);
  expect(seen(view)).toEqual([]);
});

test('a row is brought to the front, as far as the list reaches', () => {
  const view = list();
  show(view, numbers(50));
  const first = (row: number) => {
    view.scrollToItem(row);
    return seen(view)[0];
  };
  expect([first(20), first(48), first(99), first(-1), first(0)]).toEqual(['0:20', '0:45', '0:45', '0:45', '0:0']);
  expect(view.getBottomItemIdx()).toBe(4);
});

test('cells lie side by side, the last row only as far as there are entries', () => {
  const view = list({ columns: 3, spacing: 20, cell: () => node('icon', { size: [80, 80], with: part(rowcell) }) });
  show(view, numbers(7));
  const rows = items(view).map((item) => item.content!.children.filter((icon) => icon.active).map((icon) => icon.x));
  expect(rows).toEqual([[-100, 0, 100], [-100, 0, 100], [-100]]);
  expect(items(view).map((item) => item.y)).toEqual([-50, -150, -250]);
});

test('rows of different lengths stay in place while new ones come in from above', () => {
  const view = list();
  const length = (row: number) => 60 + (row % 7) * 30;
  view.setDelegate((_, tag, row, item) => {
    if (tag === DelegateType.COUNT_TAG) return 100;
    if (!item.content) item.content = node('line', {}, cell());
    item.content!.children[0].getComponent(rowcell)!.text = `${row}`;
    item.itemSize = { width: 300, height: length(row) };
    return item;
  });
  view.reload();
  view.scrollToItem(99);
  expect(seen(view).at(-1)).toBe(`${500 - length(99)}:99`);
  for (let i = 0; i < 200; i++) {
    const before = new Map(seen(view).map((text) => text.split(':').reverse() as [string, string]));
    const { y } = view.offset;
    view.offset = { x: 0, y: Math.max(0, y - 30) };
    const moved = Math.min(30, y);
    for (const [top, row] of seen(view).map((text) => text.split(':'))) {
      if (before.has(row)) expect(Number(top) - Number(before.get(row))).toBeCloseTo(moved, 0);
    }
    expect(Number(seen(view)[0].split(':')[0])).toBeLessThanOrEqual(0);
  }
  // A row that grows pushes the next ones.
  view.scrollToItem(0);
  view.getItemByIdx(0)!.itemSize = { width: 300, height: 200 };
  expect(seen(view)[1]).toBe('200:1');
});

test('a list that lies on its side', () => {
  const view = list({ vertical: false, horizontal: true });
  show(view, numbers(30));
  view.scrollToItem(10);
  const texts = items(view)
    .map((item) => [item.itemIdx, item.x - 150])
    .filter(([, x]) => x >= 3000);
  expect(texts.sort()).toEqual([[10, 3000]]);
});
