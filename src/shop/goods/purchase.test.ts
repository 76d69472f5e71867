import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { CHEST_KEY, DIAMOND, FORGE_STONE, GOLD, REMAINS } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { engine, play } from '#engine/engine';
import { instantiate, type Prefab } from '#engine/prefab';
import { press, showScene, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { shopexchangetip } from '#shop/exchange/shopexchangetip';
import exchange from '#shop/exchange/shopexchangetip.prefab';
import type { marketbuytip } from '#shop/goods/marketbuytip';
import buying from '#shop/goods/marketbuytip.prefab';
import buyingStepped from '#shop/goods/marketbuytip3.prefab';
import { buyOffer } from '#shop/goods/purchase';
import { DIAMOND_SHOP, type DiamondOffer, shopmanager } from '#shop/goods/shopmanager';
import type { marketgoldtip } from '#shop/market/marketgoldtip';
import selling from '#shop/market/marketgoldtip.prefab';
import { recordOf } from '#ui/icons/recordof';
import { basetip } from '#ui/popups/basetip';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const shops = shopmanager.instance;
const owned = (id: number) => recordOf(id)!.getCount();

const client = await startPlayer('lin');

function show(prefab: Prefab, params?: unknown): basetip {
  const root = instantiate(prefab);
  showScene(root);
  const tip = root.getComponent(basetip)!;
  tip.receive(params as never);
  return tip;
}

/** Opens the altar's exchange; returns the cell with the stones in this row, and how many are left. */
async function open(row: number) {
  let tip!: shopexchangetip;
  await client.ask(() => {
    tip = show(exchange, SYS_VIEW_ENUM.ALTAR) as shopexchangetip;
  });
  play(0.1);
  const cell = tip.sv_cell.getItemByIdx(row)!;
  expect(textOf('text_name', cell)).toBe('强化石');
  return { cell, left: textOf('text_num', cell), press: () => press('btn_buy', cell) };
}

/** Buys as many as possible; returns the messages that the player saw. */
function buyMost(): Promise<string[]> {
  const [path, sale] = client.popups.pop()!;
  show(path === 'prefab/market/marketbuytip3' ? buyingStepped : buying, sale);
  press('btn_max');
  return client.ask(() => {
    press('btn_buy');
    expect(() => press('btn_buy')).toThrow();
  });
}

test('what was broken down buys as much as it pays for, up to the limit of the day', async () => {
  await client.give(REMAINS, 119);
  client.servers.control.refuseNext('Shop', 'buy', 'shop_currency');
  (await open(2)).press();
  expect(await buyMost()).toEqual(['货币不足，不能购买']);
  expect([owned(REMAINS), owned(FORGE_STONE)]).toEqual([119, 0]);
  (await open(2)).press();
  expect(await buyMost()).toEqual(['购买成功']);
  expect([owned(REMAINS), owned(FORGE_STONE)]).toEqual([39, 80]);

  client.popups.length = 0;
  const short = await open(2);
  short.press();
  expect([short.left, client.popups]).toEqual(['8', []]);

  await client.give(REMAINS, 1000);
  (await open(2)).press();
  await buyMost();
  expect([owned(REMAINS), owned(FORGE_STONE)]).toEqual([719, 400]);
  const soldOut = await open(3);
  client.popups.length = 0;
  expect(await client.ask(soldOut.press)).toEqual(['已达购买上限']);
  expect([soldOut.left, client.popups]).toEqual(['0', []]);
  expect(await client.ask(() => Server.Shop.buy(301, 3, 1))).toEqual(['该商品已达购买上限']);

  await client.pass(DAY);
  expect((await open(2)).left).toBe('10');
});

test('the exchange counts what its coins are, wherever they come from', async () => {
  await open(2);
  const count = Number(textOf('text_count'));
  await client.give(REMAINS, 5);
  play(0.1);
  expect(Number(textOf('text_count'))).toBe(count + 5);
});

test('limits begin anew for whoever looks at them just then, too', async () => {
  const { cell, press } = await open(2);
  await client.ask(() => Server.Shop.buy(301, 3, 4));
  play(0.1);
  press();
  const popup = engine.scene!.add(instantiate(buying)).getComponent(basetip) as marketbuytip;
  popup.receive(client.popups.pop()![1] as never);
  popup.count_buy.count = 3;
  const left = () => [textOf('text_num', cell), popup.text_limit.text, popup.count_buy.count];
  expect(left()).toEqual(['6', '今日可买6次', 3]);
  await client.goOn(5);
  await client.ask(() => play(3));
  play(0.1);
  expect(left()).toEqual(['10', '今日可买10次', 3]);
});

/** One more offer is for those who have come far in an expedition. */
test('diamonds buy gold while there are enough of them', async () => {
  const choose = async (place: number) => {
    let tip!: marketgoldtip;
    await client.ask(() => {
      tip = show(selling) as marketgoldtip;
    });
    play(0.1);
    client.popups.length = 0;
    press('text_get', tip.sv_node.getItemByIdx(0)!.content!.children[place]);
  };
  const purse = () => [DIAMOND, GOLD].map(owned);
  const [diamonds, gold] = purse();
  await choose(2);
  expect(await buyMost()).toEqual(['购买成功']);
  expect(purse()).toEqual([diamonds - 400, gold + 500_000]);
  await choose(2);
  expect(client.popups).toEqual([]);
  await choose(0);
  await buyMost();
  expect(purse()).toEqual([0, gold + 600_000]);
});

test('goods that get dearer are sold as long as the diamonds last, and no oftener than their limit', async () => {
  const keys = () =>
    shops.getShopGoodLsit<DiamondOffer>(DIAMOND_SHOP)!.goodsList[0].find(({ itemId }) => itemId === CHEST_KEY)!;
  await client.ask(() => shops.queryShop(DIAMOND_SHOP));
  await client.give(DIAMOND, 500 - owned(DIAMOND));
  const before = owned(CHEST_KEY);
  const button = new Button();
  // 120 twice, 180 once.
  buyOffer(keys(), button);
  await buyMost();
  expect([owned(DIAMOND), owned(CHEST_KEY) - before]).toEqual([80, 3]);
  await client.give(DIAMOND, 5000);
  buyOffer(keys(), button);
  await buyMost();
  expect([owned(DIAMOND), owned(CHEST_KEY) - before]).toEqual([5080 - 2 * 180 - 5 * 240, 10]);
  expect(await client.ask(() => buyOffer(keys(), button))).toEqual(['已达购买上限']);
});

test('goods with two prices are bought as often as both can be paid', () => {
  const most = Math.min(Math.floor(owned(REMAINS) / 100), Math.floor(owned(FORGE_STONE) / 70));
  expect(most).toBeGreaterThan(1);
  const sale = { goodsData: {}, itemId: FORGE_STONE, itemNum: 1, costId: REMAINS, costNum: 100 };
  const popup = show(buying, { ...sale, alsoCosts: { itemId: FORGE_STONE, need: 70 } }) as marketbuytip;
  press('btn_max');
  expect([popup.count_buy.count, popup.text_cost_2.text]).toEqual([most, expect.stringContaining(`/${70 * most}`)]);
});
