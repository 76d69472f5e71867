import { beforeEach, expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { ask } from '#data/ask';
import { PAID_DIAMOND, SMALL_STAMINA_PILL } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { engine, play } from '#engine/engine';
import { type AdNetwork, adverts } from '#engine/platform/adverts';
import { instantiate, node, part } from '#engine/prefab';
import { find, press, textOf } from '#engine/testing';
import { wallTime } from '#engine/time/scheduler';
import { adButton } from '#main/adverts/adbutton';
import { adsmanager } from '#main/adverts/adsmanager';
import privilegetip from '#main/adverts/adsprivilegetips.prefab';
import adsview from '#main/adverts/adsview.prefab';
import { playerdata } from '#main/player/playerdata';
import { handle, Server } from '#net/link/csdefmanager';
import { configEnum } from '#startup/urlconfig';
import type { Drop } from '#ui/goods/goods';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basescene } from '#ui/views/basescene';

const ads = adsmanager.instance;
const [STAMINA, GIFT] = [2, 8];
/** The permanent privilege card. */
const CARD = 5200098;

/** The tests call these as a viewer would: no advert ends by itself. */
let viewer: { loaded(): void; failed(): void; closed(): void };
const network: AdNetwork = {
  isReady: () => false,
  load: () => new Promise((loaded, failed) => Object.assign(viewer, { loaded, failed })),
  show: () => new Promise((closed) => Object.assign(viewer, { closed })),
};

const client = await startPlayer('lin');
beforeEach(() => {
  configEnum.getGameConfig()!.isOpenAds = true;
  adverts.network = network;
  viewer = {} as typeof viewer;
  client.popups.length = 0;
});

const takeDaily = () => Server.Player.callVipDailyReward(SMALL_STAMINA_PILL);
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('an advert pays when the network says that it was watched, so often a day', async () => {
  const stamina = () => playerdata.instance.getAlive();
  const before = stamina();
  engine.run(
    node(
      'scene',
      {},
      instantiate(() => adButton('ad', STAMINA)),
    ),
  );
  play(0.1);
  expect(textOf('text_num')).toBe('1/1');
  press('ad');
  expect(await client.ask(() => press('ad'))).toEqual(['广告加载中，请稍候']);
  viewer.loaded();
  await settled();
  viewer.closed();
  await settled();
  expect([ads.isAdsShowing, stamina(), ads.leftAt(STAMINA)]).toEqual([false, before, 1]);

  await client.ask(() => Server.AdReward.callAfter(STAMINA, {}));
  play(0.1);
  expect([stamina(), textOf('text_num')]).toEqual([before + 20, '0/1']);
  expect(await client.ask(() => press('ad'))).toEqual(['今日观看次数已用完']);
  await client.ask(() => Server.AdReward.callAfter(STAMINA, {}));
  expect(stamina()).toBe(before + 20);

  await client.pass(DAY);
  await client.ask(() => Server.Player.queryRedPoint());
  expect(ads.leftAt(STAMINA)).toBe(1);
});

test('a network that fails or falls silent doesn’t keep the player from the next advert', async () => {
  ads.watch(GIFT);
  viewer.failed();
  await settled();
  expect([ads.isAdsShowing, client.says.at(-1)]).toEqual([false, '广告加载失败，请稍后再试']);
  ads.watch(GIFT);
  wallTime.advance(20);
  await settled();
  expect(ads.isAdsShowing).toBe(false);
});

test('without the privilege nothing is skipped; who has it waits between two rewards', async () => {
  expect(await client.ask(() => Server.AdReward.callSkip(GIFT))).toHaveLength(1);
  expect(await client.ask(takeDaily)).toHaveLength(1);
  expect(ads.leftAt(GIFT)).toBe(3);
  await client.give(PAID_DIAMOND, 98);
  await client.ask(() => Server.Topup.usePaidCurrencyToBuy(CARD, 0, 0));
  await client.ask(() => ads.watch(GIFT));
  expect([ads.leftAt(GIFT), ads.waitAt(GIFT) > 298]).toEqual([2, true]);
  expect(await client.ask(() => ads.watch(GIFT))).toContain('广告冷却中，请稍后再试');
});

