import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { GOLD, GRADE_STONE, SOUL_STONE, STAR_STONE } from '#data/goods';
import { text } from '#data/text';
import { equipmanager } from '#equipment/gear/equipmanager';
import { isRedPointByEquip } from '#equipment/gear/waiting';
import { holymanager } from '#equipment/gems/holymanager';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

const equipment = equipmanager.instance;
const gems = holymanager.instance;
const hero = () => petmanager.instance.getOnePosPet()!;
const rewards = vi.fn();

const client = await startClient();
beforeAll(async () => {
  Object.assign(tipsmanager.instance, { showGetRewardTip: rewards });
});
beforeEach(() => {
  rewards.mockClear();
  return client.enter();
});

const slot = (id: number) => equipment.getEquipSlotByPosIndex(id)!;

test('a new account: what all that it owns adds up to', () => {
  const values = [1, 2, 3, 1008].map((id) => hero().getSumOnceAttr(id));
  // Realm: 16 x 80 life, 16 x 3 attack, 15 x 1 defence. Pieces: 800, 30, 15, 15, and on each piece two extra attributes,
  // a tenth of 400, 15, 8 or 8, rounded up.
  // Instruments: 320, 18, 9, 6. The group of their handbook: 400, 15, 8, 8.
  expect(values).toEqual([1280 + 800 + 80 + 320 + 400, 48 + 30 + 4 + 18 + 15, 15 + 15 + 2 + 9 + 8, 15 + 2 + 6 + 8]);
  expect(hero().getPower()).toBe(26 * 115 + 2880 + 55 * (49 + 31));
});

test('a slot grows for gold up to its cap, and the piece in it counts for more', async () => {
  const power = hero().getPower();
  expect(await client.ask(() => Server.Equip.enhance(1, 10))).toEqual([text(411140)]);
  // Level 5 is the cap of a player of level 1; the levels up to it cost 100 gold times the level.
  expect([slot(1).level, countOf(GOLD)]).toEqual([5, 10_000 - 1400]);
  expect(await client.ask(() => Server.Equip.enhance(1, 1))).toEqual([text(203194)]);
  expect(slot(1).equip?.getLevel()).toBe(5);
  const grown = 4 * slot(1).equip!.growAttr[2];
  expect(hero().getPower()).toBe(power + 26 * grown);

  await client.ask(() => Server.Equip.oneKeyEnhance([1, 2, 3]));
  expect([1, 2, 3, 4].map((id) => slot(id).level)).toEqual([5, 1, 1, 1]);
  await client.ask(() => Server.Equip.oneKeyEnhance([2, 3, 1]));
  expect([1, 2, 3, 4].map((id) => slot(id).level)).toEqual([5, 2, 2, 1]);
});

test('stars, souls and quality take their materials; what is lacking is refused', async () => {
  const requests = [() => Server.Equip.star(2, 1), () => Server.Equip.soulUp(2), () => Server.Equip.advance(2)];
  for (const request of requests) expect(await client.ask(request)).toEqual([text(400530)]);
  for (const id of [GRADE_STONE, STAR_STONE, SOUL_STONE]) await client.give(id, 1000);
  vi.spyOn(Math, 'random').mockReturnValueOnce(0.99).mockReturnValueOnce(0);
  await client.ask(requests[0]);
  expect([slot(2).star, slot(2).luck]).toEqual([0, 2]);
  for (const request of requests) await client.ask(request);
  expect([slot(2).star, slot(2).luck, slot(2).soullevel, slot(2).equip?.qualityLevel]).toEqual([1, 0, 1, 1]);
  expect([slot(2).starAttr, slot(2).soulAttr].every((added) => added[1] > 0)).toBe(true);
});

