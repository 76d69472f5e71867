import { beforeEach, expect, test, vi } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { toRewardCoupons } from '#activity/running/coupons';
import { sdkmanager } from '#channel/sdkmanager';
import { startClient } from '#channel/testclient';
import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND, FATE_LOT } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { DAY, momentText } from '#data/tools/calendar';
import { faqimanager } from '#growth/instruments/faqimanager';
import { features } from '#main/features';
import { Server } from '#net/link/csdefmanager';
import { getTextByErrorCode } from '#net/link/errorcodedef';
import type { ActivityControlRecord } from '#net/link/protocol';
import { runAlways } from '#server/testclient';
import { tipsmanager } from '#ui/popups/tipsmanager';

runAlways(10201);

const activities = activitymamanager.instance;

const client = await startClient();
beforeEach(() => client.enter('lin'));

/** Runs these activities, by their ids. */
const run = (records: Record<number, Partial<ActivityControlRecord>>) =>
  activities.setControlConfig(
    Object.fromEntries(
      Object.entries(records).map(([id, one]) => [id, { activity: Number(id), ...one } as ActivityControlRecord]),
    ),
  );
const ids = (list: readonly { activity: number }[]) => list.map(({ activity }) => activity);
const push = (module: string, message: string, data: object) =>
  client.ask(() => client.servers.control.push('lin', module, message, data));

test('a pool of instruments runs for a role’s first week, and pays for draws', async () => {
  const [pool] = activities.getAllActivityConfigByTp(321);
  expect(pool).toMatchObject({ activity: 32101, time_type: 1 });
  const { gachaPull, takeGachaExtReward } = Server.Faqi;
  expect(await client.ask(() => gachaPull(pool.activity, 10))).toEqual([text(108005)]);

  await client.give(DIAMOND, 50_000);
  await client.ask(() => Array.from({ length: 50 }, () => gachaPull(-1, 10)));
  expect(faqimanager.instance.cardPoolLv).toBe(3);
  await client.give(FATE_LOT, 10);
  expect(faqimanager.instance.isDrawRed()).toBe(true);
  await client.ask(() => gachaPull(pool.activity, 10));
  expect([activities.getActivityDB()[pool.activity], faqimanager.instance.isDrawRed()]).toEqual([
    { prog: 10, extReward: [10] },
    false,
  ]);
  await client.ask(() => takeGachaExtReward(pool.activity, 10));
  const { rewardId, rewardNum } = activities.getActivityExtraConfig(pool.extra)[10];
  expect([
    activities.getActivityDB()[pool.activity].extReward,
    clientdb.instance.getDataByID(rewardId)?.getCount(),
  ]).toEqual([[], rewardNum]);
  expect(await client.ask(() => takeGachaExtReward(pool.activity, 10))).toEqual([text(433029)]);

  client.servers.control.moveClock(8 * DAY);
  await client.enter('lin');
  expect(activities.getAllActivityConfigByTp(321)).toEqual([]);
  client.servers.control.moveClock(-8 * DAY);
});

test('a login gift is seen, then told of; tomorrow there is the next, and after a round the first again', async () => {
  await client.enter('mei');
  const claim = (day: number) => client.ask(() => Server.ActivityDaily.takeLoginGift(10201, day));
  const told: unknown[] = [];
  const bus = eventmanager.getInstance();
  const showGetRewardTip = vi.spyOn(tipsmanager.instance, 'showGetRewardTip').mockImplementation((drops) => {
    if (drops) told.push(drops);
  });
  const hears = bus.on(NET_EVT.ACTIVITY_TAKE_LOGIN_GIFT, () => told.push(activities.getActivityDB()[10201]), told);
  await claim(1);
  expect(told).toEqual([expect.arrayContaining([{ objectID: DIAMOND, objectCount: 30 }]), { day: 1, take: [1] }]);
  expect([await claim(1), await claim(2)]).toEqual(
    ['activity_login_gift_dup', 'activity_mission_not_completed'].map((code) => [getTextByErrorCode(code)]),
  );
  const days = async (count: number) => {
    await client.pass(count * DAY);
    await client.ask(() => Server.ActivityDaily.queryDailyDB());
    return activities.getActivityDB()[10201];
  };
  expect([await days(1), await days(6)]).toEqual([
    { day: 2, take: [1] },
    { day: 1, take: [] },
  ]);
  await days(-7);
  bus.off(hears);
  showGetRewardTip.mockRestore();
});

