import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { bundles, loadsSettled } from '#engine/bundle';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { node, type Prefab, part } from '#engine/prefab';
import { touch } from '#engine/touch/touch';
import { resmanager } from '#startup/resmanager';
import { SYS_VIEW_ENUM as ID, SYSTEMS, type SystemRow } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';
import { basescene } from '#ui/views/basescene';
import { baseview } from '#ui/views/baseview';
import { scenemanager, type ViewParams, type ViewRecord } from '#ui/views/scenemanager';

const scenes = scenemanager.instance;
const bus = eventmanager.getInstance();
const heard: unknown[] = [];
const messages: unknown[] = [];
const gates = new Map<string, Promise<void>>();

/** Views and popups are empty prefabs; that of the shop can't be loaded. */
const empty = (): Prefab => () => node('root', { with: part(baseview) });
const files = Object.fromEntries(
  (Object.values(SYSTEMS) as SystemRow[]).map(({ prefab }) => [
    `/assets/views/${prefab}.ts`,
    async () => {
      await gates.get(prefab!);
      if (prefab === SYSTEMS.SHOP.prefab) throw new Error('network');
      return { default: empty() };
    },
  ]),
);
bundles.define('views', {
  ...files,
  '/assets/views/prefab/common/flytip.ts': async () => ({ default: empty() }),
  '/assets/views/scene/nextscene.ts': async () => ({ default: () => node('next', { with: part(basescene) }) }),
});

async function open(sysID: number, params?: ViewParams) {
  scenes.changeViewBySysID(sysID, params);
  await loadsSettled();
}
async function back(params?: ViewParams) {
  scenes.returnToRecordPreview(params);
  await loadsSettled();
}
const shown = () => scenes.getCurViewData()?.sysData.sysID;

beforeAll(async () => {
  await loadGame();
  resmanager.instance.loadBundle('views', () => {});
  await loadsSettled();
  const place = ({ rootNode, sysData }: ViewRecord) => {
    engine.scene!.add(rootNode);
    heard.push(sysData.sysID);
  };
  bus.on(UI_EVT.CHANGE_VIEW, place, heard);
  bus.on(UI_EVT.CHANGE_VIEW_UPDATE, (params, sysID) => heard.push(['update', sysID, params]), heard);
  bus.on(UI_EVT.CHANGE_VIEW_ERROR, () => heard.push('error'), heard);
  bus.on(UI_EVT.CLEAR_TIP, () => heard.push('clear'), heard);
  bus.on(UI_EVT.MAINVIEW_SCROLL_ING, (at) => heard.push(['scroll', at]), heard);
  bus.on(
    UI_EVT.ADD_TIP,
    ({ params, rootPrefabPath }) => (rootPrefabPath.endsWith('flytip') ? messages.push(params) : heard.push(params)),
    heard,
  );
});
beforeEach(() => {
  ask.roleVo = () => ({ level: 20, gold: 0, diamond: 0, payDiamond: 0, hp: 0, exp: 0 });
  scenes.getCurViewData()?.rootNode.destroy();
  scenes.reset();
  heard.length = messages.length = 0;
});
afterEach(() => vi.restoreAllMocks());

test('a view takes the place of the one before, with a way back', async () => {
  await open(ID.TEAM);
  const team = scenes.getCurViewData()!.rootNode;
  await open(ID.BAG, { page: 1 });
  expect(team.valid).toBe(false);
  await open(ID.DAILY_COPY);
  await back({ index: 2 });
  expect([shown(), scenes.getCurViewData()!.params]).toEqual([ID.BAG, { page: 1, index: 2 }]);
  await back();
  expect(shown()).toBe(ID.TEAM);
  await back();
  expect(shown()).toBe(ID.ONHOOK);
  expect(engine.scene!.children).toHaveLength(1);
});

test('the way back leads past a battle, and from the altar to the team', async () => {
  await open(ID.GatherView);
  expect(touch.multi).toBe(true);
  await open(ID.DAILY_COPY);
  expect(touch.multi).toBe(false);
  await back();
  expect(shown()).toBe(ID.ONHOOK);
  scenes.clearRecordPreviewData();
  for (const id of [ID.RISK, ID.TOWER, ID.BATTLE, ID.TOWER, ID.BATTLE, ID.BAG]) await open(id);
  await back();
  expect(shown()).toBe(ID.TOWER);
  await back();
  expect(shown()).toBe(ID.RISK);
  scenes.clearRecordPreviewData();
  await open(ID.ALTAR);
  heard.length = 0;
  await back();
  expect(shown()).toBe(ID.TEAM);
  await open(ID.ONHOOK);
  expect(heard).toEqual([ID.TEAM, ID.ONHOOK, ['scroll', 0.8]]);
});

test('the way back passes over a view that has closed meanwhile', async () => {
  await open(ID.TEAM);
  await open(ID.WUXUE);
  await open(ID.BAG);
  ask.roleVo = () => null;
  await back();
  expect([shown(), messages]).toEqual([ID.BAG, ['等级达到10级开启']]);
  await back();
  expect(shown()).toBe(ID.TEAM);
});