test('one privilege card at a time: whoever has that for a month is offered no other', async () => {
  const offer = async (remainDay: number) => {
    const privilege = { remainDay, buyDay: ask.serverTime() };
    await client.ask(() => client.servers.control.push('lin', 'Player', 'onUpdateVipDB', { privilege }));
    engine.run(instantiate(privilegetip));
    play(0.1);
    return [!!find('btn_buy'), textOf('text_original')];
  };
  expect([await offer(-1), await offer(30), await offer(0)]).toEqual([
    [false, undefined],
    [false, '特权卡剩余30天，到期后可购买'],
    [true, '原价：180'],
  ]);
});

test('boxes wait for those who have watched enough, once', async () => {
  expect([ads.getAdsTotalTimes(), ads.isRedPoint()]).toEqual([1, true]);
  const before = playerdata.instance.getDiamond();
  const explains = vi.spyOn(tipsmanager.instance, 'showIconInfoTip').mockReturnValue();
  engine.run(instantiate(adsview));
  await client.settle();
  for (const box of [2, 1, 1]) await client.tap(`box_${box}/icon_reward`);
  expect([playerdata.instance.getDiamond(), ads.isRedPoint(), explains.mock.calls]).toEqual([before + 10, false, []]);
});

test('adverts give more than goods: a chest without its price, and once what the last battle paid', async () => {
  const drops: Record<string, Drop[] | undefined> = {};
  handle({
    AdReward: { onAfter: ({ data }) => (drops.advert = data.dropData) },
    MainLine: { onSettlement: ({ data }) => (drops.battle = data.dropData) },
  });
  const given = async (point: number) => {
    drops.advert = undefined;
    await client.ask(() => Server.AdReward.callAfter(point, {}));
    return drops.advert;
  };
  expect([await given(5), await given(3)]).toEqual([[expect.anything()], undefined]);
  await client.win();
  const total = (goods: Drop[] = []) => goods.reduce((sum, { objectCount }) => sum + Number(objectCount), 0);
  const paid = total(drops.battle);
  expect([paid > 0, total(await given(3)), await given(3)]).toEqual([true, paid, undefined]);
});

test('empty places among the points count for nothing', async () => {
  engine.run(node('scene', { with: part(basescene) }, instantiate(adsview)));
  await client.settle();
  const record = { ads: [null, { id: GIFT, num: 2 }], progress: { rewarded: [] } };
  await client.ask(() => client.servers.control.push('lin', 'AdReward', 'onUpdate', record));
  play(0.1);
  expect([ads.getAdsTotalTimes(), ads.leftAt(GIFT), !!find('box_1/node_glow')]).toEqual([2, 1, true]);
});

test('the privilege gives something each day, once', async () => {
  const before = countOf(SMALL_STAMINA_PILL);
  expect([await client.ask(takeDaily), await client.ask(takeDaily)]).toEqual([[], ['奖励已经领取过了']]);
  engine.run(node('scene', { with: part(basescene) }, instantiate(adsview)));
  await client.settle();
  expect(find('btn_get')).toBeUndefined();
  await client.pass(DAY);
  await client.ask(() => Server.Player.queryRedPoint());
  play(0.1);
  const waits = () => [!!find('btn_get'), ads.isRedPoint()];
  expect(waits()).toEqual([true, true]);
  await client.tap('btn_get');
  expect([countOf(SMALL_STAMINA_PILL) - before, ...waits()]).toEqual([2, false, false]);
});

test('a channel without adverts offers none', () => {
  configEnum.getGameConfig()!.isOpenAds = false;
  expect([ads.isOpenAds(), ads.isOpenAds(GIFT), adButton('ad', GIFT).active]).toEqual([false, false, false]);
});
