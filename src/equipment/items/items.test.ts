import { beforeAll, expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { BREAK_PILL, GOLD, GRADE_STONE, REMAINS, SMALL_STAMINA_PILL } from '#data/goods';
import { text } from '#data/text';
import { itemmanager } from '#equipment/items/itemmanager';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

const items = itemmanager.instance;
const rewards: Drop[] = [];

const client = await startClient();
beforeAll(async () => {
  tipsmanager.instance.showGetRewardTip = (drops) => rewards.push(...(drops ?? []));
  await client.enter('lin');
});

test('stacks grow, are opened, swallowed and broken down; a used up one is gone', async () => {
  await client.give(42111, 3);
  await client.ask(() => Server.Item.openBox(42111, 2, 0));
  expect([items.getItem(42111).getCount(), rewards]).toEqual([1, [{ objectID: GOLD, objectCount: 10_000 }]]);
  expect(await client.ask(() => Server.Item.openBox(42111, 2, 0))).toEqual([text(203144)]);
  await client.ask(() => Server.Item.openBox(42111, 1, 0));
  expect([items.getItem(42111).getCount(), items.getBagItemList().some(({ ID }) => ID === 42111)]).toEqual([0, false]);

  await client.give(SMALL_STAMINA_PILL, 2);
  expect(await client.ask(() => Server.Item.openBox(SMALL_STAMINA_PILL, 2, 0))).toEqual([`${text(203756)}x2`]);
  expect(playerdata.instance.getAlive()).toBe(110);

  await client.ask(() => Server.Item.decomposeItem(BREAK_PILL, 10));
  expect(items.getItem(REMAINS).getCount()).toBe(20);
});

test('lists go by type, and leave out what no table knows', () => {
  items.setItemDB({ [SMALL_STAMINA_PILL]: 1, [GRADE_STONE]: 2, 99: 3, [BREAK_PILL]: 4, 47001: 20 });
  const ids = (list: { ID: number }[]) => list.map(({ ID }) => ID);
  expect([items.getItemList(), items.getItemTypeList(1), items.getOtherItemTypeList(1)].map(ids)).toEqual([
    [BREAK_PILL, GRADE_STONE, SMALL_STAMINA_PILL, 47001],
    [BREAK_PILL, GRADE_STONE],
    [SMALL_STAMINA_PILL, 47001],
  ]);
  expect(items.isMergeSummonItem()).toBe(true);
});
