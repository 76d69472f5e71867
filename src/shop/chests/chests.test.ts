import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { CHEST_KEY, DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, tap, textOf } from '#engine/testing';
import { chancesOf } from '#shop/chests/chest';
import market from '#shop/market/marketview.prefab';
import { countOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipLayers } from '#ui/popups/tiphost';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
const inView = (sysID: number) => ({ sysData: { sysID } }) as ViewRecord;
const view = vi.spyOn(scenemanager.instance, 'getCurViewData');
const client = await startClient();
beforeAll(async () => {
  await import('#shop/chests/register');
});
beforeEach(async () => {
  await client.enter();
  ways.mockClear();
  view.mockReturnValue(inView(SYS_VIEW_ENUM.SHOP));
  showScene(instantiate(market), tipLayers());
  await client.settle(1);
});

/** Skips the animation and returns the contents of the last chest. */
function results(): string[] {
  if (!find('marketdrawshowtip/btn_close')) tap(20, 700);
  return find('marketdrawshowtip/node_drops')!.children.map((cell) => textOf('txt_name', cell)!);
}
const cells = (list: number) => find(`node_info_${list}`)!.children;

test('one free chest a day, then a key, then diamonds, and with too little of both nothing is asked', async () => {
  const [chest] = cells(1);
  const words = () => textOf('btn_go/text_btn', chest);
  expect(words()).toBe('免费');
  await client.ask(() => {
    press('btn_go', chest);
    press('btn_go', chest);
  });
  await client.settle();
  expect([results().length, countOf(DIAMOND)]).toEqual([1, 500]);
  // One diamond is missing for a fourth one.
  await client.stock({ [CHEST_KEY]: 1 });
  await client.stock({ [DIAMOND]: 599 });
  for (const left of [599, 449, 299, 149]) {
    await client.tap('draw_again');
    expect([results().length, countOf(CHEST_KEY), countOf(DIAMOND)]).toEqual([1, 0, left]);
  }
  await client.tap('draw_again');
  expect(ways.mock.calls).toEqual([[DIAMOND]]);
  await client.tap('btn_close');
  expect(words()).toMatch(/^23:59:\d\d后免费$/);

  await client.pass(DAY + 1);
  play(1.1);
  expect(words()).toBe('免费');
});

test('what a chest held waits for the end of a battle', async () => {
  view.mockReturnValue(inView(SYS_VIEW_ENUM.GatherView));
  await client.tapIn(cells(1)[0], 'btn_go');
  expect(find('marketdrawshowtip')).toBeUndefined();
  eventmanager.getInstance().emit(UI_EVT.CHANGE_VIEW, inView(SYS_VIEW_ENUM.ONHOOK));
  await client.settle(1.5);
  expect(results().length).toBe(1);
});

test('two chests pressed at once both show what they held; ten things come out of the third', async () => {
  await client.ask(() => {
    for (const chest of cells(1)) press('btn_go', chest);
  });
  await client.settle();
  expect(results().length).toBe(1);
  await client.tap('btn_close');
  expect(results().length).toBe(1);
  await client.tap('btn_close');
  expect(find('marketdrawshowtip')).toBeUndefined();

  await client.stock({ [DIAMOND]: 2500 });
  const [chest] = cells(2);
  await client.tapIn(chest, 'btn_go');
  expect([results().length, countOf(DIAMOND)]).toEqual([10, 1500]);
  client.servers.control.refuseNext('Recruit', 'BazaarDraw', 'item_not_enough');
  await client.tap('draw_again');
  expect(results().length).toBe(10);
  await client.tap('draw_again');
  expect([results().length, countOf(DIAMOND)]).toEqual([10, 500]);
  // A tap that comes too early does nothing. The next one closes the chest, the last one the popup.
  tap(20, 700);
  expect(!!find('marketdrawshowtip/node_drops')).toBe(true);
  play(0.5);
  tap(20, 700);
  expect([find('marketdrawshowtip/node_drops'), !!find('draw_again')]).toEqual([undefined, true]);
  tap(20, 700);
  expect(find('marketdrawshowtip')).toBeUndefined();
});

test('a full bag of equipment leads to the altar before a chest with pieces opens; another chest opens', async () => {
  const led = vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockImplementation(() => {});
  await client.give(30500, 196);
  const [stuff, pieces] = cells(1);
  await client.tapIn(pieces, 'btn_go');
  await client.tap('btn_2');
  expect([led.mock.calls, find('marketdrawshowtip')]).toEqual([[[SYS_VIEW_ENUM.ALTAR]], undefined]);
  await client.tapIn(stuff, 'btn_go');
  expect(results().length).toBe(1);
  led.mockRestore();
});

test('the chances of a chest add up to all', () => {
  for (const type of [1, 2, 3]) {
    for (const level of [1, 60]) {
      const help = chancesOf(clientdb.instance.getMarketDrawCfgByLvAndDrawType(level, type)!);
      for (const part of ['content1', 'content2']) {
        const shares = [...String(help[part]).matchAll(/　([\d.]+)%/g)].map(([, share]) => Number(share));
        expect(shares.reduce((sum, share) => sum + share)).toBeCloseTo(100, 1);
      }
    }
  }
});
