import { beforeAll, expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { DIAMOND, FORGE_STONE, KNIGHT_COIN, MIND_PAGE, REMAINS, STAR_STONE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { Server } from '#net/link/csdefmanager';
import type { ShopRecord } from '#net/link/protocol';
import { type DiamondOffer, SHOP_KIND } from '#shop/goods/shopmanager';
import { equiponebuytip } from '#shop/shops/equiponebuytip';
import whole from '#shop/shops/equiponebuytip.prefab';
import { shopview } from '#shop/shops/shopview';
import prefab from '#shop/shops/shopview.prefab';
import { recordOf } from '#ui/icons/recordof';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';

const [DIAMONDS, KNIGHT] = [101, 305];
/** Kinds of shops that have no goods in our tables. */
const [DRAWN, PACKS] = [901, 902];

let view: shopview;
const client = await startPlayer('lin');
beforeAll(async () => {
  const shops = clientdb.instance.getData('shopmain')!;
  shops[90] = { ...shops[1], ID: 90, shopType: DRAWN, shopCfgType: SHOP_KIND.DRAWN, refreshCost: 30, sortNum: 90 };
  shops[91] = { ...shops[1], ID: 91, shopType: PACKS, shopCfgType: SHOP_KIND.PACKS, sortNum: 91 };
});

async function open(shop: number): Promise<void> {
  const root = instantiate(prefab);
  showScene(root);
  view = root.getComponent(shopview)!;
  await client.ask(() => view.receive({ pageIdx: shop }));
  play(0.1);
}

const cell = (index: number) => view.lv_goods.getItemByIdx(Math.floor(index / 2))!.content!.children[index % 2];
const told = (index: number) => ['text_name', 'text_tip', 'text_btn'].map((name) => textOf(name, cell(index)));

test('goods are sold to who can pay, once for two requests at a time, and so often a day', async () => {
  const coins = () => recordOf(KNIGHT_COIN)!.getCount();
  await client.give(KNIGHT_COIN, 1499);
  await open(KNIGHT);
  expect(told(0)).toEqual(['心法残页', '今日可买5次', '购买']);
  await client.tapIn(cell(0), 'btn_buy');
  expect(client.popups.splice(0)).toEqual([]);
  await client.give(KNIGHT_COIN, 1);
  press('btn_buy', cell(0));
  const [[path, sale]] = client.popups.splice(0) as [string, { callFun(choice: object): void }][];
  expect(path).toBe('prefab/market/marketbuytip');
  const both = await client.ask(() => [1, 1].map((sleNum) => sale.callFun({ sleNum })));
  expect([both, coins()]).toEqual([['购买成功'], 0]);
  play(0.1);
  expect(told(0)[1]).toBe('今日可买4次');

  await client.give(KNIGHT_COIN, 15_000);
  await client.ask(() => sale.callFun({ sleNum: 4 }));
  play(0.1);
  expect(await client.ask(() => press('btn_buy', cell(2)))).toEqual(['已达购买上限']);
  await client.pass(DAY);
  await open(KNIGHT);
  expect(told(0)[1]).toBe('今日可买5次');
});

test('one press buys all that is left, as far as the coins go', async () => {
  await client.stock({ [KNIGHT_COIN]: 12_500 });
  await open(KNIGHT);
  const ask = vi.spyOn(tipsmanager.instance, 'showEquipOneBuyTip').mockReturnValue();
  press('btn_all');
  const [shopType, currency] = ask.mock.calls[0];
  expect(currency.map(({ objID, needNum }) => [objID, needNum])).toEqual([
    [MIND_PAGE, 5],
    [STAR_STONE, 3],
  ]);
  const tip = instantiate(whole);
  showScene(tip, tipLayers());
  tip.getComponent(equiponebuytip)!.receive({ shopType, currency });
  expect(await client.ask(() => press('btn_buy'))).toEqual(['购买成功']);
  expect(recordOf(KNIGHT_COIN)!.getCount()).toBe(500);
});

test('the next purchase waits for the answer to the last one, and for its price', async () => {
  await client.give(DIAMOND, 1000);
  await open(DIAMONDS);
  const wish = () => {
    press('btn_buy', cell(1));
    return client.popups.pop()?.[1] as { goodsData: DiamondOffer; callFun(choice: object): void } | undefined;
  };
  const { callFun } = wish()!;
  const early = await client.ask(() => {
    callFun({ sleNum: 2 });
    expect(wish()).toBeUndefined();
  });
  play(0.1);
  expect([early, wish()!.goodsData.alreadyTimes]).toEqual([['购买成功'], 2]);
});

test('goods of a higher level are shown, and say when they open', async () => {
  await open(DIAMONDS);
  const locked = Array.from({ length: 8 }, (_, i) => i).find((i) => told(i)[1]?.includes('级开启'))!;
  expect(await client.ask(() => press('btn_buy', cell(locked)))).toEqual([told(locked)[1]]);
});

/** Sends a message as a server with such a shop would. */
const tell = (message: 'onQuery' | 'onBuy' | 'onRefresh', record: Partial<ShopRecord>) =>
  client.ask(() => client.servers.control.push('lin', 'Shop', message, record));

test('goods that were drawn are there once, and treasures say whether they are needed; others come for a price when none is free', async () => {
  const goods = { objID: FORGE_STONE, objNum: 5, curType: DIAMOND, curValue: 10, buy: 0, pos: 1 };
  const request = vi.spyOn(Server.Shop, 'buy').mockReturnValue(true);
  const refresh = vi.spyOn(Server.Shop, 'refresh').mockReturnValue(true);
  const treasure = { ...goods, objID: 170001, pos: 2 };
  await tell('onQuery', { shopType: DRAWN, shopDB: { data: { 7: goods, 8: treasure }, refreshNum: 1 } });
  await open(DRAWN);
  const mark = () => textOf('node_badge/label', cell(1));
  const marks = [mark()];
  for (const star of [4, 5]) {
    client.servers.control.push('lin', 'Treasure', 'onUpdateTreasureDB', { 1: { id: 170001, star } });
    await open(DRAWN);
    marks.push(mark());
  }
  expect(marks).toEqual(['未拥有', undefined, '已满级']);
  press('btn_buy', cell(0));
  expect(request).toHaveBeenCalledExactlyOnceWith(DRAWN, 7, 1);
  await tell('onBuy', { shopType: DRAWN, shopDB: { data: { 7: { ...goods, buy: 1 } }, refreshNum: 0 } });
  play(0.1);
  expect([told(0)[2], textOf('text_price', view.btn_refresh.node)]).toEqual(['已购买', expect.stringMatching('/30')]);
  press('btn_refresh');
  expect(refresh).toHaveBeenCalledExactlyOnceWith(DRAWN);
  vi.restoreAllMocks();
});

test('goods of several tabs lie side by side; a purchase leaves the chosen one open', async () => {
  const goods = { objID: FORGE_STONE, objNum: 5, currencyType: [DIAMOND], currencyValue: [1], showTips: 1, limit: 0 };
  const shop = {
    shopType: KNIGHT,
    shopDB: { data: {} },
    goods: { 1: goods, 2: { ...goods, objID: REMAINS, showTips: 3 } },
  };
  await tell('onQuery', shop as unknown as ShopRecord);
  await open(KNIGHT);
  const chosen = () => find('tabs_goods/content')!.children.map((tab) => !!find('node_sel', tab));
  expect([chosen(), told(0)[0]]).toEqual([[true, false, false], '强化石']);
  press('text', find('tabs_goods/content')!.children[2]);
  await tell('onBuy', { shopType: KNIGHT, shopDB: { data: { 2: 1 } } });
  play(0.1);
  expect([chosen(), told(0)[0]]).toEqual([[false, false, true], '分解石']);
});

test('packs ask for a VIP level', async () => {
  const pack = { title: '礼包', itemId: 42102, itemNum: 1, needVip: 2, diamond: 10, diamondOrig: 20 };
  await tell('onQuery', { shopType: PACKS, shopDB: { data: {} }, goods: { 3: pack } });
  await open(PACKS);
  expect(await client.ask(() => press('btn_buy', cell(0)))).toEqual(['贵族2可购买']);
  await client.ask(() => client.servers.control.push('lin', 'Player', 'onUpdateVipDB', { vipExp: 1e6, package: [3] }));
  play(0.1);
  expect(told(0).slice(1)).toEqual(['', '已购买']);
});
