import { beforeEach, expect, test, vi } from 'vitest';
import { pay } from '#activity/offers/testpay';
import { activitymamanager } from '#activity/running/activitymamanager';
import { isActivityPrizeByActID } from '#activity/running/waits';
import { startClient } from '#channel/testclient';
import { ask } from '#data/ask';
import { CITY_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { EXPERIENCE, PAID_DIAMOND } from '#data/goods';
import { DAY, momentText } from '#data/tools/calendar';
import { engine, play } from '#engine/engine';
import { allOf, find, press, showScene, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { ScrollView } from '#engine/touch/scrollview';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { openPath } from '#ui/popups/opentip';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { clock } from '#ui/rewards/clock';
import { progressrow } from '#ui/rewards/progressrow';

const activities = activitymamanager.instance;

const client = await startClient();
beforeEach(async () => {
  await client.enter();
  showScene(tipLayers());
});

/** Opens the popup of a kind of activity; returns a function that tells whether something waits there. */
async function open(path: string, tp: number): Promise<() => boolean> {
  const activity = activities.getActivityConfigByTp(tp)!;
  openPath(`prefab/activity/${path}`, activity);
  await settled();
  return () => isActivityPrizeByActID(tp, activity.activity);
}
async function settled(): Promise<void> {
  await client.settle();
  await client.ask(() => {});
  play(0.5);
}
const shown = (...names: string[]) => names.map((name) => !!find(name));
const next = async (days = 1) => {
  await client.pass(days * DAY);
  // The main scene updates its red points now and then.
  eventmanager.getInstance().emit(CITY_MSG.RED_POINT, { sysID: null });
  play(0.5);
};

test('each day is signed once; after thirty the next cycle begins', async () => {
  await next(7);
  const waits = await open('dailysigntip', 1);
  const sign = async () => {
    const { checkNormal: total } = activities.getActivityDB()[10101];
    await client.ask(() => find('node_days')!.children[total % 30].getComponent(Button)!.click());
    play(0.2);
    return activities.getActivityDB()[10101].checkNormal;
  };
  expect([waits(), await sign(), waits()]).toEqual([true, 1, false]);
  await settled();
  await client.tap('getrewardtip/node_continue');
  expect(await client.tapIn(find('node_days')!.children[0], 'text_day')).toEqual([]);
  for (let day = 2; day <= 30; day++) {
    client.servers.control.moveClock(DAY);
    await client.ask(() => Server.ActivityDaily.checkNormal(10101, 0));
  }
  const box = () => client.ask(() => Server.ActivityDaily.dayNormalReward(10101, 4));
  const opened = () => activities.getActivityDB()[10101].dayAward;
  expect([await box(), opened()]).toEqual([[], [4]]);
  play(0.2);
  expect([textOf('text_total'), waits()]).toEqual(['累计登录30天', false]);
  await next();
  expect([opened(), await box()]).toEqual([[], ['每日任务未完成']]);
  expect([textOf('text_total'), waits(), await sign(), textOf('text_total')]).toEqual([
    '累计登录0天',
    true,
    31,
    '累计登录1天',
  ]);
});

test('a box of signatures is told by its key and asked for by its number', async () => {
  const [now, extra] = [ask.serverTime(), 2];
  activities.setControlConfig({ 1: { activity: 1, tp: 1, extra } as ActivityControlRecord });
  activities.setExtraConfig({ [extra]: { 1: { number_days: 7, number_1: 31 }, 2: { number_days: 14, number_1: 32 } } });
  activities.setData({ activityDB: { 1: { checkNormal: 14, normalTime: now, dayAward: [1] } } });
  await open('dailysigntip', 1);
  const [TAKEN, READY] = [3, 1];
  const told = vi.spyOn(tipsmanager.instance, 'showConfirmRewardTip').mockImplementation((claim) => claim?.());
  const claim = vi.spyOn(Server.ActivityDaily, 'dayNormalReward').mockReturnValue(true);
  press('box_1');
  press('box_2');
  expect([told.mock.calls.map((call) => call[4]), claim.mock.lastCall]).toEqual([
    [TAKEN, READY],
    [1, 32],
  ]);
});

test('gifts of seven days wait until they are taken', async () => {
  const waits = await open('sevenlogintip', 26);
  await client.tap('btn_reward');
  expect([waits(), ...shown('btn_reward')]).toEqual([false, false]);
  await next();
  expect(waits()).toBe(true);
  // On the day after the last gift nothing is left, and the popup closes.
  for (let day = 2; day <= 7; day++) {
    await client.ask(() => Server.ActivityDaily.takeLoginGift(12601, day));
    expect(shown('sevenlogintip')).toEqual([true]);
    await next();
  }
  expect(shown('sevenlogintip')).toEqual([false]);
});

test('a first recharge pays on three days; without one the first gift alone is there', async () => {
  await client.give(EXPERIENCE, 3000);
  const waits = await open('firstgiftip', 105);
  const days = () => shown('day_1/btn_get', 'day_2/btn_get', 'day_3/btn_get', 'btn_charge');
  expect([waits(), days()]).toEqual([true, [true, false, false, true]]);
  await client.ask(() => press('day_1/btn_get'));
  await pay(client, 6);
  play(0.5);
  expect([waits(), days()]).toEqual([false, [false, false, false, false]]);
  await next();
  expect(days()).toEqual([false, true, false, false]);
  await next();
  expect(days()).toEqual([false, true, true, false]);
  // The pack counts as a recharge of its price.
  await client.give(PAID_DIAMOND, 24);
  await client.ask(() => Server.Topup.usePaidCurrencyToBuy(5300030, 10501, 2));
  expect(activities.getFirstGiftDB()[10501]).toMatchObject({ accu: 36, accuNum: { 1: 0 } });
  // Servers may leave out the lists of taken gifts when they are empty.
  await client.ask(() =>
    client.servers.control.push(client.player, 'ActivityFirstRecharge', 'onUpdateFirstRechargeDB', {
      10501: { single: 98, accu: 98 },
    }),
  );
  play(0.5);
  expect([textOf('text_charge'), ...days()]).toEqual(['累计充值：98', false, false, false, false]);
});

test('each gift on offer has its own time left, and goes when that is over', async () => {
  const time = ask.serverTime() - 60;
  activities.setData({ limitedDB: { 2401: { num: 1, time }, 2421: { num: 1, time: time - 6.5 * DAY } } });
  await open('limitgift', 23);
  const clocks = allOf(engine.root, clock).map(({ text_time }) => text_time.text);
  expect(clocks).toEqual([expect.stringMatching('最早截止：11:5'), expect.stringMatching(/^11:5/), '6天']);

  // The countdown removes gifts without a message from the servers.
  const ending = (seconds: number) => ({ num: 1, time: ask.serverTime() - 7 * DAY + seconds });
  activities.setData({ limitedDB: { 2401: ending(3), 2421: ending(6) } });
  const left = () => {
    play(4);
    return allOf(engine.root, clock).length;
  };
  expect([left(), left()]).toEqual([2, 0]);
});

test('events for recharges on several days share a popup, and what can be claimed stands first', async () => {
  const [now, then] = [0, 7].map((days) => momentText(ask.serverTime() + days * DAY));
  const event = (activity: number) =>
    ({ activity, tp: 114, start_time: now, to_end_time: then, podium_deadline: then }) as ActivityControlRecord;
  activities.setControlConfig({ 1: event(1), 2: event(2) });
  const row = { day_num: 1, Recharge_number: 30, number_of_times: 1, userLv: 1 };
  activities.setCaseConfig({ 1: { 1: row }, 2: { 1: { ...row, Recharge_number: 6 } } });
  activities.setData({ activityDB: { 1: { topup: { 1: 30 }, received: { 1: 1 } }, 2: { topup: { 1: 30 } } } });
  const waits = await open('rechargeagaintip', 114);
  const claim = vi.spyOn(Server.ActivityDaily, 'takeTopupAccuSignInReward').mockReturnValue(true);
  press('btn_draw');
  expect([waits(), claim.mock.calls]).toEqual([true, [[2, 1, 0]]]);
  // A claimed row still shows the amount that it asked for.
  expect(allOf(engine.root, progressrow).map((row) => row.text_title.text.match(/满\d+元/)?.[0])).toEqual([
    '满6元',
    '满30元',
  ]);
});

test('a list stays where it is scrolled to while the servers tell something', async () => {
  const end = momentText(ask.serverTime() + DAY);
  activities.setControlConfig({ 1: { activity: 1, tp: 25, to_end_time: end } as ActivityControlRecord });
  activities.setCaseConfig({ 1: Object.fromEntries([6, 30, 68, 98].map((yuan) => [yuan, { Recharge_number: yuan }])) });
  await open('dailyrechargetip', 25);
  const list = find('lv_rows')!.getComponent(ScrollView)!;
  list.scrollToBottom();
  const { y } = list.offset;
  await client.give(PAID_DIAMOND);
  play(0.1);
  expect([y > 0, list.offset.y]).toEqual([true, y]);
});
