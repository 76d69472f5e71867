import { beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { EXPERIENCE, GOLD, GRADE_STONE, SOUL_STONE, STAR_STONE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { engine, play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, node, type Prefab, part } from '#engine/prefab';
import { allOf, find, press, textOf } from '#engine/testing';
import { Label } from '#engine/text/label';
import { EQUIP_MASTER } from '#equipment/gear/bonuses';
import { equipmanager } from '#equipment/gear/equipmanager';
import { equipmastertip } from '#equipment/gear/training/equipmastertip';
import master from '#equipment/gear/training/equipmastertip.prefab';
import { equipview } from '#equipment/gear/training/equipview';
import view from '#equipment/gear/training/equipview.prefab';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import { colour } from '#ui/blocks';
import { countOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basescene } from '#ui/views/basescene';

const [STRONG, PURIFY, SOUL, STAR] = [0, 1, 3, 4];

const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});

const client = await startClient();
beforeEach(async () => {
  await client.enter();
  ways.mockClear();
});

const slot = (id: number) => equipmanager.instance.getEquipSlotByPosIndex(id)!;

function show(prefab: Prefab): Node {
  const root = instantiate(prefab);
  engine.run(node('scene', { at: [360, 640], with: part(basescene) }, root));
  return root;
}
async function open(pageIdx: number, index = 2): Promise<void> {
  show(view).getComponent(equipview)!.receive({ index, pageIdx });
  await client.settle(0.1);
}

/** Raises the player to a level; `has` raises the count of a thing. */
async function grownTo(level: number): Promise<void> {
  const rows = clientdb.instance.rows('exp').filter(({ LV }) => LV > 1 && LV <= level);
  await client.give(
    EXPERIENCE,
    rows.reduce((sum, { Exp }) => sum + Exp, 0),
  );
}
const has = (id: number, count: number) => client.give(id, count - countOf(id));

test('enhancing: once for two quick taps, ten only if all are paid for, up to the cap', async () => {
  await grownTo(4);
  await open(STRONG);
  const gold = countOf(GOLD);
  await client.tap('btn_one', 'btn_one');
  expect([slot(2).level, countOf(GOLD), textOf('text_level')]).toEqual([2, gold - 200, '2/20']);
  await client.tap('btn_ten');
  expect([slot(2).level, ways.mock.calls]).toEqual([12, []]);

  const left = countOf(GOLD);
  await client.tap('btn_ten');
  expect([slot(2).level, countOf(GOLD), ways.mock.calls]).toEqual([12, left, [[GOLD]]]);
  await client.give(GOLD, 1e6);
  await client.tap('btn_ten');
  expect([slot(2).level, find('btn_one'), find('node_max')?.active]).toEqual([20, undefined, true]);
});

test('one tap raises this slot first, then the lowest ones, as far as the gold goes', async () => {
  await grownTo(4);
  await has(GOLD, 14_500);
  const send = vi.spyOn(Server.Equip, 'oneKeyEnhance');
  await open(STRONG, 4);
  await client.tap('btn_ten');
  await open(STRONG, 3);
  await client.tap('btn_one');
  while (!ways.mock.calls.length) await client.tap('btn_all');
  const sent = send.mock.calls.map(([slots]) => slots);
  send.mockRestore();
  expect([sent[0], sent.at(-1), ways.mock.calls]).toEqual([[3, 1, 2, 4], [3], [[GOLD]]]);
  expect([1, 2, 3, 4].map((id) => slot(id).level)).toEqual([4, 4, 6, 14]);
  // A slot that is too expensive doesn't stop the others.
  ways.mockClear();
  await has(GOLD, clientdb.instance.getEquipStrongCost(4)[0].need);
  await open(STRONG, 4);
  await client.tap('btn_all');
  expect([slot(1).level, slot(4).level, countOf(GOLD), ways.mock.calls]).toEqual([5, 14, 0, []]);
  await has(GOLD, clientdb.instance.getEquipStrongCost(4)[0].need);
  await open(STRONG, 2);
  expect(await client.tap('btn_all', 'btn_one')).toEqual(['强化成功']);
});

test('purifying shows the piece as it will be, and takes its stones', async () => {
  await grownTo(12);
  const { equip } = slot(2);
  const cost = clientdb.instance.getEquipQualityCost(2, 0, 1)[0].need;
  await has(GRADE_STONE, cost - 1);
  await open(PURIFY);
  await client.tap('btn_ok');
  expect([ways.mock.calls, equip!.qualityLevel]).toEqual([[[GRADE_STONE]], 0]);
  const next = textOf('lv_changes/text_next');
  await client.give(GRADE_STONE, 1);
  await client.tap('btn_ok', 'btn_ok');
  play(1);
  expect([equip!.qualityLevel, countOf(GRADE_STONE), textOf('lv_changes/text_cur')]).toEqual([1, 0, next]);
});