test('activities stand in groups, rows and banners, as far as the player may see them', () => {
  run({
    7: { indexType: 102, VIPlevel: 0 },
    3: { indexType: 102 },
    5: { indexType: 102, VIPlevel: 3, indexType2: 2 },
    9: { indexType: 101, VIPlevel: 0, needLevel: 50, indexType2: 1 },
    8: { indexType: 101, needLevel: 1, indexType2: 1 },
    4: { indexType: 201, bianhao: 2, indexType2: 2 },
    6: { indexType: 205, bianhao: 1 },
  });
  expect([102, 101].map((group) => ids(activities.getActivityConfigByIndexType(group)))).toEqual([[3, 7], [8]]);
  expect(ids(activities.getShowMarketList())).toEqual([8, 4, 5]);
  expect([1, 2, 3].map((row) => features.activities(row).map(({ activity }) => activity))).toEqual([
    [8, 3, 5, 7],
    [6, 4],
    [],
  ]);
});

test('a button counts down to the end, and then to that of the claims', () => {
  const now = ask.serverTime();
  const lasts = (end: number, claims: number) => {
    const [to_end_time, podium_deadline] = [end, claims].map((days) => momentText(now + days * DAY));
    run({ 1: { indexType: 100, time_type: 1, to_end_time, podium_deadline } });
    return features.activities(1)[0].endsAt! - now;
  };
  expect([lasts(1, 8), lasts(-1, 6)]).toEqual([DAY, 6 * DAY]);
});

test('an activity is open from its level on, one without a level never', () => {
  run({ 1: { tp: 7000 }, 2: { tp: 44, needLevel: 1 }, 3: { tp: 45, needLevel: 99 } });
  expect([activities.isDrawItemOpen(), ...[44, 45, 46].map((tp) => activities.isActivityOpen(tp))]).toEqual([
    false,
    true,
    false,
    false,
  ]);
});

test('an activity without a pool leaves the other pools open', () => {
  run({ 1: { tp: 321 } });
  expect(faqimanager.instance.limitedPools()).toEqual([]);
});

test('limited gifts are for sale until their time has run out, and new ones are told', async () => {
  run({
    1: { tp: 23, indexType: 201, bianhao: 1 },
    2: { tp: 23, indexType: 201, bianhao: 2 },
    3: { tp: 34, indexType: 202, bianhao: 3 },
  });
  const buttons = () => ids(activities.getMainIcon(2));
  expect(buttons()).toEqual([]);
  await push('ActivityConfig', 'onSetActivityAnywayConfig', {
    giftPack: { 11: { ID: '11', stayTimes: 600 }, 13: { ID: 13, stayTimes: 600 }, 15: { ID: 15 } },
  });
  const now = ask.serverTime();
  const daily = (limitedDB: object) => push('ActivityDaily', 'onUpdateDailyDB', { limitedDB });
  await daily({ 11: { num: 2, time: now }, 12: { num: 0, time: now }, 13: { num: 1, time: now - 600 } });
  expect([activities.limitedTip, activities.getLimitedDB(), buttons()]).toEqual([
    2,
    [{ id: 11, num: 2, time: now }],
    [1],
  ]);
  await daily({ 11: { num: 3, time: now }, 14: { num: 1, time: now }, 15: { num: 1, time: now - DAY } });
  expect([activities.limitedTip, activities.getLimitedDB().map(({ id }) => id)]).toEqual([3, [11, 15]]);

  activities.setCaseConfig({ 3: { 1: { giftId: 5, price: 6 }, 2: { giftId: 8 } } });
  await push('ActivityDaily', 'onUpdateDailyDB', {
    limitedOnceDB: { 5: { num: 1, time: now }, 8: { num: 0, time: now } },
  });
  expect([activities.getLimitedOnceDB(), buttons()]).toEqual([[{ giftId: 5, price: 6, num: 1, time: now }], [1, 3]]);
});

