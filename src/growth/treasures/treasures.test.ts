import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { GOLD } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

const treasures = treasuremanager.instance;

const client = await startPlayer('lin');

const hero = () => petmanager.instance.getOnePosPet()!;

test('fragments make a treasure, more of them and gold raise its star; a suit counts when it is whole', async () => {
  const before = hero().getSumOnceAttr(1);
  const [chip, ...others] = [180001, 180024, 180047];
  const [first] = clientdb.instance.rows('treasure');
  expect(first).toMatchObject({ ID: 170001, chipId: chip, suitId: 1009 });
  await client.give(chip, 99);
  expect([countOf(chip), treasures.isRedPoint(), treasures.getTreasureByTypeID(170001).isActive()]).toEqual([
    99,
    true,
    false,
  ]);
  await client.ask(() => Server.Treasure.active(170001));
  expect(await client.ask(() => Server.Treasure.active(170001))).toEqual([text(108005)]);
  const treasure = treasures.getTreasureByTypeID(170001);
  expect([countOf(chip), treasure.isActive(), treasures.isCanUpgrade(treasure)]).toEqual([49, true, false]);

  // If one of the two items is missing, the server takes nothing.
  await client.give(GOLD, 500_000);
  const gold = countOf(GOLD);
  expect(await client.ask(() => Server.Treasure.upgrade(treasure.getID()))).toEqual([text(400530)]);
  expect(countOf(GOLD)).toBe(gold);
  await client.give(chip, 1);
  expect(treasures.isCanUpgrade(treasure)).toBe(true);
  await client.ask(() => Server.Treasure.upgrade(treasure.getID()));
  expect([treasure.getLevel(), countOf(chip), gold - countOf(GOLD)]).toEqual([1, 0, 500_000]);

  const { baseValue1, baseStarGrow1, onlyValue1, onlyStarGrow1 } = first;
  const life = baseValue1 + baseStarGrow1 + onlyValue1 + onlyStarGrow1;
  expect([treasures.getAttr(hero()).ATTR_1, treasures.getAttr(hero()).ATTR_101]).toEqual([life, 0]);
  expect(treasures.getActiveStarBySuitID(1009)).toBe(-1);
  for (const id of others) await client.give(id - 10_000, 1);
  expect([treasures.getActiveStarBySuitID(1009), treasures.getAttr(hero()).ATTR_101]).toEqual([0, 200]);
  expect(hero().getSumOnceAttr(1)).toBeGreaterThan(before + life);
});

test('a treasure that is told without its star has none', async () => {
  await client.ask(() =>
    client.servers.control.push(client.player, 'Treasure', 'onUpdateTreasureDB', { 9: { id: 170003 } }),
  );
  expect(treasures.getTreasureByTypeID(170003).getLevel()).toBe(0);
});

test('what is given twice falls to fragments, and another role starts without any', async () => {
  const stronger = vi.spyOn(tipsmanager.instance, 'showAttrChangeTip');
  await client.give(170002, 2);
  expect([treasures.getTreasureByTypeID(170002).getLevel(), countOf(180002)]).toEqual([0, 50]);
  expect(stronger).toHaveBeenCalledOnce();
  await client.enter('mei');
  expect([treasures.getTreasureByTypeID(170002).isActive(), countOf(180002)]).toEqual([false, 0]);
});
