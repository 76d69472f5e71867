import { beforeEach, expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { FASHION_TYPE } from '#data/commondefine';
import { CLOTH, EXPERIENCE } from '#data/goods';
import { text } from '#data/text';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';

const { WEAPON, CLOTHING, MOUNT } = FASHION_TYPE;
const fashions = fashionmanager.instance;

const client = await startClient();
beforeEach(() => client.enter());

const power = () => petmanager.instance.getTeamFightPoint();

test('everybody has the default fashions, for the looks alone', async () => {
  const types = [[WEAPON, 1], [WEAPON, 3], [CLOTHING], [CLOTHING, 2], [MOUNT]] as const;
  expect(types.map(([type1, type2]) => fashions.getBaseFashionID(type1, type2))).toEqual([
    191101,
    191301,
    192001,
    undefined,
    193001,
  ]);
  expect([fashions.isActiveByBaseId(192001), fashions.getUseFashionIDList()]).toEqual([true, []]);
  expect(fashions.getFashionListByType(CLOTHING).map(({ baseID }) => baseID)).not.toContain(192001);
  expect(await client.ask(() => Server.Fashion.useFashion(192001))).toEqual([text(203003)]);
  expect(fashions.isRedPoint()).toBe(false);
});

test('a fashion is activated with its item, starred with that or with cloth, and worn in the place of another', async () => {
  const clothing = fashions.getFashionById(192002)!;
  await client.give(46201, 2);
  expect(await client.ask(() => Server.Fashion.activeFashion(192002))).toEqual([text(203019)]);
  await client.give(EXPERIENCE, 150_000);
  const before = power();
  expect([fashions.isCanFashion(CLOTHING), fashions.isCanFashion(MOUNT)]).toEqual([true, false]);
  await client.ask(() => Server.Fashion.activeFashion(192002));
  expect([clothing.isActive, power() > before, fashions.isCanExchangeFashion(CLOTHING)]).toEqual([true, true, true]);

  expect(await client.ask(() => Server.Fashion.fashionStar(192002, CLOTH))).toEqual([text(400530)]);
  await client.ask(() => Server.Fashion.fashionStar(192002, 46201));
  await client.give(CLOTH, 80 - countOf(CLOTH));
  expect(fashions.isCanStarByFashion(clothing)).toBe(true);
  await client.ask(() => Server.Fashion.fashionStar(192002, CLOTH));
  expect([clothing.star, countOf(46201), countOf(CLOTH), fashions.isCanTrainFashion()]).toEqual([2, 0, 0, false]);

  await client.ask(() => Server.Fashion.useFashion(192002));
  expect([fashions.getUseFashionIDList(), fashions.isCanExchangeFashion()]).toEqual([[192002], false]);
  await client.give(192003, 1);
  await client.ask(() => Server.Fashion.useFashion(192003));
  expect([fashions.getFashionByType(CLOTHING)?.baseID, clothing.isEquipped]).toEqual([192003, false]);
  await client.ask(() => Server.Fashion.takeOff(192003));
  expect([fashions.getFashionByType(CLOTHING), fashions.isCanExchangeFashion()]).toEqual([undefined, true]);
});

test('a mount that was given early waits until there is a place for it', async () => {
  await client.give(46301);
  const calls = () => [fashions.isRedPoint(), [...fashions.steps()].length];
  const early = calls();
  await client.give(EXPERIENCE, 50_000_000);
  expect([early, calls()]).toEqual([
    [false, 0],
    [true, 1],
  ]);
});

test('a weapon is worn for each type; fashions that belong together form a bond', async () => {
  await client.give(EXPERIENCE, 150_000);
  for (const id of [191202, 191402, 192002, 193002, 194002]) await client.give(id, 1);
  await client.ask(() => [191202, 191402].map((id) => Server.Fashion.useFashion(id)));
  expect(fashions.getUseFashionIDList()).toEqual([191202, 191402]);

  expect(await client.ask(() => Server.Fashion.activeSuit(101))).toEqual([text(108005)]);
  expect(fashions.isCanActiveReason()).toBe(false);
  await client.give(195002, 1);
  const before = power();
  expect([fashions.isCanActiveReasonById(101), fashions.isCanActiveReason()]).toEqual([true, true]);
  await client.ask(() => Server.Fashion.activeSuit(101));
  expect([fashions.isSuitActiveByBaseId(101), fashions.getActiveReasonCount(), power() > before]).toEqual([
    true,
    1,
    true,
  ]);

  await client.enter('somebodyelse');
  expect([fashions.getUseFashionIDList(), fashions.getActiveReasonCount()]).toEqual([[], 0]);
  expect(fashions.getAttr().ATTR_2).toBe(0);
});
