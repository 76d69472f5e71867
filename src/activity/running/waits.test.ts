import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { isDailyTaskPrize } from '#activity/missions/prizes';
import { activitymamanager } from '#activity/running/activitymamanager';
import { isActivityPrize, isActivityPrizeByActID } from '#activity/running/waits';
import { isSevenDayPrize } from '#activity/sevenday/seventasks';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { FATE_LOT } from '#data/goods';
import { endRole } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { DAY, HOUR, momentText } from '#data/tools/calendar';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, ActivityDailyRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

import.meta.glob(['/src/activity/*/register.ts', '/src/shop/vip/register.ts'], { eager: true });
const activities = activitymamanager.instance;
const NOW = Date.parse('2026-03-01T00:30+08:00') / 1000;
const ID = 7;
const items: Record<number, number> = {};

const { serverTime, roleVo, vipLevel } = ask;
beforeEach(() => {
  Object.assign(ask, { serverTime: () => NOW, roleVo: () => ({ level: 30 }), vipLevel: () => 4 });
  vi.spyOn(clientdb.instance, 'getDataByID').mockImplementation((id) => ({ getCount: () => items[id] ?? 0 }) as never);
  vi.spyOn(playerdata.instance, 'getMyVipLevel').mockReturnValue(4);
});
afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(ask, { serverTime, roleVo, vipLevel });
  commondefine.IS_SHARE_VIEW = false;
  endRole();
});

function run(tp: number, rows: object = {}, daily: ActivityDailyRecord = {}, extras: object = {}): boolean {
  const control = { activity: ID, tp, indexType: 101, extra: 3, to_end_time: momentText(NOW + 5.5 * DAY) };
  activities.setControlConfig({ [ID]: control as ActivityControlRecord });
  activities.setCaseConfig({ [ID]: rows });
  activities.setExtraConfig({ 3: extras });
  activities.setDailyDB(daily);
  return isActivityPrizeByActID(tp, ID);
}
const did = (record: object): ActivityDailyRecord => ({ activityDB: { [ID]: record } });
const bought = (record: object): ActivityDailyRecord => ({ topupDB: { [ID]: record } });

const month = { 1: { number_days: 1, Display: 3 }, 2: { number_days: 13, Display: 1 } };
const amount = { 1: { number_1: 1, Recharge_number: 100, number_of_times: 2, userLv: 1 } };
const track = { 1: { number_1: 1, itemNum: 50, condNum: 60 } };
const spent = { 1: { number_1: 1, condParam: 5 } };
const draws = { draw_item_id: { value: '41007' }, draw_one_cost: { value: '1' }, draw_ten_cost: { value: '10' } };

