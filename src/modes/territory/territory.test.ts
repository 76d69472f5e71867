import { expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { DIAMOND, EXPERIENCE, GOLD, MOUNT_EXPERIENCE } from '#data/goods';
import { HOUR } from '#data/tools/calendar';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { allOf, showScene, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { territoryitem } from '#modes/territory/territoryitem';
import { isReady, territorymanager } from '#modes/territory/territorymanager';
import view from '#modes/territory/territoryview.prefab';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';

const territory = territorymanager.instance;
const building = (id: number) => territory.getBuildings()[id - 1];

const client = await startClient();

/** A farmer of level 30, at a time of the day. */
async function begin(name: string, hour: number): Promise<void> {
  await client.enter(name);
  await client.goOn(hour);
  await client.give(EXPERIENCE, 2_800_000);
}

test('a building is unlocked by level, works for eight hours, is harvested once, and gets better for gold', async () => {
  await begin('farmer', 1);
  expect([territory.isRedPoint(), territory.isProduceTipRedpoint(), building(2).level]).toEqual([false, true, 0]);
  await client.ask(() => Server.Territory.lock(2));
  const refused = [
    () => Server.Territory.lock(2),
    () => Server.Territory.lock(3),
    () => Server.Territory.lock(10),
    () => Server.Territory.upgrade(2),
    () => Server.Territory.upgrade(1),
    () => Server.Territory.harvest(0),
    () => Server.Territory.speed(1),
  ];
  for (const ask of refused) expect(await client.ask(ask)).toHaveLength(1);
  await client.pass(8 * HOUR - 60);
  expect(territory.isRedPoint()).toBe(false);
  await client.pass(60);
  expect(territory.isRedPoint()).toBe(true);
  const before = countOf(MOUNT_EXPERIENCE);
  await client.ask(() => Server.Territory.harvest(2));
  expect(await client.ask(() => Server.Territory.harvest(2))).toHaveLength(1);
  expect([countOf(MOUNT_EXPERIENCE) - before, isReady(building(2))]).toEqual([1400, false]);

  await client.give(EXPERIENCE, 5_000_000);
  await client.stock({ [GOLD]: 100_000 });
  const gold = countOf(GOLD);
  await client.ask(() => Server.Territory.upgrade(2));
  expect([building(2).level, gold - countOf(GOLD), building(2).row.rewardNum]).toEqual([2, 20_000, 1470]);
});

test('two speed-ups a day are free and offered, the next is asked for', async () => {
  await begin('hasty', 1);
  await client.ask(() => Server.Territory.lock(2));
  showScene(instantiate(view), tipLayers());
  await client.settle();
  const offer = vi.spyOn(tipsmanager.instance, 'showBuyTip').mockImplementation((sale) => void sale.send(1));
  const item = () => allOf(engine.scene!, territoryitem)[1];
  const diamonds = countOf(DIAMOND);
  const seen: unknown[] = [];
  for (let i = 0; i < 3; i++) {
    const isOffered = item().btn_speed.node.active;
    if (!isOffered) item().node.getComponent(Button)!.click();
    await client.give(GOLD);
    await client.settle();
    // The button that the player has opened stays, also after an update.
    expect(item().btn_speed.node.active).toBe(true);
    await client.ask(() => item().btn_speed.click());
    await client.settle();
    seen.push([isOffered, textOf('text_free'), item().btn_reap.node.active, diamonds - countOf(DIAMOND)]);
    await client.ask(() => item().node.getComponent(Button)!.click());
    await client.settle();
  }
  expect([seen, offer.mock.calls.length]).toEqual([
    [
      [true, '免费加速次数：1', true, 0],
      [true, '免费加速次数：0', true, 0],
      [false, '免费加速次数：0', true, 50],
    ],
    1,
  ]);
  await client.pass(24 * HOUR);
  expect(territory.speedUps.left()).toBe(2);
});

test.each([
  ['at noon', 12, 0],
  ['over midnight', 20, 0],
  ['a day later', 1, 24],
])('what was begun is what is harvested: %s', async (_, hour, later) => {
  await begin(`turn${hour}`, hour);
  await client.ask(() => Server.Territory.lock(1));
  const { product } = building(1);
  expect([40211, 40212, 40213]).toContain(product);
  const before = countOf(product);
  await client.pass((8 + later) * HOUR);
  expect(building(1).product).toBe(product);
  await client.ask(() => Server.Territory.harvest(0));
  expect(countOf(product) - before).toBe(2);
});
