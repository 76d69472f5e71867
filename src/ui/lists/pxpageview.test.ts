import { beforeEach, expect, test } from 'vitest';
import { eventmanager } from '#data/events/eventmanager';
import { button, scroll } from '#engine/build';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { instantiate, node, part } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { touch } from '#engine/touch/touch';
import { pxlistview } from '#ui/lists/pxlistview';
import { pxpageview } from '#ui/lists/pxpageview';
import { tablescrollview } from '#ui/lists/tablescrollview';
import { basecomponent } from '#ui/nodes/basecomponent';

let told: string[] = [];

beforeEach(() => {
  touch.cancelAll();
  engine.run(new Node('scene').setPosition(360, 640));
  told = [];
});

/** A page view of 400 by 200 in the middle of the screen. */
function pages(count: number, options: Partial<pxpageview> = {}): pxpageview {
  const view = part(pxpageview, options);
  engine.scene!.add(node('pages', { size: [400, 200], with: view }));
  for (let i = 0; i < count; i++) view.addItem(button(`${i}`, { size: [100, 80] }));
  return view.reload().onTouch(({ name, pageIdx }) => told.push(`${name} ${pageIdx}`));
}

/** Moves a finger from the middle by `way`, in steps of `step`, and waits until the page stands still. */
function drag(way: number, step: number): void {
  touch.start(1, 360, 640);
  for (let x = step; Math.abs(x) <= Math.abs(way); x += step) touch.move(1, 360 + x, 640);
  touch.end(1, 360 + way, 640);
  play(0.5);
}
const seen = (view: pxpageview) =>
  view.node.children.flatMap((page) => (page.active ? page.children.map((item) => item.name) : []));

test('items fill pages row by row', () => {
  const view = pages(9, { column: 2, row: 2 });
  const places = view.node.children[0].children.map(({ x, y }) => [x, y]);
  expect(places).toEqual([
    [-100, 50],
    [100, 50],
    [-100, -50],
    [100, -50],
  ]);
  view.gotoPage(2);
  expect([view.getPageCount(), seen(view)]).toEqual([3, ['8']]);
});

test('a page turns when it is dragged far enough or flicked', () => {
  const view = pages(3);
  const after = (way: number, step: number) => {
    drag(way, step);
    return seen(view);
  };
  expect(after(-160, -8)).toEqual(['0']);
  expect(after(-240, -8)).toEqual(['1']);
  expect(after(-60, -20)).toEqual(['2']);
  expect(after(-300, -20)).toEqual(['2']);
  expect(after(60, 20)).toEqual(['1']);
  view.bCirc = true;
  expect([after(60, 20), after(60, 20)]).toEqual([['0'], ['2']]);
});

test('who goes back while the page still turns is back', () => {
  const view = pages(3);
  view.gotoPage(1, true);
  play(0.1);
  view.gotoPage(0, true);
  play(0.5);
  expect([seen(view), told]).toEqual([['0'], ['pageChange 1']]);
});

test('a tap is a click, also for what lies on the page; a drag is none', () => {
  const view = pages(2);
  let presses = 0;
  view
    .getItemByIdx(0)!
    .getComponent(Button)!
    .onClick(() => presses++, view);
  drag(0, 1);
  expect([presses, told.splice(0)]).toEqual([1, ['began 1', 'clicked 1', 'pageChange 1']]);
  drag(-40, -8);
  expect([presses, told]).toEqual([1, ['began 1', 'moved 1', 'pageChange 1']]);
});

test('a tab shows its entries', () => {
  class cell extends basecomponent {
    text = '';
    chosen = false;
    updateData(data: unknown): void {
      this.text = (data as { name?: string }).name ?? `${data}`;
    }
    setselect(chosen: boolean): void {
      this.chosen = chosen;
    }
  }
  const row = () => button('row', { size: [100, 50], with: part(cell) });
  const list = (name: string) => scroll(name, { as: pxlistview, size: [100, 300], cell: row });
  engine.scene!.add(
    instantiate(() => node('table', { with: part(tablescrollview) }, list('lv_tabs'), list('lv_entries'))),
  );
  const cells = (name: string) =>
    engine.scene!.find(`table/${name}/view/content`)!.children.map((item) => item.children[0].children[0]);
  const texts = () => cells('lv_entries').flatMap((one) => (one.live ? one.getComponent(cell)!.text : []));
  const tabs = [
    { name: 'a', arr: [1, 2, 3] },
    { name: 'b', arr: [4] },
  ];
  const bus = eventmanager.getInstance();
  bus.emit('tableview', cell, cell, tabs);
  bus.emit('tableview', cell, cell, []);
  expect(texts()).toEqual(['1', '2', '3']);
  cells('lv_tabs')[1].getComponent(Button)!.click();
  expect([texts(), cells('lv_tabs').map((tab) => tab.getComponent(cell)!.chosen)]).toEqual([['4'], [false, true]]);
});
