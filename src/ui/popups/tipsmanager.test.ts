import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { bundles, loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { node, type Prefab, part } from '#engine/prefab';
import { showScene, tap } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { resmanager } from '#startup/resmanager';
import '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import { openPath } from '#ui/popups/opentip';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const tips = tipsmanager.instance;
const bus = eventmanager.getInstance();
const heard: unknown[] = [];

class listener extends basetip {
  override receive(params: unknown): void {
    heard.push(params);
  }
  setData(...given: unknown[]): void {
    heard.push(given);
  }
  getStatus(): number {
    return this.node.opacity ? 1 : 3;
  }
}
class plain extends basetip {
  override receive(): void {
    heard.push('shown');
  }
}
const fileOf = (kind: typeof basetip) => async () => ({
  default: (() => node('tip', { with: part(kind) })) satisfies Prefab,
});
const paths = [
  'tower/towerrewardtip',
  'guild/guildjoinconditiontip',
  'team/selectawakeItem',
  'tips/attrchangetip',
  'tips/loadingtip',
  'tips/latetip',
  'tips/slowtip',
];

const layer = (name: string) => engine.scene!.find(`tips/${name}`)!.children;

beforeAll(async () => {
  await loadGame();
  const files = Object.fromEntries(paths.map((path) => [`/assets/tips/prefab/${path}.ts`, fileOf(listener)]));
  bundles.define('tips', { ...files, '/assets/tips/prefab/tips/plaintip.ts': fileOf(plain) });
  resmanager.instance.loadBundle('tips', () => {});
  await loadsSettled();
});
beforeEach(() => {
  showScene(tipLayers());
  heard.length = 0;
});
afterEach(() => {
  commondefine.IS_IOS_CHECK = false;
  vi.restoreAllMocks();
});

test('popups open under their names with their arguments', async () => {
  const picked = () => {};
  tips.showGuildJoinConditionTip(2, picked);
  const hero = {} as never;
  tips.showAwakeItemPreview(1, hero, 3, {}, 4, picked);
  await loadsSettled();
  expect(heard).toEqual([[2, picked], { itemID: 1, pet: hero, needNum: 3, choose: {}, idx: 4, callBack: picked }]);
});

test('a popup that needs no record hears of its showing without one', async () => {
  openPath('prefab/tips/plaintip');
  await loadsSettled();
  expect(heard).toEqual(['shown']);
});

test('a popup that is not there says so and gives the screen free', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const created = vi.fn();
  // @ts-expect-error
  tips.showTip('prefab/none/none', 1, created);
  expect(created).not.toHaveBeenCalled();
  expect(String(warn.mock.calls)).toContain('prefab/none/none');
  await loadsSettled();
  expect(layer('node_flytip').length).toBe(1);
  expect(engine.scene!.find('tips/node_topmask')!.active).toBe(false);
});

test('a popup that comes later than the next scene stays away', async () => {
  tips.showTowerRewardTip(1);
  engine.run(node('login', { at: [360, 640] }, tipLayers()));
  // The new scene also loads something.
  eventmanager.getInstance().emit(UI_EVT.SHOW_TOPMASK, true);
  await loadsSettled();
  expect([layer('node_tip').length, heard]).toEqual([0, []]);
  expect(engine.scene!.find('tips/node_topmask')!.active).toBe(true);
});

test('a popup that comes later than a battle covers it only if it belongs there; messages always come', async () => {
  openPath('prefab/tips/latetip');
  tips.flyMsg('体力不足');
  const isFighting = vi.spyOn(ask, 'isFighting').mockReturnValue(true);
  await loadsSettled();
  expect([layer('node_tip').length, layer('node_flytip').length]).toEqual([0, 1]);
  expect(engine.scene!.find('tips/node_topmask')!.active).toBe(false);
  openPath('prefab/tips/latetip');
  await loadsSettled();
  expect(layer('node_tip').length).toBe(1);
  isFighting.mockRestore();
});

test('a popup that is long in coming comes once, however often its button is pressed', async () => {
  const door = node('door', { at: [0, 0], size: [80, 80], with: part(Button) });
  door.getComponent(Button)!.onClick(() => openPath('prefab/tips/slowtip'));
  showScene(door, tipLayers());
  tap();
  // After two seconds touches are allowed again.
  play(3);
  tap();
  await loadsSettled();
  expect([layer('node_tip').length, door.getComponent(Button)!.locked]).toEqual([1, false]);
});

test('the loading popup goes also when it was still on its way', async () => {
  tips.showLoadingTip();
  tips.hideLoadingTip();
  tips.showLoadingTip();
  await loadsSettled();
  tips.showLoadingTip();
  expect(layer('node_tip').length).toBe(1);
  tips.hideLoadingTip();
  expect(layer('node_tip').length).toBe(0);
});

test('one popup shows all attribute changes until it leaves', async () => {
  tips.showAttrChangeTip('a', 1);
  await loadsSettled();
  tips.showAttrChangeTip('b', 2);
  expect(layer('node_flytip').length).toBe(1);
  expect(heard).toEqual([
    { titleData: 'a', changeAttr: 1 },
    { titleData: 'b', changeAttr: 2 },
  ]);
  layer('node_flytip')[0].opacity = 0;
  tips.showAttrChangeTip('c', 3);
  expect(layer('node_flytip').length).toBe(2);
});

test('a store review hears no offer to recharge, only what is lacking', async () => {
  const messages: unknown[] = [];
  bus.on(UI_EVT.ADD_TIP, ({ rootPrefabPath, params }) => messages.push([rootPrefabPath, params]), messages);
  commondefine.IS_IOS_CHECK = true;
  const answer = vi.fn();
  tips.showConfirm(answer, null, clientdb.instance.getTextByID(112019));
  await loadsSettled();
  const diamonds = clientdb.instance.getBaseVoById('item', DIAMOND)!.name;
  expect(messages).toEqual([['prefab/common/flytip', `${diamonds}不足`]]);
  tips.showConfirm(answer, null, '是否离开？');
  await loadsSettled();
  expect(messages.length).toBe(2);
});