test('stars: tries go on by themselves, one after the other, until one succeeds', async () => {
  await grownTo(15);
  const { costNumOnce, successPer1 } = clientdb.instance.getData('equipstar')![2][1];
  await has(STAR_STONE, 10 * costNumOnce);
  await open(STAR);
  expect(textOf('text_chance')).toBe(`成功率：${successPer1 / 100}%`);
  const choose = () => press('text_name', find('node_costs')!.children[0]);
  choose();
  // A purchase meanwhile doesn't choose a material for the player.
  eventmanager.getInstance().emit(NET_EVT.PLAYER_BUY_ITEM);
  expect(await client.tap('btn_ok')).toEqual(['请先选择需要消耗的材料']);
  choose();

  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  press('btn_oneKey');
  expect([find('btn_ok'), textOf('btn_oneKey/text_btn')]).toEqual([undefined, '停止升星']);
  // Two seconds pass before the server answers.
  await client.ask(() => play(2.9));
  expect(countOf(STAR_STONE)).toBe(9 * costNumOnce);
  await client.ask(() => play(1));
  expect([countOf(STAR_STONE), slot(2).luck, textOf('text_luck')?.split('/')[0]]).toEqual([8 * costNumOnce, 4, '4']);
  luck.mockReturnValue(0);
  await client.ask(() => play(1));
  luck.mockRestore();
  expect([slot(2).star, textOf('btn_oneKey/text_btn'), find('btn_ok')?.active]).toEqual([1, '自动升星', true]);
  await client.ask(() => play(3));
  expect(countOf(STAR_STONE)).toBe(7 * costNumOnce);

  press('btn_oneKey');
  client.servers.control.refuseNext('Equip', 'star', 'common_game_praram');
  await client.ask(() => play(1.1));
  expect(textOf('btn_oneKey/text_btn')).toBe('自动升星');
});

test('souls are forged until a material runs out', async () => {
  await grownTo(26);
  const costs = [0, 1, 2].map((level) => clientdb.instance.getEquipSoulCost(2, level)[0].need);
  await has(SOUL_STONE, costs[0] + costs[1] + costs[2] - 1);
  await open(SOUL);
  press('btn_oneKey');
  for (let second = 0; second < 5; second++) await client.ask(() => play(1.05));
  expect([slot(2).soullevel, countOf(SOUL_STONE), ways.mock.calls]).toEqual([2, costs[2] - 1, [[SOUL_STONE]]]);
});

test('an answer that is lost ends the forging for good', async () => {
  await grownTo(26);
  await client.give(SOUL_STONE, 1000);
  await open(SOUL);
  const send = vi.spyOn(Server.Equip, 'soulUp').mockReturnValueOnce(true);
  press('btn_oneKey');
  for (let second = 0; second < 5; second++) await client.ask(() => play(1.05));
  await client.tap('btn_ok');
  for (let second = 0; second < 3; second++) await client.ask(() => play(1.05));
  expect([send.mock.calls.length, slot(2).soullevel]).toEqual([2, 1]);
  send.mockRestore();
});

test('a slot is chosen by its own id; only the chosen page shows, however fast the tabs change', async () => {
  await grownTo(26);
  await open(STRONG, 3);
  expect(textOf('node_stage/text_name')).toBe(slot(3).equip!.name);
  // The places of later levels are empty.
  expect(await client.tap('node_slots/gearslot')).toEqual(['请先装备一件装备']);
  const tabs = find('tabs_pages/content')!.children;
  for (const tab of [PURIFY, SOUL, STAR]) press('text', tabs[tab]);
  await client.settle(0.1);
  const shown = find('node_pages')!.children.filter(({ active }) => active);
  expect(shown.map((page) => page.name)).toEqual(['layer_risestar']);
});

test('who is sent to set gems finds the piece that one waits for', async () => {
  const [LIFE_GEM, INLAYING] = [61001, 8];
  await grownTo(26);
  await client.give(LIFE_GEM, 1);
  const obtainCfg = clientdb.instance.getData('obtainway')![INLAYING];
  show(view).getComponent(equipview)!.receive({ pageIdx: 2, obtainCfg });
  await client.settle(0.1);
  expect(textOf('node_stage/text_name')).toBe(slot(2).equip!.name);
});

test('a step whose answer is lost with the link: the repaired page shows what became of it, and goes on from there', async () => {
  await grownTo(4);
  await open(STRONG);
  const { parseResponse } = csdefmanager.instance;
  csdefmanager.instance.parseResponse = () => {};
  await client.tap('btn_ten');
  expect(textOf('text_level')).toBe('1/20');
  csdefmanager.instance.parseResponse = parseResponse;
  const renewed = vi.fn();
  eventmanager.getInstance().on(UI_EVT.RECORDS_RENEWED, renewed, renewed);
  client.servers.control.dropLinks();
  await client.until(() => renewed.mock.calls.length);
  play(0.1);
  expect([textOf('text_level'), slot(2).level]).toEqual(['11/20', 11]);
  await client.tap('btn_one');
  expect(textOf('text_level')).toBe('12/20');
});

test('the master looks at the first four pieces, an empty place counts 0', async () => {
  await grownTo(4);
  equipmanager.instance.delEquip([4]);
  show(master).getComponent(equipmastertip)!.receive({ pos: 1, type: EQUIP_MASTER.STRONG });
  const cells = find('node_pieces')!.children;
  expect(cells.map((cell) => textOf('text_share', cell))).toEqual(['1/10', '1/10', '1/10', '0/10']);
  expect([textOf('text_now'), textOf('node_next/text_next')]).toEqual(['强化大师0级', '强化大师1级']);
});

test('the page of a piece tells what it has by now, and which stars are still to come', async () => {
  await open(STRONG);
  const stars = () =>
    allOf(find('node_stars')!, Label).filter(({ color, text }) => color === colour.green && /%/.test(text));
  press('btn_info');
  await client.settle(0.1);
  const grown = () => allOf(find('node_grown')!, Label).map((one) => one.text);
  expect([stars(), grown().includes('')]).toEqual([[], false]);
  const { equip } = slot(2);
  const [[life, grow]] = Object.entries(equip!.growAttr);
  equipmanager.instance.updateEquipSlotDB({ 2: { ...slot(2).getData(), star: 2, enhance: 5 } });
  eventmanager.getInstance().emit(UI_EVT.RECORDS_RENEWED);
  play(0.1);
  expect([stars().length, grown().slice(0, 6)]).toEqual([
    2,
    ['基础属性', '生命', `+${equip!.baseAttr[Number(life)]}`, '强化属性', '生命', `+${4 * grow}`],
  ]);
});
