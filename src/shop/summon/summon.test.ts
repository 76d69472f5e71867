import { beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { CAMP_ORDER, DIAMOND, EXPERIENCE, JUNIOR_ORDER, SENIOR_ORDER, TREASURE_ORDER } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { play } from '#engine/engine';
import { instantiate, type Prefab } from '#engine/prefab';
import { find, press, showScene, tap, textOf } from '#engine/testing';
import { wallTime } from '#engine/time/scheduler';
import { petmanager } from '#heroes/hero/petmanager';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import campsummonview from '#shop/summon/campsummonview.prefab';
import itemsummonview from '#shop/summon/itemsummonview.prefab';
import summonview from '#shop/summon/summonview.prefab';
import { recordOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipLayers } from '#ui/popups/tiphost';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

const [BOX, GEM] = [42005, 61001];

const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
const inView = (sysID: number) => ({ sysData: { sysID } }) as ViewRecord;
const view = vi.spyOn(scenemanager.instance, 'getCurViewData');
const client = await startClient();
// Sets the pool of gems.
await import('#activity/running/register');
client.openPopups();
beforeEach(async () => {
  await client.enter();
  await reach(30);
  ways.mockClear();
  view.mockReturnValue(inView(SYS_VIEW_ENUM.TEAM));
  await open(summonview);
});

const held = (id: number) => recordOf(id)!.getCount();
async function reach(level: number): Promise<void> {
  const levels = clientdb.instance.rows('exp').filter(({ LV }) => LV > playerdata.instance.getLevel() && LV <= level);
  await client.give(
    EXPERIENCE,
    levels.reduce((sum, { Exp }) => sum + Exp, 0),
  );
}
/** Opens a screen instead of the last one. */
async function open(screen: Prefab): Promise<void> {
  showScene(instantiate(screen), tipLayers());
  await client.settle();
}
const faces = () => find('node_drops')!.children.map((card) => find('node_main', card)?.active ?? false);

test('a free draw, then ten more from its results: each result takes the place of the last', async () => {
  const offered = vi.spyOn(features, 'offerGifts');
  await client.stock({ [SENIOR_ORDER]: 10, [DIAMOND]: 4000 });
  expect(textOf('draw_one/text_btn')).toBe('本次免费');
  // The second press comes too early.
  await client.tap('draw_one', 'draw_one');
  await client.settle(2);
  expect([held(SENIOR_ORDER), faces(), textOf('draw_again/text_btn')]).toEqual([10, [true], '再抽1次']);
  await client.tap('btn_close');
  // Closing the results offers the gifts that were unlocked meanwhile.
  expect(offered).toHaveBeenCalledOnce();
  await client.tap('draw_ten');
  tap(360, 60);
  play(0.2);
  expect([held(SENIOR_ORDER), held(DIAMOND), faces()]).toEqual([0, 4000, Array(10).fill(true)]);
  expect(textOf('draw_again/text_price')).toContain('/2000');
  await client.tap('draw_again');
  await client.tap('confirmtip2/btn_2');
  await client.settle(4);
  expect([find('node_tip')!.children.length, held(DIAMOND), faces().length]).toEqual([1, 2000, 10]);
});

test('what comes while a battle runs is shown after it', async () => {
  view.mockReturnValue(inView(SYS_VIEW_ENUM.GatherView));
  await client.tap('draw_one');
  await client.settle(2);
  expect(find('node_drops')).toBeUndefined();
  eventmanager.getInstance().emit(UI_EVT.CHANGE_VIEW, inView(SYS_VIEW_ENUM.ONHOOK));
  wallTime.advance(1);
  await client.settle(2);
  expect(faces()).toEqual([true]);
});

test('two draws at once both show what they gave', async () => {
  await client.stock({ [SENIOR_ORDER]: 10 });
  await client.tap('draw_one', 'draw_ten');
  await client.settle(4);
  await client.tap('btn_close');
  expect(faces()).toHaveLength(1);
});

test('while the last orders are being spent nobody pays with diamonds unasked', async () => {
  await client.tap('draw_one');
  await client.settle(2);
  await client.tap('btn_close');
  await client.stock({ [SENIOR_ORDER]: 10, [DIAMOND]: 4000 });
  await client.tap('draw_ten', 'draw_one');
  expect([held(SENIOR_ORDER), held(DIAMOND)]).toEqual([0, 4000]);
});

test('short by one nothing is asked; the way to more opens instead', async () => {
  await client.stock({ [JUNIOR_ORDER]: 9, [DIAMOND]: 1999 });
  press('text', find('tabs_pools/content')!.children[0]);
  await client.tap('draw_ten');
  press('text', find('tabs_pools/content')!.children[1]);
  await client.tap('draw_ten');
  expect([ways.mock.calls, held(JUNIOR_ORDER), held(DIAMOND)]).toEqual([[[JUNIOR_ORDER], [DIAMOND]], 9, 1999]);
});

test('what was drawn shows without its effects too, and wherever the player is', async () => {
  const create = vi
    .spyOn(spinemanager.instance, 'createSpine')
    .mockImplementation((_, created) => created?.(null, new Error('gone')));
  await client.ask(() => {
    press('draw_one');
    find('summonview')!.destroy();
  });
  await client.settle(2);
  create.mockRestore();
  expect([faces(), !!find('btn_close')]).toEqual([[true], true]);
});

test('a box costs its score once', async () => {
  await client.stock({ [SENIOR_ORDER]: 10 });
  await client.tap('draw_ten');
  tap(360, 60);
  await client.tap('btn_close');
  expect([textOf('text_bar'), textOf('text_boxnum')]).toEqual(['100/100', 'x1']);
  press('btn_box');
  await client.settle();
  await client.tap('btn_get', 'btn_get');
  expect([held(BOX), textOf('callrewardtips/text_num'), textOf('text_boxnum')]).toEqual([1, '当前积分：0', '']);
  press('btn_get', find('callrewardtips'));
  expect(held(BOX)).toBe(1);
});

test('the chosen camp sends its heroes, also when they are called again', async () => {
  await client.stock({ [CAMP_ORDER]: 2 });
  await open(campsummonview);
  press('camp_2');
  await client.tap('draw_one');
  await client.settle(2);
  await client.tap('draw_again');
  await client.settle(2);
  const jades = clientdb.instance.rows('pet').filter(({ soulItem }) => soulItem && held(soulItem));
  expect([new Set(jades.map(({ camp }) => camp)), held(CAMP_ORDER)]).toEqual([new Set([2]), 0]);
});

test('a new hero enters with the level and the power that he has', async () => {
  await client.give(47001, 20);
  await client.ask(() => Server.Pet.summon(47001));
  await client.settle(2);
  const hero = petmanager.instance.getHeroes().at(-1)!;
  expect(hero.hasJoined).toBe(true);
  expect(textOf('s_tenpetshow/text_power')).toBe(`等级:${hero.getLevel()}　战力:${hero.getPower()}`);
});

test('treasures and gems open with the level, fill their boxes, and need room in the bag', async () => {
  await open(itemsummonview);
  expect([textOf('draw_one/text_btn'), find('box_draws')!.active]).toEqual(['32级开放', true]);
  await reach(36);
  await client.stock({ [TREASURE_ORDER]: 10, [DIAMOND]: 5000 });
  await open(itemsummonview);
  await client.tap('draw_ten');
  tap(360, 60);
  await client.tap('btn_close', 'btn_box', 'btn_box');
  expect([held(42106), textOf('box_draws/text_bar')]).toEqual([1, '0/10']);
  tap(360, 60);
  await client.give(GEM, 291);
  press('text', find('tabs_pools/content')!.children[1]);
  await client.tap('draw_ten');
  expect([held(DIAMOND), textOf('confirmtip/text_tips')]).toEqual([5000, '你的宝石背包已满，请先前往合成！']);
});