test('a piece takes the place of another, whose purify stones come back when it is taken apart', async () => {
  await client.give(GRADE_STONE, 100);
  const power = hero().getPower();
  await client.ask(() => Server.Equip.advance(3));
  expect(hero().getPower()).toBeGreaterThan(power);
  const left = countOf(GRADE_STONE);
  await client.give(30701, 1);
  const piece = equipment.getUnequippedList()[0];
  expect([piece.getID(), isRedPointByEquip(slot(3))]).toEqual([5, false]);
  expect(await client.ask(() => Server.Equip.decompose([3]))).toEqual([text(203206)]);
  await client.ask(() => Server.Equip.useEquip(5, 3));
  expect([slot(3).equip, equipment.getUnequippedList()[0].getID()]).toEqual([piece, 3]);

  await client.ask(() => Server.Equip.lock(3));
  expect(equipment.getUnequippedAndUnlockList()).toEqual([]);
  expect(await client.ask(() => Server.Equip.decompose([3]))).toEqual([text(203206)]);
  await client.ask(() => Server.Equip.lock(3));
  const { trainReturn } = equipment.getEquipBySvrID(3)!.resolveReturnItem;
  await client.ask(() => Server.Equip.decompose([3]));
  expect([trainReturn, countOf(GRADE_STONE)]).toEqual([[{ itemId: GRADE_STONE, need: 100 - left }], 100]);
  expect(equipment.getEquipBySvrID(3)).toBeUndefined();
});

test('gems are set into open sockets, count with the piece, and three make a better one', async () => {
  await client.give(62001, 4);
  expect(await client.ask(() => Server.Holy.useHoly(1, 0, 1))).toEqual([text(203019)]);
  await client.grow(40, 20);
  const [worn, free] = [slot(1).stoneList[0], gems.getOneUnHolyByBaseID(62001)];
  expect([gems.isEquippedById(worn), equipment.getStoneIdListBySlotID(1)]).toEqual([true, [worn, 0]]);
  const attack = hero().getSumOnceAttr(2);
  await client.ask(() => Server.Holy.useHoly(1, 1, free));
  expect(hero().getSumOnceAttr(2)).toBeGreaterThan(attack);
  await client.ask(() => Server.Holy.takeOff(1, 1));
  expect([hero().getSumOnceAttr(2), gems.getOneUnHolyByBaseID(62001)]).toEqual([attack, free]);

  const three = gems.getUnHolyListByBaseID(62001).slice(0, 3);
  const better = gems.getUnHolyListByBaseID(62002).length;
  expect(gems.isCanCompose(62001)).toBe(true);
  expect(await client.ask(() => Server.Holy.merge([worn, ...three.slice(1).map((gem) => gem.getID())]))).toHaveLength(
    1,
  );
  await client.ask(() => Server.Holy.merge(three.map((gem) => gem.getID())));
  expect([gems.getUnHolyListByBaseID(62002).length, rewards.mock.calls]).toEqual([better + 1, []]);
});

test('numbers that the record of a slot leaves out are 0', async () => {
  const { control } = client.servers;
  await client.ask(() => control.push(client.player, 'Equip', 'onUpdateEquipSlotDB', { 2: { slotID: 2, enhance: 3 } }));
  const { level, star, luck, soullevel, stoneList, equip } = slot(2);
  expect([level, star, luck, soullevel, stoneList, equip?.getID()]).toEqual([3, 0, 0, 0, {}, 2]);
});

test('the pushes bind pieces and slots in either order; another role starts clean', () => {
  const piece = { id: 30600, quality: 1, ext: [], suit: 0, state: 0 };
  const record = { slotID: 2, equipID: 77, enhance: 3, star: 0, luck: 0, soul: 0, stone: {} };
  equipment.setEquipSlotDB({ 2: record });
  equipment.setEquipDB({ 77: piece });
  const bound = () => [slot(2).equip?.getID(), equipment.getEquipBySvrID(77)?.getLevel(), slot(1).equip];
  expect(bound()).toEqual([77, 3, undefined]);
  equipment.setEquipDB({ 77: piece });
  equipment.setEquipSlotDB({ 2: record });
  expect(bound()).toEqual([77, 3, undefined]);
  equipment.delEquip([77]);
  expect(bound()).toEqual([undefined, undefined, undefined]);
});
