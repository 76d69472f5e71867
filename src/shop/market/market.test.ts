import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { engine, play } from '#engine/engine';
import { instantiate, node } from '#engine/prefab';
import { find, press } from '#engine/testing';
import { features, type MarketBanner } from '#main/features';
import mainscene from '#main/scene/mainscene.scene';
import diamonds from '#shop/market/marketdiamondtip.prefab';
import market from '#shop/market/marketview.prefab';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const client = await startPlayer('lin');

const praise = (banner: Partial<MarketBanner>) =>
  vi.spyOn(features, 'marketBanners').mockReturnValue([{ indexTypeIcon2: 'gift', ...banner } as MarketBanner]);

/** The pages that it shows. */
async function open(): Promise<string[]> {
  await client.ask(() => engine.run(node('scene', {}, instantiate(market))));
  await client.settle();
  return find('sv_pages/content')!.children.flatMap(({ name, active }) => (active ? name.split('_').at(-1)! : []));
}

test('a banner goes with its activity', async () => {
  praise({ endsAt: ask.serverTime() + 60 });
  expect(await open()).toContain('activity');
  await client.pass(61);
  await client.ask(() => play(1.1));
  play(0.1);
  expect(find('layer_market_activity')).toBeUndefined();
});

test('a store that looks at the game sees neither banners nor diamonds for money', async () => {
  praise({ endsAt: 0 });
  commondefine.IS_IOS_CHECK = true;
  expect(await open()).toEqual(['draw', 'gold', 'shop']);
  commondefine.IS_IOS_CHECK = false;
  expect(await open()).toEqual(['activity', 'draw', 'recharge', 'gold', 'shop']);
});

test('whoever is too poor for the privilege card gets from the shop of diamonds to the VIP levels', async () => {
  engine.run(instantiate(mainscene));
  await client.settle(1);
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index: 4 });
  await client.settle(1);
  engine.scene!.add(instantiate(diamonds));
  press('marketdiamondtip/btn_vip');
  await client.settle(1);
  expect([!!find('layer_privilege'), !!find('layer_vip')]).toEqual([false, true]);
});

test('what a level-up announces has a door that stays', () => {
  const { BtmBtnInfo, MainViewRightBottom, TRAIN_ENTRANCE, MARKET_ENTRANCE, RiskViews, EveryDayViews } = systemmanager;
  const lists = [BtmBtnInfo, MainViewRightBottom, TRAIN_ENTRANCE, MARKET_ENTRANCE, RiskViews, EveryDayViews];
  const doors = new Set<number>(lists.flat());
  // Pages or buttons of the bag, the instruments, the martial arts, the line-up and the hub of battles against players.
  const { ALTAR, FAQI_DRAW, FAQI_HANDBOOK, SHENGONG, SPECIAL_EQUIP, ARENA_BREAK, ARENA_ONLINE } = SYS_VIEW_ENUM;
  const pages = [ALTAR, FAQI_DRAW, FAQI_HANDBOOK, SHENGONG, SPECIAL_EQUIP, ARENA_BREAK, ARENA_ONLINE];
  for (const id of pages) doors.add(id);
  const announced = clientdb.instance.rows('obtainway').filter(({ openLevel }) => openLevel > 1);
  const built = announced.filter(({ jump }) => systemmanager.instance.isThere(jump));
  expect(built.filter(({ jump }) => !doors.has(jump)).map(({ name }) => name)).toEqual([]);
});
