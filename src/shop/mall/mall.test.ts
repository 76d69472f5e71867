import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { FORGE_STONE } from '#data/goods';
import { summonmanager } from '#shop/mall/summonmanager';

const client = await startPlayer('lin');

test('the limited store knows what each of its goods costs next', async () => {
  const tell = (message: string, data: object) =>
    client.ask(() => client.servers.control.push('lin', 'Mall', message, data));
  const goods = { 7: { index: 7, sort: 2, title: '甲', desc: '' }, 8: { index: 8, sort: 1, title: 700123, desc: '' } };
  const prices = [
    { jdIndex: 7, timeMin: 1, timeMax: 3, diamond: 10 },
    { jdIndex: 7, timeMin: 4, timeMax: 0, diamond: 20 },
  ];
  const items = () => summonmanager.instance.getShopItems().map(({ title, times, price }) => [title, times, price]);
  await tell('onGetMallData', { goods, prices });
  expect(items()).toEqual([
    [700123, 0, undefined],
    ['甲', 0, 10],
  ]);
  const bought = { mallDB: { data: { 7: 3 } }, dropDataArr: [{ objectID: FORGE_STONE, objectCount: 5 }] };
  expect(await tell('onBuyObject', bought)).toEqual(['购买成功']);
  expect(items()[1]).toEqual(['甲', 3, 20]);
});
