import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask, type RoleVo } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND, GOLD, STAMINA } from '#data/goods';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { engine, play } from '#engine/engine';
import { instantiate, node } from '#engine/prefab';
import { tap, textOf } from '#engine/testing';
import { Label } from '#engine/text/label';
import { touch } from '#engine/touch/touch';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';
import { basepagecontent } from '#ui/views/basepagecontent';
import { basetopview } from '#ui/views/basetopview';
import topview from '#ui/views/basetopview.prefab';
import { c_uitablist } from '#ui/views/c_uitablist';
import tablist from '#ui/views/c_uitablist.prefab';
import { scenemanager } from '#ui/views/scenemanager';
import { topBar } from '#ui/views/topbar';

const counts: Record<number, number> = { [GOLD]: 120, [DIAMOND]: 5, [STAMINA]: 30 };
const role = { level: 20, gold: 120, diamond: 5, hp: 30 } as RoleVo;

beforeAll(async () => {
  await loadGame();
  ask.roleVo = () => role;
  objectKinds.set(commondefine.T_ITEM, {
    record: (id) => ({
      getBase: () => clientdb.instance.getData('item')?.[id],
      getCount: () => counts[id],
      setCount: (n) => (counts[id] = n),
    }),
  });
});
beforeEach(() => engine.scene!.destroyChildren());

test('attributes before and after an upgrade, by id', () => {
  const page = new basepagecontent();
  expect(page.getAttrList({ 1: 10, 2: 5 }, { 1: 12, 3: 4 }, { 1: 1, 4: 9 })).toEqual([
    { type: 1, cur: 11, next: 13 },
    { type: 2, cur: 5, next: 5 },
    { type: 3, cur: 0, next: 4 },
  ]);
  expect(page.getAttrList({ 5: 7 }, { 5: 0 })).toEqual([{ type: 5, cur: 7, next: 0 }]);
});

test('the top bar shows title, help and counters, and how they change', () => {
  const row = { sysName: '阵容', title: '帮助', showItemID1: GOLD, showItemID2: DIAMOND, showItemID3: STAMINA };
  clientdb.instance.setServerCfg({ help: { 500: row } });
  const bar = engine.scene!.add(instantiate(topview)).getComponent(basetopview)!;
  const numbers = () =>
    [bar.node_item_1, bar.node_item_2, bar.node_item_3].map(
      (node) => node.active && node.find('number')!.getComponent(Label)!.text,
    );
  bar.setHelpCfg(500);
  expect([bar.text_title.text, bar.btn_help.node.active, ...numbers()]).toEqual(['阵容', true, '120', '5', '30']);

  role.gold = 150;
  eventmanager.getInstance().emit(UI_EVT.PLAYER_UPDATE_MSG);
  expect(bar.node_item_1.children.at(-1)!.getComponent(Label)!.text).toBe('+30');
  play(2.2);
  expect([numbers()[0], bar.node_item_1.children.length]).toEqual(['150', 3]);

  commondefine.IS_IOS_CHECK = true;
  bar.setHelpCfg(500, { title: '其他', hideHelp: true });
  commondefine.IS_IOS_CHECK = false;
  expect([bar.text_title.text, bar.btn_help.node.active, ...numbers()]).toEqual(['其他', false, '150', false, false]);
  bar.setHelpCfg(99);
  expect(numbers()).toEqual([false, false, false]);

  const back = vi.spyOn(scenemanager.instance, 'returnToRecordPreview').mockImplementation(() => {});
  const close = vi.fn();
  bar.onClickReturn();
  bar.setReturnClick(close);
  bar.onClickReturn();
  expect([back.mock.calls.length, close.mock.calls.length]).toEqual([1, 1]);
});

test('the top bar counts anew when a repaired link has brought all records again', () => {
  const bar = engine.scene!.add(instantiate(topview)).getComponent(basetopview)!;
  clientdb.instance.setServerCfg({ help: { 501: { showItemID1: STAMINA } } });
  bar.setHelpCfg(501);
  role.hp = 20;
  bar.renew();
  play(2.2);
  expect(textOf('number', bar.node_item_1)).toBe('20');
});

test('the bar on a screen with an id tells of it by itself', () => {
  engine.scene!.add(node('bagview', {}, topBar('top_bar')));
  expect(textOf('text_title')).toBe(systemmanager.instance.getSysByID(SYS_VIEW_ENUM.BAG)!.name);
});

test('a tab is chosen once, unless it is locked or grey with a reason', () => {
  const fly = vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});
  const tabs = engine.scene!.add(instantiate(tablist)).getComponent(c_uitablist)!;
  const chosen: number[] = [];
  tabs.setTabClickFunc((index) => chosen.push(index));
  tabs.setTabTitleList(['我的好友', 101131, '三', '四', '五'], 0, [0, undefined, 30]);
  expect(tabs.getTabButton(1)!.find('node_nor/text')!.getComponent(Label)!.text).toBe('已上阵');
  expect(tabs.getCurTabIdx()).toBe(-1);
  for (const force of [false, false, true]) tabs.gotoTab(0, force);
  tabs.gotoTab(2);
  expect([chosen, fly.mock.lastCall]).toEqual([[0, 0], ['30级开启']]);
  const lock = tabs.getTabButton(2)!.find('Img_lock')!;
  const wasLocked = lock.active;
  role.level = 30;
  tabs.renew();
  play(0.1);
  role.level = 20;
  expect([wasLocked, lock.active]).toEqual([true, false]);
  tabs.setBtnTabShowGray(1, true, '暂未开放');
  tabs.setBtnTabShowGray(3, true);
  tabs.gotoTab(1);
  expect(fly.mock.lastCall).toEqual(['暂未开放']);
  tabs.gotoTab(3);
  expect([tabs.getCurTabIdx(), tabs.getTabButton(3)!.find('node_sel')!.active]).toEqual([3, true]);
  expect(tabs.getTabButton(0)!.find('node_sel')!.active).toBe(false);

  tabs.setTabTitleList([1, 2, 3]);
  expect([tabs.getTabButton(3), tabs.getBtnTabIsGray(1)]).toEqual([undefined, false]);
  tabs.redPointActive(2, true);
  expect(tabs.getTabButton(2)!.store.redPoint!.active).toBe(true);
});

test('more tabs than fit are scrolled, and the chosen one comes into view', () => {
  const tabs = engine.scene!.add(instantiate(tablist)).getComponent(c_uitablist)!;
  tabs.setMaxWidthSize({ width: 400, height: 76 });
  // There is no template 1, so the first one is used.
  tabs.setTabTitleList([1, 2], 1);
  expect(tabs.lv_tabs.node.width).toBe(280);
  tabs.setTabTitleList([1, 2, 3, 4, 5]);
  tabs.gotoTab(4);
  play(0.1);
  expect([tabs.lv_tabs.node.width, tabs.lv_tabs.offset.x]).toEqual([400, 306]);
  touch.start(1, 360 + 100, 640);
  touch.move(1, 360 + 160, 640);
  touch.end(1, 360 + 160, 640);
  expect(tabs.getCurTabIdx()).toBe(4);
  play(1);
  tabs.lv_tabs.scrollToLeft();
  tap(360 - 100);
  expect(tabs.getCurTabIdx()).toBe(0);
});
