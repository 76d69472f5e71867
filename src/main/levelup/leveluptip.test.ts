import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { EXPERIENCE } from '#data/goods';
import { endRole } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { seek } from '#engine/prefab';
import { find, press, showScene, tap, textOf } from '#engine/testing';
import { ScrollView } from '#engine/touch/scrollview';
import { playerdata } from '#main/player/playerdata';
import '#main/player/register';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';
import { scenemanager } from '#ui/views/scenemanager';

const player = playerdata.instance;
const popups = () => engine.scene!.find('tips/node_tip')!.children;
const names = () => popups().map(({ name }) => name);
const settle = async () => {
  await loadsSettled();
  play(1);
};

beforeAll(loadGame);
beforeEach(() => {
  showScene(tipLayers());
  endRole();
  player.setRoleData({ roleID: 7, level: 3 });
});
afterEach(() => vi.restoreAllMocks());

test('nine levels are one popup: limits, the rewards added up, and only doors that open', async () => {
  const { EQUIP_GENIUS, EQUIP_LEVELUP_CONTENT, FAQI, FRIEND } = SYS_VIEW_ENUM;
  const built = [EQUIP_GENIUS, EQUIP_LEVELUP_CONTENT, FRIEND, FAQI] as number[];
  vi.spyOn(systemmanager.instance, 'isThere').mockImplementation((id) => built.includes(id));
  player.updateRoleData({ level: 5 });
  player.updateRoleData({ level: 12 });
  await settle();
  const [rise, ...others] = popups();
  expect([others.length, player.getBeforeLevel()]).toEqual([0, 12]);
  expect(['text_lv', 'text_last', 'text_cur'].map((name) => textOf(name, rise))).toEqual(['等级达到12', '15', '60']);
  // Purifying opens at level 12, too, but has no page in this test.
  expect(seek(rise, 'node_base')!.children.map((cell) => textOf('text_name', cell))).toEqual(['装备强化', '好友']);
  const gold = clientdb.instance.rows('exp').filter(({ LV }) => LV > 3 && LV <= 12);
  const icons = seek(rise, 'content')!.children.map((icon) => textOf('text_count', icon));
  expect(icons).toHaveLength(4);
  expect(icons[0]).toBe(`x${gold.reduce((sum, row) => sum + row.awardItemNum1, 0)}`);
  tap(360, 20);
  expect(names()).toEqual([]);
});

test('many new features scroll, so that the popup ends on the screen; each leads to its own page', async () => {
  vi.spyOn(systemmanager.instance, 'isThere').mockReturnValue(true);
  const change = vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockImplementation(() => {});
  player.setRoleData({ roleID: 8, level: 10 });
  player.updateRoleData({ level: 46 });
  await settle();
  const panel = find('img_bg')!;
  expect(panel.y - panel.height).toBeGreaterThan(engine.free.bottom);
  find('sv_ways')!.getComponent(ScrollView)!.scrollToBottom();
  expect(textOf('waycell/text_name')).toBe('功法');
  press('waycell');
  expect(change).toHaveBeenCalledWith(SYS_VIEW_ENUM.WUXUE, { pageIdx: 1 });
});

test('a rise is told after the rewards that brought it', async () => {
  tipsmanager.instance.showGetRewardTip([{ objectID: EXPERIENCE, objectCount: 500 }]);
  await loadsSettled();
  player.updateRoleData({ level: 10 });
  await settle();
  expect([names(), player.getBeforeLevel()]).toEqual([['leveluptip', 'getrewardtip'], 3]);
  tap(360, 20);
  play(0.5);
  expect([names(), player.getBeforeLevel()]).toEqual([['leveluptip'], 10]);
});

test('what a battle brings is told in the next view, and so is what a view closed unseen', async () => {
  const view = vi.spyOn(scenemanager.instance, 'getCurViewData');
  const change = async (sysID: number) => {
    view.mockReturnValue({ sysData: { sysID } } as never);
    eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
    player.viewChanged();
    await settle();
  };
  await change(SYS_VIEW_ENUM.GatherView);
  player.updateRoleData({ level: 4 });
  await settle();
  expect(names()).toEqual([]);
  await change(SYS_VIEW_ENUM.ONHOOK);
  expect(names()).toEqual(['leveluptip']);
  await change(SYS_VIEW_ENUM.TEAM);
  expect(names()).toEqual([]);

  tipsmanager.instance.showGetRewardTip([{ objectID: EXPERIENCE, objectCount: 500 }]);
  await loadsSettled();
  player.updateRoleData({ level: 5 });
  await settle();
  await change(SYS_VIEW_ENUM.ONHOOK);
  expect(names()).toEqual(['leveluptip']);
});

test('a level reached while the link was down is told when the records come again', async () => {
  player.setRoleData({ roleID: 7, level: 5 });
  await settle();
  expect(names()).toEqual(['leveluptip']);
});
