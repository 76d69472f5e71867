import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { NET_EVT } from '#data/events/eventdef';
import { type EventName, eventmanager } from '#data/events/eventmanager';
import { FORGE_STONE, GOLD } from '#data/goods';
import { objectKinds } from '#data/records/objectkinds';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import { engine, play } from '#engine/engine';
import { instantiate, node } from '#engine/prefab';
import { press, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { changeRow } from '#ui/attributes/changerow';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import { goldButton } from '#ui/blocks';
import { costList, costlist } from '#ui/growth/costlist';
import { gatePoints, growthpoint } from '#ui/growth/growthpoint';
import { canPay, lacking, spendOn } from '#ui/growth/spend';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const owned: Record<number, number> = {};
const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});
const emit = (name: EventName) => eventmanager.getInstance().emit(name);

beforeAll(async () => {
  await loadGame();
  objectKinds.set(4, {
    record: (id) => ({
      getBase: () => clientdb.instance.getData('item')?.[id],
      getCount: () => owned[id],
      setCount: () => {},
    }),
  });
});
beforeEach(() => {
  engine.scene!.destroyChildren();
  Object.assign(owned, { [GOLD]: 300, [FORGE_STONE]: 5 });
  ways.mockClear();
});

test('costs of several steps add up before they are compared', () => {
  const step = [
    { itemId: GOLD, need: 100 },
    { itemId: FORGE_STONE, need: 2 },
  ];
  expect(lacking([...step, ...step])).toBeUndefined();
  expect(lacking([...step, ...step, ...step])).toBe(FORGE_STONE);
  const reserved = new Map<number, number>();
  expect([1, 2, 3].map(() => lacking(step, reserved))).toEqual([undefined, undefined, FORGE_STONE]);
});

test('a button that pays sends once and waits for its answer; without the goods it shows the way to the first', () => {
  const root = engine.scene!.add(instantiate(() => node('root', {}, goldButton('btn_grow', '强化'))));
  const cost = [
    { itemId: GOLD, need: 100 },
    { itemId: FORGE_STONE, need: 5 },
  ];
  const send = vi.fn(() => requests.ask('grow', 'grown', () => true));
  const button = root.find('btn_grow')!.getComponent(Button)!;
  spendOn(button, { costs: () => cost, send });
  press('btn_grow');
  press('btn_grow');
  expect(send).toHaveBeenCalledTimes(1);
  requests.answered('grown');
  owned[FORGE_STONE] = 4;
  press('btn_grow');
  expect([send.mock.calls.length, ways.mock.calls]).toEqual([1, [[FORGE_STONE]]]);

  owned[FORGE_STONE] = 5;
  send.mockReturnValue(false);
  press('btn_grow');
  press('btn_grow');
  expect(send).toHaveBeenCalledTimes(3);
});

test('while goods are being spent no other button takes them, in whatever way it pays', () => {
  const root = engine.scene!.add(
    instantiate(() => node('', {}, goldButton('btn_grow', ''), goldButton('btn_trade', '', { at: [0, 200] }))),
  );
  const trade = vi.fn();
  const [grows, trades] = ['btn_grow', 'btn_trade'].map((name) => root.find(name)!.getComponent(Button)!);
  spendOn(grows, { costs: () => [{ itemId: GOLD, need: 300 }], send: () => requests.ask('grow', 'grown', () => true) });
  trades.onClick(() => canPay([{ itemId: GOLD, need: 100 }]) && trade());
  press('btn_grow');
  press('btn_trade');
  expect(trade).not.toHaveBeenCalled();
  requests.answered('grown');
  press('btn_trade');
  expect(trade).toHaveBeenCalledOnce();
});

test('cost cells follow what the player has, and say what went', () => {
  const root = engine.scene!.add(instantiate(() => node('root', {}, costList('costs_step', {}))));
  const list = root.find('costs_step')!.getComponent(costlist)!;
  list.show([
    { itemId: GOLD, need: 200 },
    { itemId: FORGE_STONE, need: 5 },
  ]);
  const [gold, stone] = list.cells;
  expect([gold.img_more.active, stone.img_more.active]).toEqual([false, false]);
  owned[GOLD] = 100;
  emit(NET_EVT.ITEM_UPDATE_DATA);
  play(0.05);
  expect([gold.text_have.text, gold.img_more.active]).toEqual(['<color=#811010>100</color>/200', true]);
  expect(gold.node.children.at(-1)!.components[0]).toMatchObject({ text: '-200' });
  list.show([{ itemId: FORGE_STONE, need: 6 }]);
  press('c_costitem', root);
  expect([list.cells.map(({ active }) => active), ways.mock.calls]).toEqual([[true, false], [[FORGE_STONE]]]);
});

test('a row counts up to its new value and tells the gain, but only of the same attribute', () => {
  const row = engine.scene!.add(changeRow()).getComponent(eftchangecell)!;
  row.setData({ type: 1003, cur: 1260, next: 1290 });
  row.setData({ type: 1003, cur: 1290, next: 1320 }, true);
  const gain = () => row.node.children.map(({ components: [one] }) => (one as { text?: string }).text).at(-1);
  expect([gain(), textOf('text_next')]).toEqual(['+0.3%', '13.2%']);
  play(0.3);
  expect(Number.parseFloat(row.text_cur.text)).toBeCloseTo(12.75, 1);
  row.setData({ type: 1, cur: 80 }, true);
  play(2);
  expect([textOf('text_cur'), textOf('text_next'), gain()]).toEqual(['80', '80', undefined]);
});

test('a point that is drawn anew goes on counting', () => {
  const root = engine.scene!.add(instantiate(() => node('root', {}, ...gatePoints([[7, 'metal-bar']]))));
  const point = root.children[0].getComponent(growthpoint)!;
  for (const value of [100, 200, 200]) {
    point.show(value, 500, (number) => `${Math.floor(number)}`);
    play(0.1);
  }
  const early = Number(point.txt_attr.text);
  play(1);
  expect([early > 100 && early < 200, point.txt_attr.text]).toEqual([true, '200']);
});
