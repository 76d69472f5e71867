import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { CHEST_KEY, DIAMOND } from '#data/goods';
import { shopsRenewed } from '#data/tools/calendar';
import { steppedPrice } from '#data/tools/steppedprice';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import type { DiamondGoods } from '#net/link/protocol';
import { type DiamondOffer, leftOf, shopmanager } from '#shop/goods/shopmanager';
import { recordOf } from '#ui/icons/recordof';

const shops = shopmanager.instance;
const SHOP = 101;

const client = await startPlayer('lin');

test('each purchase has the price of its number; one without a price can’t be bought', () => {
  const steps = [
    { timeMin: 1, timeMax: 2, diamond: 20 },
    { timeMin: 3, timeMax: 5, diamond: 50 },
  ];
  const prices = [
    [0, 1],
    [1, 2],
    [0, 5],
    [4, 2],
    [5, 1],
  ].map(([bought, count]) => steppedPrice(steps, bought, count));
  expect(prices).toEqual([20, 70, 190, undefined, undefined]);
  expect(steppedPrice([{ timeMin: 1, timeMax: 0, diamond: 7 }], 99, 10)).toBe(70);
});

test('shops count anew at five o’clock, weekly limits on Mondays', () => {
  const at = (time: string) => Date.parse(`2026-${time}+08:00`) / 1000;
  const cases: [now: number, day: number, week: number][] = [
    [at('03-04T04:59'), at('03-03T05:00'), at('03-02T05:00')],
    [at('03-04T05:00'), at('03-04T05:00'), at('03-02T05:00')],
    [at('03-02T04:59'), at('03-01T05:00'), at('02-23T05:00')],
  ];
  for (const [now, day, week] of cases) expect([shopsRenewed(now), shopsRenewed(now, true)]).toEqual([day, week]);
});

const goods = () => shops.getShopGoodLsit<DiamondOffer>(SHOP)!.goodsList[0].find(({ itemId }) => itemId === CHEST_KEY)!;
const diamonds = () => recordOf(DIAMOND)!.getCount();

test('diamonds buy several at their rising prices, or nothing', async () => {
  await client.ask(() => shops.queryShop(SHOP));
  const { goodsID, prices, alreadyTimes } = goods();
  const before = diamonds();
  const price = steppedPrice(prices, alreadyTimes, 3)!;
  for (const [count, answer] of [
    [4, '货币不足，不能购买'],
    [11, '该商品已达购买上限'],
    [0, undefined],
    [-1, undefined],
    [3, '购买成功'],
  ] as const) {
    const told = await client.ask(() => Server.Shop.buy(SHOP, goodsID, count));
    if (answer) expect(told).toEqual([answer]);
    expect(diamonds()).toBe(answer === '购买成功' ? before - price : before);
  }
  expect([price, leftOf(goods())]).toEqual([420, 7]);
});

test('a purchase whose answer was lost with the link counts, and nothing of it is lost', async () => {
  const { goodsID, itemId, alreadyTimes } = goods();
  const before = recordOf(itemId)!.getCount();
  await client.give(DIAMOND, 1000);
  const hearing = vi.spyOn(csdefmanager.instance, 'parseResponse').mockImplementation(() => {});
  await client.ask(() => Server.Shop.buy(SHOP, goodsID, 1));
  hearing.mockRestore();
  expect([goods().alreadyTimes, diamonds()]).toEqual([alreadyTimes, 1080]);
  client.servers.control.dropLinks();
  await client.until(() => goods().alreadyTimes > alreadyTimes);
  expect([goods().alreadyTimes, diamonds(), recordOf(itemId)!.getCount()]).toEqual([alreadyTimes + 1, 900, before + 1]);
});

test('goods without a limit have their prices though the servers leave it out', () => {
  const { goodsID, prices } = goods();
  const record = shops.getShopData(SHOP)!;
  const { maxTime, ...told } = record.goods![goodsID] as DiamondGoods;
  shops.setShopData(SHOP, { ...record, goods: { [goodsID]: told as DiamondGoods } });
  expect([maxTime, leftOf(goods()), goods().prices]).toEqual([10, Number.POSITIVE_INFINITY, prices]);
});
