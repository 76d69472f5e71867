import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask, type RoleVo } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { BREAK_PILL, DIAMOND, FORGE_STONE, GRADE_STONE, SMALL_STAMINA_PILL } from '#data/goods';
import { type ObjectRecord, objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import type { Class, Component } from '#engine/component';
import { engine, play } from '#engine/engine';
import { showScene, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { addattrtipforpet } from '#ui/attributes/addattrtipforpet';
import { attrchangetip } from '#ui/attributes/attrchangetip';
import { attrfulltip } from '#ui/attributes/attrfulltip';
import { campsOf } from '#ui/attributes/halotip';
import { choosecell } from '#ui/choices/choosecell';
import { onekeychoosetip } from '#ui/choices/onekeychoosetip';
import { onekeytip } from '#ui/choices/onekeytip';
import { optionalitemstip } from '#ui/choices/optionalitemstip';
import { iconinfotip } from '#ui/goods/iconinfotip';
import { recordOf } from '#ui/icons/recordof';
import { buyitemtips } from '#ui/obtain/buyitemtips';
import { obtaincell } from '#ui/obtain/obtaincell';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { obtainwaytip } from '#ui/obtain/obtainwaytip';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { buytimestip } from '#ui/purchase/buytimestip';
import { systemmanager } from '#ui/systems/systemmanager';
import { loadGame } from '#ui/testing';
import { scenemanager } from '#ui/views/scenemanager';

const tips = tipsmanager.instance;
const ways = obtainmanager.instance;
const asked = vi.fn();
const opened = vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockImplementation(() => {});
let diamonds = 0;
let level = 20;

/** A record of an item; `changes` overwrites cells of its row. */
function stack(id: number, count = 0, changes = {}): ObjectRecord {
  const row = { ...clientdb.instance.getData('item')?.[id], ...changes };
  return { getBase: () => row, getCount: () => count, setCount: (next) => (count = next) };
}

beforeAll(async () => {
  await loadGame();
  vi.spyOn(systemmanager.instance, 'isThere').mockReturnValue(true);
  objectKinds.set(commondefine.T_ITEM, { record: (id) => stack(id) });
  ask.roleVo = () => ({ level, diamond: diamonds }) as RoleVo;
  ask.buyShopItem = asked;
});
beforeEach(() => {
  showScene(tipLayers());
  vi.clearAllMocks();
});

const layer = (name = 'node_tip') => engine.scene!.find(`tips/${name}`)!.children;

/** Opens a popup and returns its component. */
async function shown<T extends Component>(type: Class<T>, open: () => void, on?: string): Promise<T> {
  open();
  await loadsSettled();
  return layer(on).at(-1)!.getComponent(type)!;
}
const messages = async () => {
  await loadsSettled();
  return layer('node_flytip').length;
};

test('goods are sold from one up to what the player can pay', async () => {
  const price = clientdb.instance.getItemIsCanBuy(GRADE_STONE)!.priceNum;
  for (const [money, most] of [
    [price - 1, 0],
    [5 * price + 1, 5],
    [2000 * price, 999],
  ]) {
    diamonds = money;
    const tip = await shown(buyitemtips, () => tips.showBuyItemTips(GRADE_STONE));
    const { btn_max, btn_sub } = tip.count_buy;
    btn_max.click();
    expect(tip.count_buy.count).toBe(most);
    tip.btn_buy.click();
    expect(asked.mock.calls).toEqual(most ? [[GRADE_STONE, most]] : []);
    expect(tip.text_cost.text).toContain(`/${price * Math.max(1, most)}`);

    eventmanager.getInstance().emit(NET_EVT.PLAYER_BUY_ITEM);
    play(4);
    btn_sub.click();
    expect([tip.count_buy.count, await messages()]).toEqual([Math.min(1, most), 1]);
    asked.mockClear();
  }
});

test('coins that come while a purchase shows can be spent, and the chosen number stays', async () => {
  const price = clientdb.instance.getItemIsCanBuy(GRADE_STONE)!.priceNum;
  diamonds = 0;
  const { count_buy, text_cost } = await shown(buyitemtips, () => tips.showBuyItemTips(GRADE_STONE));
  const earn = (count: number) => {
    diamonds = count;
    eventmanager.getInstance().emit(UI_EVT.RECORDS_TOLD);
    play(0.1);
    return count_buy.count;
  };
  expect(earn(2 * price)).toBe(1);
  count_buy.btn_add.click();
  expect([earn(9 * price), text_cost.text]).toEqual([2, expect.stringContaining(`>${9 * price}<`)]);
});

test('tries are sold up to what is left today and what can be held', async () => {
  diamonds = 100;
  const open = (more: object) =>
    shown(buytimestip, () =>
      tips.showTip('prefab/cruise/buytimestip', { curTimes: 8, maxTimes: 10, costId: DIAMOND, costNum: 50, ...more }),
    );
  const most = async (more: object) => {
    const { count_buy } = await open(more);
    count_buy.btn_max.click();
    return count_buy.count;
  };
  expect([await most({ maxCount: 3 }), await most({ maxCount: 1 }), await most({ maxCount: 0 })]).toEqual([2, 1, 0]);
  expect([await most({ maxTimes: 5000 }), await most({ curTimes: 10 })]).toEqual([999, 0]);

  const callFun = vi.fn();
  const none = await open({ maxCount: 0, callFun });
  none.btn_buy.click();
  const tip = await open({ callFun, goodsData: 'x' });
  tip.count_buy.edit_count.type('-');
  tip.count_buy.edit_count.finish();
  expect([tip.count_buy.count, callFun.mock.calls, tip.valid]).toEqual([1, [], true]);
  tip.count_buy.btn_add.click();
  tip.btn_buy.click();
  expect([callFun.mock.calls, tip.valid]).toEqual([[[{ goodsData: 'x', sleNum: 2 }]], false]);

  diamonds = 49;
  const poor = await open({ callFun });
  const way = await shown(obtainwaytip, () => poor.btn_buy.click());
  expect([callFun.mock.calls.length, poor.valid, way.valid]).toEqual([1, true, true]);
});

test('things show the buttons that lead somewhere', async () => {
  const buttons = async (record: ObjectRecord, use?: boolean, way?: boolean) => {
    const { btn_use, btn_getway } = await shown(iconinfotip, () => tips.showIconInfoTip(record, use, way));
    return [btn_use.active, btn_getway.active];
  };
  const jumps = stack(BREAK_PILL);
  expect(await buttons(jumps, true)).toEqual([true, true]);
  expect(await buttons(jumps, false, false)).toEqual([false, false]);
  expect(await buttons(stack(BREAK_PILL, 1, { useWay: [] }), true)).toEqual([false, true]);
  expect(await buttons(stack(BREAK_PILL, 1, { useWay: [9999], wayNum: [] }), true)).toEqual([false, false]);
  expect(await buttons(stack(SMALL_STAMINA_PILL), true)).toEqual([false, true]);

  const use = vi.fn();
  const pill = await shown(iconinfotip, () =>
    tips.showIconInfoTip(stack(SMALL_STAMINA_PILL), true, true, (root) =>
      root.getComponent(iconinfotip)!.setBagItemUseCallFunc(use),
    ),
  );
  pill.btn_use.click();
  expect([use.mock.calls, pill.valid]).toEqual([[[SMALL_STAMINA_PILL]], false]);
});

test('pieces come from other places than what they make', async () => {
  const row = { ID: 30007, name: '木剑', wayNum: [1], fragmentWayNum: [3, 5] };
  clientdb.instance.setServerCfg({ equip: { 30007: row } });
  const listed = (id: number) => ways.waysTo(recordOf(id)).map((way) => way.ID);
  expect([listed(30007), listed(50007)]).toEqual([[1], [3, 5]]);

  const asksFor = vi.spyOn(ways, 'showObtainTip');
  const tip = await shown(iconinfotip, () => tips.showIconInfoTip(recordOf(50007)!));
  tip.btn_getway.click();
  expect(asksFor).toHaveBeenCalledWith(50007);
});

test('openings of a box are spread over its rewards, never more than there are boxes', async () => {
  const func = vi.fn();
  const tip = await shown(onekeychoosetip, () => tips.showOneKeyChooseTips(stack(42141, 150), func));
  const [first, second, third] = tip.lv_rewards.content.children.flatMap((row) =>
    row.children[0].children.map((cell) => cell.getComponent(choosecell)!.count_use),
  );
  tip.btn_ok.click();
  expect([func.mock.calls, tip.valid, await messages()]).toEqual([[], true, 1]);
  first.count = 150;
  second.count = 98;
  third.count = 1;
  first.count = -1;
  expect([first.count, second.count, third.count]).toEqual([99, 51, 0]);
  expect(tip.info_item.text_count.text).toContain('150/150');
  tip.btn_ok.click();
  expect([func.mock.calls, tip.valid]).toEqual([[[[99, 51, 0, 0]]], false]);
});

test('a number to use lies between one and the most', async () => {
  for (const [owned, limit, most] of [
    [12, 5, 5],
    [12, undefined, 12],
    [0, undefined, 1],
    [250000, undefined, 99999],
  ] as const) {
    const func = vi.fn();
    const tip = await shown(onekeytip, () => tips.showOneKeyTip(4, stack(SMALL_STAMINA_PILL, owned), func, limit));
    const { btn_max, btn_add, btn_sub } = tip.count_use;
    btn_sub.click();
    expect(tip.count_use.count).toBe(1);
    btn_max.click();
    btn_add.click();
    expect(tip.count_use.edit_count.text).toBe(String(most));
    tip.btn_buy.click();
    expect([func.mock.calls, tip.valid]).toEqual([[[most]], false]);
  }
});

test('one reward is picked; a second tap lets it go', async () => {
  const canChoiceList = [GRADE_STONE, FORGE_STONE, 0].map((objectID) => ({ objectID, objectNum: 2 }));
  const callback = vi.fn();
  const open = () => shown(optionalitemstip, () => tips.showOptionalItemsTip({ canChoiceList }, callback));
  const tap = (tip: optionalitemstip, i: number) =>
    tip.lv_item.content.children[0].children[0].children[i].getComponent(Button)!.click();
  const none = await open();
  for (const i of [0, 1, 1]) tap(none, i);
  none.btn_ok.click();
  expect([callback.mock.calls, none.valid, await messages()]).toEqual([[], false, 1]);
  const tip = await open();
  for (const i of [0, 1]) tap(tip, i);
  tip.btn_ok.click();
  expect(callback.mock.calls).toEqual([[{ objectID: FORGE_STONE, objectNum: 2 }]]);
});

test('a way leads to its screen and page; an activity only while it runs', async () => {
  const goes = (way: number) => {
    opened.mockClear();
    ways.gotoViewByObtainWayID(way);
    const [system, params] = opened.mock.calls[0] ?? [];
    return system && [system, params?.pageIdx, params?.tp];
  };
  expect([3, 5, 12, 27].map(goes)).toEqual([
    [3200, 0, undefined],
    [3200, 1, undefined],
    [8000, 1, undefined],
    [8000, 0, undefined],
  ]);
  expect([goes(31), await messages()]).toEqual([undefined, 1]);
  ways.hasActivity = (type) => type === 102;
  expect(goes(31)).toEqual([1800, 0, 102]);
});

test('a thing for sale is offered first; closed ways lead nowhere; a store review sees no activities', async () => {
  const entries = async (id: number) => {
    const tip = await shown(obtainwaytip, () => ways.showObtainTip(id));
    const cells = tip.lv_cell.content.children.map((row) => row.children[0].children[0].getComponent(obtaincell)!);
    return { tip, cells, names: cells.map((cell) => cell.text_name.text) };
  };
  const sold = await entries(FORGE_STONE);
  expect(sold.names[0]).toBe('强化石');
  sold.cells[0].btn_go.click();
  await loadsSettled();
  expect([sold.tip.valid, layer().at(-1)!.getComponent(buyitemtips)]).toEqual([false, expect.anything()]);

  for (const [now, calls] of [
    [1, 0],
    [20, 1],
  ]) {
    level = now;
    (await entries(GRADE_STONE)).cells[1].btn_go.click();
    expect(opened).toHaveBeenCalledTimes(calls);
  }

  commondefine.IS_IOS_CHECK = true;
  const reviewed = await entries(42105);
  commondefine.IS_IOS_CHECK = false;
  expect([(await entries(42105)).names.length, reviewed.names.length]).toEqual([1, 0]);
  expect(reviewed.tip.text_null.active).toBe(true);
});

test('a change of power counts up, says how much, and makes room for the next one', async () => {
  const change = (oldValue: number, value: number) => ({ title: '战力', oldValue, value, addValue: value - oldValue });
  const open = () => tips.showAttrChangeTip(change(1234, 1300), []);
  const tip = await shown(attrchangetip, open, 'node_flytip');
  expect([tip.text_power.text, tip.text_change.text, tip.img_sign.active]).toEqual(['1234', '+66', true]);
  play(0.5);
  tips.showAttrChangeTip(change(1300, 1200), []);
  play(1.5);
  expect([tip.text_power.text, tip.text_change.text, tip.node_power.active]).toEqual(['1200', '-100', true]);
  play(0.2);
  expect([tip.node_power.active, tip.valid]).toEqual([false, true]);
});

test("the protagonist's attributes stand in groups, critical damage counts from 140%, on every sheet", async () => {
  const tip = await shown(addattrtipforpet, () => tips.showAddAttrtipforpet({ ATTR_2: 50 }));
  const titles = tip.sv_list.content.children.filter((child) => child.name === 'text_title').length;
  const groups = tip.sv_list.content.children.filter((child) => child.name === 'group');
  expect([titles, groups.map((group) => group.children.length)]).toEqual([2, [1, 1]]);

  const hero = { getBase: () => ({ deviation: '', petJob: '' }), getAttr: () => ({ ATTR_1005: 50 }) };
  const sheet = await shown(attrfulltip, () => tips.showAttrFullTip(hero));
  expect(textOf('sv_list/text_value', sheet.node)).toBe('140.50%');
});

test('a halo needs its camps at their strength', () => {
  const halos = clientdb.instance.rows('battlegroup');
  const lit = (camps: Record<number, number>) => halos.map((halo) => campsOf(halo, camps));
  expect(lit({ 1: 3, 2: 0, 3: 1, 4: 0 })).toEqual([null, null, null, null]);
  expect(lit({ 1: 0, 2: 2, 3: 2, 4: 2 })).toEqual([
    null,
    [
      [2, 2],
      [3, 2],
      [4, 2],
    ],
    null,
    null,
  ]);
  expect(lit({ 1: 0, 2: 0, 3: 0, 4: 6 })).toEqual([[[4, 4]], null, null, [[4, 6]]]);
});