test.each<[string, boolean, number, object?, ActivityDailyRecord?, object?]>([
  ['a sign-in without a record', false, 1, month],
  ['a player who never signed in', true, 1, month, did({ checkNormal: 12 })],
  ['a gift of later months on the first day', false, 1, month, did({ checkNormal: 0 })],
  ['the second month, two days later', true, 1, month, did({ checkNormal: 30, normalTime: NOW - 2 * DAY })],
  ['signed in today', false, 1, month, did({ checkNormal: 12, normalTime: NOW })],
  ['a login gift left out', true, 2, { 1: { number: 1 }, 2: { number: 2 } }, did({ day: 3, take: [1] })],
  [
    'all login gifts taken, in any order',
    false,
    2,
    { 1: { number: 1 }, 3: { number: 3 } },
    did({ day: 3, take: [3, 1] }),
  ],
  ['a second recharge of the same amount', true, 3, amount, did({ complete: { 100: 2 }, awardNum: { 1: 1 } })],
  ['each recharge paid', false, 3, amount, did({ complete: { 100: 2 }, awardNum: { 1: 2 } })],
  ['one more than ever pay', false, 3, amount, did({ complete: { 100: 3 }, awardNum: { 1: 2 } })],
  ['a sum of recharges', true, 4, amount, did({ accu: 100, awardNum: {} })],
  ['a sum whose reward is taken', false, 4, amount, did({ accu: 100, awardNum: { 1: 1 } })],
  ['a sum for higher levels', false, 4, { 1: { ...amount[1], userLv: 60 } }, did({ accu: 100, awardNum: {} })],
  ['an exchange shop', false, 5, {}, did({})],
  ['a count reached', true, 6, { 1: { number_1: 1, number: 5 } }, did({ 1: { accu: 5 } })],
  ['a count whose reward is taken', false, 6, { 1: { number_1: 1, number: 5 } }, did({ 1: { accu: 9, awardNum: 1 } })],
  ['packs never looked at', true, 16, { 1: { giftId: 5 } }],
  ['a free pack', true, 21, { 1: { giftId: 5 } }, bought({})],
  ['a free pack that was taken', false, 22, { 1: { giftId: 5 } }, bought({ package: { 1: 1 } })],
  ['a free pack for higher levels', false, 22, { 1: { giftId: 5, userLv: 60, vipLevel: 15 } }, bought({})],
  ['a pack for money', false, 16, { 1: { giftId: 6 } }, bought({})],
  ['a level reached', true, 17, { 1: { level: 20 } }, did({ level: 30 })],
  ['the free track', true, 18, track, did({ accu: 50, state: 0 })],
  ['the paid track, locked', false, 33, track, did({ accu: 50, state: 0, awardNum: { 1: 1 } })],
  ['the paid track', true, 33, track, did({ accu: 50, state: 1, awardNum: { 1: 1 } })],
  ['missions have a column of their own', false, 320, track, did({ accu: 59, state: 1 })],
  [
    'a card’s claim of yesterday evening',
    true,
    19,
    {},
    { monthDB: { 1: { total: 98, actDay: 9, useDay: NOW - HOUR } } },
  ],
  ['a card’s claim of today', false, 29, {}, { monthDB: { 2: { total: 98, actDay: 9, useDay: NOW - 60 } } }],
  ['a card that has run out', false, 19, {}, { monthDB: { 1: { total: 30, actDay: 0, useDay: 0 } } }],
  ['a limited gift', true, 23],
  [
    'daily recharges go by the key of the row',
    true,
    25,
    { 2: { Recharge_number: 30 } },
    did({ accu: 30, awardNum: { 1: 1 } }),
  ],
  ['seven gifts in eight days', false, 26, { 1: {}, 2: {} }, did({ day: 3, take: [1, 2] })],
  ['a month fund, last paid yesterday', true, 31, {}, did({ buy_time: 1, reward_time: NOW - HOUR })],
  ['daily choice, an empty record', true, 37, {}, { topupDB: { [ID]: [] } }],
  ['daily choice, taken', false, 37, {}, bought({ reward: 1 })],
  ['a VIP level’s award', true, 100, { 1: { vip: 4 } }, { actVipDB: { vipDaily: 255, vipWeekly: [] } as never }],
  ['a mine with a dig left', true, 104, {}, { goldMineDB: { digNum: 2 } as never }],
  [
    'a lottery’s score',
    true,
    115,
    {},
    did({ score: 20, rewarded: {} }),
    { 1: { rewardType: 1, number_1: 1, param1: 20 } },
  ],
  [
    'a lottery’s score taken',
    false,
    115,
    {},
    did({ score: 20, rewarded: { 9: 1 } }),
    { 1: { rewardType: 1, number_1: 1, param1: 20 } },
  ],
  ['exactly one draw’s price is none to tell of', false, 303, draws],
  ['a theme’s goal', true, 304, { 1: { number_1: 1, number: 5 } }, { themeDB: { [ID]: { 1: { v: 5, s: 1 } } } }],
  [
    'a theme’s goal, claimed',
    false,
    304,
    { 1: { number_1: 1, number: 5 } },
    { themeDB: { [ID]: { 1: { v: 5, s: 2 } } } },
  ],
  ['too little spent for the fund', false, 309, spent, did({ accu: 9, value: 5 }), { 1: { costNum: 10 } }],
  ['enough spent for it', true, 309, spent, did({ accu: 10, value: 5 }), { 1: { costNum: 10 } }],
  ['something to share', true, 600, { 1: {} }, did({ count: 1, get_flag: 0 })],
  ['friends invited', true, 601, { 1: {} }, did({ status: { 2: 1 } })],
  ['a kind without a rule', false, 7000],
])('%s: %s', (_, waits, tp, rows, daily, extras) => {
  items[FATE_LOT] = 1;
  clientdb.instance.setServerCfg({
    giftPack: [
      { ID: 5, cost: 1 },
      { ID: 6, cost: 2 },
    ],
    topupgiftpack: { 1: { ID: 1, cost: 0 }, 2: { ID: 2, cost: 30 } },
  });
  expect(run(tp, rows, daily, extras)).toBe(waits);
  expect([isActivityPrize(), isActivityPrize(101), isActivityPrize(102)]).toEqual([waits, waits, false]);
});

