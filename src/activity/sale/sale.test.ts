import { expect, test } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startClient } from '#channel/testclient';
import { PAID_DIAMOND } from '#data/goods';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';

const ID = 13601;
const [ALL, SMALL, MIDDLE] = [5300098, 5300006, 5300030];
const [HERO, STRANGER] = [10037, 10001];
const [FIRST_JADE, JADE] = [47005, 47007];

const client = await startClient();

const choose = (hero: number) => client.ask(() => Server.ActivityDaily.superSaleChoosePet(ID, hero));
/** Buys a pack; returns how many jades it brought and how many diamonds it cost. */
const buy = async (jade: number, pack: number, row = 0) => {
  const [jades, diamonds] = [countOf(jade), countOf(PAID_DIAMOND)];
  await client.ask(() => Server.Topup.usePaidCurrencyToBuy(pack, ID, row));
  return [countOf(jade) - jades, diamonds - countOf(PAID_DIAMOND)];
};
const enter = async (name: string) => {
  client.servers.control.outfit(name, 60, 30);
  await client.enter(name, 12, name);
};

test('each pack is sold once, with jades of the chosen hero, and closes the offer of all', async () => {
  await enter('friend');
  expect(await buy(FIRST_JADE, SMALL, 1)).toEqual([3, 6]);
  expect(await choose(STRANGER)).toHaveLength(1);
  await choose(HERO);
  const deals = [
    await buy(JADE, SMALL, 2),
    await buy(JADE, MIDDLE, 2),
    await buy(JADE, MIDDLE, 2),
    await buy(JADE, ALL),
  ];
  expect(deals).toEqual([
    [0, 0],
    [12, 30],
    [0, 0],
    [0, 0],
  ]);
});

test('all at once leaves none to buy', async () => {
  await enter('patron');
  await choose(HERO);
  expect([await buy(JADE, ALL), await buy(JADE, SMALL, 1), await buy(JADE, ALL)]).toEqual([
    [40, 98],
    [0, 0],
    [0, 0],
  ]);
  expect(activitymamanager.instance.getTopupDB()[ID]).toMatchObject({ discount: 1, chooseID: HERO });
});
