import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { bundles, loadsSettled } from '#engine/bundle';
import { engine } from '#engine/engine';
import { instantiate, node, part } from '#engine/prefab';
import { resmanager } from '#startup/resmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM, SYSTEMS } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';
import { basepagecontent } from '#ui/views/basepagecontent';
import { tabView, tabview } from '#ui/views/tabview';

const { MOUNTS_LEVELUP_CONTENT: LEVEL, MOUNTS_HEART_CONTENT: HEART } = SYSTEMS;
const shown: unknown[] = [];
class page extends basepagecontent {
  override updatePage(subject: unknown): void {
    shown.push([this.node.name, subject]);
  }
}
/** The heart page loads slowly. */
let arrive = () => {};
const late = new Promise<void>((resolve) => (arrive = resolve));
const pageOf = (name: string) => ({ default: () => node(name, { with: part(page) }, node('node_stage')) });
bundles.define('pages', {
  [`/assets/pages/${LEVEL.prefab}.ts`]: async () => pageOf('level'),
  [`/assets/pages/${HEART.prefab}.ts`]: () => late.then(() => pageOf('heart')),
});

const fly = vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});

class mounts extends tabview {
  protected override subject() {
    return 'horse';
  }
}
function open(params: { pageIdx?: number } = {}): tabview {
  const build = () => tabView('mounts', part(mounts, { sysID: SYS_VIEW_ENUM.MOUNTS_MAIN_VIEW }));
  const view = engine.scene!.add(instantiate(build)).getComponent(tabview)!;
  view.receive(params);
  return view;
}
const pages = (view: tabview) => view.node_pages.children.map(({ name, active }) => [name, active]);

beforeAll(async () => {
  await loadGame();
  resmanager.instance.loadBundle('pages', () => {});
  await loadsSettled();
});
beforeEach(() => {
  engine.scene!.destroyChildren();
  ask.roleVo = () => ({ level: 99, gold: 0, diamond: 0, payDiamond: 0, hp: 0, exp: 0 });
  shown.length = 0;
});

test('a page that arrives late shows only if its tab is still chosen', async () => {
  const view = open({ pageIdx: 1 });
  view.tabs_pages.gotoTab(0);
  arrive();
  await loadsSettled();
  expect([pages(view), shown]).toEqual([
    [
      ['level', true],
      ['heart', false],
    ],
    [['level', 'horse']],
  ]);
  view.tabs_pages.gotoTab(1);
  expect(pages(view)).toEqual([
    ['level', false],
    ['heart', true],
  ]);
  expect(shown.at(-1)).toEqual(['heart', 'horse']);
});

test('what a page shows above the paper lies beneath it, and comes and goes with the page', async () => {
  const view = open({ pageIdx: 0 });
  await loadsSettled();
  view.tabs_pages.gotoTab(1);
  await loadsSettled();
  expect(view.node.children.map(({ name, active }) => [name, active])).toEqual([
    ['node_stage', false],
    ['node_stage', true],
    ['node_paper', true],
    ['top_bar', true],
  ]);
});

test('tabs show what waits in their page; one that is closed or not there is refused, and the first opens', async () => {
  const { MOUNTS_LEVELUP_CONTENT, MOUNTS_FASHION_CONTENT } = SYS_VIEW_ENUM;
  const there = vi.spyOn(systemmanager.instance, 'isThere').mockImplementation((id) => id !== MOUNTS_FASHION_CONTENT);
  systemmanager.instance.addRedPoint(MOUNTS_LEVELUP_CONTENT, () => true);
  ask.roleVo = () => ({ level: 1, gold: 0, diamond: 0, payDiamond: 0, hp: 0, exp: 0 });
  const view = open({ pageIdx: 1 });
  await loadsSettled();
  expect([fly.mock.lastCall?.[0], pages(view)]).toEqual([expect.stringMatching(/级开启/), [['level', true]]]);
  view.tabs_pages.gotoTab(2);
  expect([fly.mock.lastCall?.[0], view.tabs_pages.getCurTabIdx()]).toEqual(['未开启', 0]);
  const points = [0, 1, 2].map((tab) => view.tabs_pages.getTabButton(tab)!.store.redPoint!.active);
  expect(points).toEqual([true, false, false]);
  there.mockRestore();
});