test('a wheel waits for its turns, then for its last award', () => {
  const turned = (num: number, award: number, lastAward: number) => {
    activities.setTurnDB({ [ID]: { num, award: Array(award).fill(1), lastAward } });
    return run(24);
  };
  expect([turned(1, 3, 0), turned(0, 3, 0), turned(3, 16, 0), turned(3, 16, 5)]).toEqual([true, false, true, false]);
});

test('a recharge event asks for more each time', () => {
  const row = { userLv: 10, day_num: 2, Recharge_number: 30, number_of_times: 2 };
  const waits = (topup: number[], times: number) => run(114, { 1: row }, did({ topup, received: { 2: times } }));
  expect([waits([30, 30], 0), waits([30, 98], 1), waits([60, 98], 1), waits([98, 98], 2)]).toEqual([
    true,
    false,
    true,
    false,
  ]);
});

test('a record that has to be asked for is asked for once', () => {
  const query = vi.fn(() => true);
  Object.assign(Server, { ActivityPuzzle: { query } });
  expect([run(32), run(32), query.mock.calls]).toEqual([false, false, [[ID]]]);
  eventmanager.getInstance().emit(UI_EVT.LOAD_ENTER_GAME);
  run(32);
  expect(query).toHaveBeenCalledTimes(2);
  activities.setPuzzleDB({ 1: { id: 4, lock: 0 }, 2: { id: 4, lock: 1 } });
  expect(run(32)).toBe(true);
});

test('an activity without a popup of its own opens the hub', () => {
  const hub = vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockImplementation(() => {});
  for (const tp of [112, 5]) tipsmanager.instance.showActivityTipByTP({ tp } as ActivityControlRecord);
  expect(hub.mock.calls).toEqual([[SYS_VIEW_ENUM.DAILY_ACTIVITY, { tp: 5 }]]);
});

test('tabs of the recharge screen', () => {
  const systems = systemmanager.instance;
  vi.spyOn(systems, 'isOpenSys').mockReturnValue(true);
  const vip = (vipDaily: number, ...vipWeekly: number[]) => {
    run(100, {}, { actVipDB: { vipDaily, vipWeekly } as never, topupDB: { 230001: { package: {} } } });
    return [0, 1, 2, 3].map((page) => systems.isRedPoint(SYS_VIEW_ENUM.RECHARGE, { page }));
  };
  expect([vip(4, 0), vip(4, 5), vip(255, 0)]).toEqual([
    [false, false, false, false],
    [true, false, true, false],
    [true, false, true, false],
  ]);
});

test('a seven-day event tells of the days that have come, and of its boxes', () => {
  const waits = (data: object, percent = 0) => {
    run(0, {}, {}, { 1: { progress: 20 } });
    activities.setSeverActivity({ sevenDB: { [ID]: { data: data as never, percent, award: {} } } });
    return isSevenDayPrize(ID, 3);
  };
  const ready = { v: 1, s: 1 };
  expect([waits({ 20101: ready }), waits({ 30101: ready }), waits({}, 20)]).toEqual([true, false, true]);
});

test('missions tell of boxes and of what is done', () => {
  clientdb.instance.setServerCfg({
    activitymissionscore: [1, 2].flatMap((index) =>
      [1, 31].map((levelMin, band) => ({
        ID: band * 10 + index,
        index,
        levelMin,
        levelMax: levelMin + 29,
        score: 30 * index,
      })),
    ),
    activitymission: { 5: { ID: 5, levelMin: 20, levelMax: 99 } },
  });
  const waits = (record: object) => {
    activities.setDailyMissonData({ level: 30, ...record });
    return [0, 1, undefined].map(isDailyTaskPrize);
  };
  expect(waits({ score: 30 })).toEqual([true, false, true]);
  // The box was taken before the level rose.
  expect(waits({ level: 31, score: 30, box: [1] })).toEqual([false, false, false]);
  expect(waits({ data: { 5: { s: 1 }, 6: { s: 1 } } })).toEqual([true, false, true]);
  expect(waits({ data: { 6: { s: 1 } } })).toEqual([false, false, false]);
  activities.setDailyAchieve({ data: { 9: { v: 1, s: 1 } } });
  expect(waits({})).toEqual([false, true, true]);
  activities.updateDailyAchieve({ completed: [9] });
  expect(waits({})).toEqual([false, false, false]);
});