test('the open view asked for again is told, not rebuilt', async () => {
  await open(ID.DAILY_ACTIVITY);
  const hub = scenes.getCurViewData()!.rootNode;
  const receive = vi.spyOn(hub.getComponent(baseview)!, 'receive');
  await open(ID.DAILY_ACTIVITY, { index: 1 });
  await open(ID.DAILY_ACTIVITY, { isClearTips: true });
  expect(heard).toEqual([1800, ['update', 1800, { index: 1 }], 'clear']);
  expect([hub.valid, receive.mock.calls]).toEqual([true, [[{ index: 1 }, 1800]]]);
  await open(ID.DAILY_ACTIVITY, { jumpParam: [102] });
  expect(hub.valid).toBe(false);
  await back();
  expect(shown()).toBe(ID.ONHOOK);
});

test('an obtain way closes the popups and leads to its page of the open view', async () => {
  await open(ID.PET_TRAIN_VIEW);
  heard.length = 0;
  const params = { jumpParam: [ID.PET_REFININGUP_CONTENT], pageIdx: 1, isClearTips: true };
  await open(ID.PET_TRAIN_VIEW, params);
  expect(heard).toEqual(['clear', ['update', ID.PET_TRAIN_VIEW, params]]);
});

test('what can not open leaves everything as it was and says why', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await open(ID.TEAM);
  await open(ID.BAG);
  const { rootNode } = scenes.getCurViewData()!;
  heard.length = 0;
  await open(ID.WING_MAIN_VIEW);
  await open(ID.LIMIT_TIME_SHOP);
  await open(123450);
  await open(ID.SHOP);
  await open(ID.CHAT);
  expect(messages).toEqual(['等级达到55级开启', '未开启', '未开启', '商店 --> 加载失败:']);
  expect(heard).toEqual(['error', 'error', 'error', 'error', 'error']);
  expect([shown(), rootNode.valid]).toEqual([ID.BAG, true]);
  await back();
  expect(shown()).toBe(ID.TEAM);
});

test('a popup opens above the view', async () => {
  await open(ID.TEAM);
  await open(ID.FRIEND, { page: 1 });
  expect(shown()).toBe(ID.TEAM);
  expect(heard[1]).toMatchObject({ params: { page: 1 }, sysData: { sysID: ID.FRIEND } });
});

test('a slow view does not push the newer one away', async () => {
  let arrive = () => {};
  gates.set(
    SYSTEMS.TERRITORY.prefab!,
    new Promise((done) => {
      arrive = done;
    }),
  );
  ask.roleVo = () => ({ level: 60, gold: 0, diamond: 0, payDiamond: 0, hp: 0, exp: 0 });
  scenes.changeViewBySysID(ID.TERRITORY);
  scenes.changeViewBySysID(ID.GODWILL);
  await new Promise((done) => setTimeout(done));
  expect(shown()).toBe(ID.GODWILL);
  arrive();
  await loadsSettled();
  expect([shown(), heard]).toEqual([ID.GODWILL, [ID.GODWILL]]);
});

test('the open view asked for again keeps a slow one away', async () => {
  let arrive = () => {};
  gates.set(
    SYSTEMS.BAG.prefab!,
    new Promise((done) => {
      arrive = done;
    }),
  );
  await open(ID.TEAM);
  scenes.changeViewBySysID(ID.BAG);
  scenes.changeViewBySysID(ID.TEAM);
  arrive();
  await loadsSettled();
  expect(shown()).toBe(ID.TEAM);
  gates.clear();
});

test('a door pressed again stays on the way back', async () => {
  await open(ID.TEAM);
  scenes.clearRecordPreviewData();
  await open(ID.TEAM);
  await open(ID.BAG);
  await back();
  expect(shown()).toBe(ID.TEAM);
});

test('a view asked for while another one takes its place comes after it', async () => {
  await open(ID.BAG);
  await open(ID.TEAM);
  heard.length = 0;
  const once = bus.on(
    UI_EVT.CHANGE_VIEW,
    () => {
      bus.off(once);
      scenes.changeViewBySysID(ID.TEAM);
    },
    heard,
  );
  await open(ID.BAG);
  expect([shown(), heard]).toEqual([ID.TEAM, [ID.BAG, ID.TEAM]]);
  expect(engine.scene!.children).toEqual([scenes.getCurViewData()!.rootNode]);
  await back();
  expect(shown()).toBe(ID.BAG);
});

test('a view asked for while the old one ends comes last, and alone', async () => {
  await open(ID.BAG);
  class farewell extends Component {
    override onDestroy(): void {
      scenes.changeViewBySysID(ID.BAG);
    }
  }
  scenes.getCurViewData()!.rootNode.addComponent(farewell);
  heard.length = 0;
  await open(ID.TEAM);
  expect([shown(), heard]).toEqual([ID.BAG, [ID.TEAM, ID.BAG]]);
  expect(engine.scene!.children).toEqual([scenes.getCurViewData()!.rootNode]);
});

test('a new scene starts without views; a missing one changes nothing', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  await open(ID.TEAM);
  scenes.replaceScene('nowhere');
  await loadsSettled();
  expect([shown(), error.mock.calls.length]).toEqual([ID.TEAM, 1]);
  scenes.replaceScene('nextscene');
  await loadsSettled();
  expect([shown(), engine.scene!.name]).toEqual([undefined, 'next']);
});