test('updates of tasks and events change what they name', async () => {
  const task = { v: 1, s: 1 };
  await push('ActivitySeven', 'onSetSevenDB', {
    sevenDB: { 17: { data: { 20305: task, 20401: task, 10301: task }, percent: 40, award: { 1: 1 } } },
  });
  expect(activities.getSevenDayActivity(17, 2, 3)).toEqual({ 20305: task });
  activities.setExtraConfig({ 4: { 1: { progress: 20 }, 2: { progress: 40 }, 3: { progress: 60 } } });
  expect([1, 2, 3, 4].map((box) => activities.getSevenActivityProgressByID(17, 4, box))).toEqual([3, 2, 1, 1]);

  await push('ActivityTurn', 'onSetTurnDB', { 24: { num: 3, award: [5, 2], lastAward: 0 } });
  await push('ActivityTurn', 'onUpdateTurnDB', { 24: { num: 2, award: [7] } });
  expect(activities.getTurnDB(24)).toEqual({ num: 2, award: [7, 2], lastAward: 0 });

  activities.updatePuzzleDB({ 1: 1 });
  activities.setPuzzleDB({ ...activities.getPuzzleDB(), 1: { id: 9, lock: 0 }, 2: { id: 8, lock: 0 } });
  activities.updatePuzzleDB({ 1: 1, 2: { id: 7, lock: 0 } });
  expect(activities.getPuzzleDB()).toEqual({ 1: { id: 9, lock: 1 }, 2: { id: 7, lock: 0 } });

  await push('ActivityMission', 'onSetMissionDB', { score: 10, box: [1] });
  await push('ActivityMission', 'onUpdateMissionDB', { score: 20 });
  expect(activities.getDailyData().missionDB).toEqual({ score: 20, box: [1] });
  await client.enter('mei');
  expect([activities.getDailyData().missionDB.score, activities.getTurnDB(24)]).toEqual([0, undefined]);
});

test('the configuration is asked for again after seconds, and on another day', () => {
  const { serverTime } = ask;
  const noon = Date.parse('2024-03-05T12:00+08:00') / 1000;
  const isStale = (asked: number, now: number) => {
    ask.serverTime = () => asked;
    activities.setQueryActivityConfigTimestamp();
    ask.serverTime = () => now;
    return activities.needRefreshQueryActivityConfig();
  };
  const midnight = noon + 43_200;
  expect([isStale(noon, noon + 5), isStale(noon, noon + 8), isStale(midnight - 1, midnight + 1)]).toEqual([
    false,
    true,
    true,
  ]);
  ask.serverTime = serverTime;
});

test('coupons of the link that led here are claimed once', async () => {
  const launch = { query: { act: 'coupons' as string | null } };
  vi.spyOn(sdkmanager.instance, 'getLauncherData').mockReturnValue(launch);
  const claim = vi.spyOn(Server.ActivityDaily, 'takeCouponsEnterReward').mockReturnValue(true);
  claim.mockReturnValueOnce(false);
  toRewardCoupons();
  run({ 60: { tp: 604 } });
  for (let look = 0; look < 3; look++) toRewardCoupons();
  expect(claim.mock.calls).toEqual([
    [60, 1],
    [60, 1],
  ]);
  launch.query.act = 'coupons';
  activities.setData({ activityDB: { 60: { 1: 1 } } });
  expect(await client.ask(toRewardCoupons)).toEqual([text(400672)]);
  expect(claim).toHaveBeenCalledTimes(2);
});
