import { afterAll, beforeAll, expect, test } from 'vitest';
import { diamondGoods } from '#assets/res/config/balance/goods';
import { DIAMOND, EXPERIENCE, LANTERN, PAID_DIAMOND } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { type Activity, calendar, roundAt } from '#server/activitykinds/calendar';
import { type Servers, startServers } from '#server/main';
import { PlainClient, runAlways } from '#server/testclient';

runAlways(10201, 11501, 2401);

let heard: unknown[] = [];
/** Runs on two of every four days, for players who have paid, and writes down all events that it gets. */
const diary: Activity = {
  control: { activity: 99, tp: 99, activity_name: '', VIPlevel: 1 },
  days: 2,
  every: 4,
  claimDays: 1,
  cases: {},
  newDay: () => void heard.push(['day']),
  levelUp: (role) => void heard.push(['level', role.record.level]),
  stageWon: () => void heard.push(['stage']),
  paid: (_role, _id, yuan) => void heard.push(['paid', yuan]),
  spent: (_role, _id, item, count) => void heard.push(['spent', item, count]),
  did: (_role, _id, deed, times) => void heard.push([deed, times]),
  ended: () => void heard.push(['ended']),
};

let servers: Servers;
beforeAll(async () => {
  calendar.push(diary);
  servers = await startServers();
});
afterAll(async () => {
  calendar.splice(calendar.indexOf(diary), 1);
  await servers.close();
});

test('an activity hears what its player does, whatever made it happen, while it runs', async () => {
  const client = await PlainClient.enter(servers, 'diarist');
  const hears = async (act: () => unknown) => {
    heard = [];
    await act();
    await client.settle();
    return heard;
  };
  const asks = (module: string, name: string, ...values: unknown[]) => hears(() => client.ask(module, name, ...values));
  const days = (count: number) => hears(() => servers.control.moveClock(count * DAY));

  expect(heard).toEqual([]);
  const [{ data }] = await client.ask('Topup', 'queryOrderID', 4100030, '');
  const { orderID } = data as { orderID: string };
  expect(await hears(() => fetch(`${servers.httpUrl}Pay?order=${orderID}`))).toEqual([['day'], ['paid', 30]]);
  expect(await hears(() => servers.control.give('diarist', EXPERIENCE, 1400))).toEqual([['level', 3]]);
  expect(await asks('Player', 'buyHp')).toEqual([
    ['spent', DIAMOND, 100],
    ['Player.buyHp', 1],
  ]);
  expect(await asks('Player', 'callPayDiamond2Diamond', 2)).toContainEqual(['spent', PAID_DIAMOND, 2]);
  expect(await asks('Player', 'modifyRoleFace', 999)).toEqual([]);
  await client.ask('MainLine', 'callStart', 1);
  servers.control.playOn(90);
  expect(await asks('MainLine', 'callSettlement', 1, 10_000, 1, 9)).toEqual([
    ['victory', 1],
    ['level', 4],
    ['stage'],
    ['MainLine.callSettlement', 1],
  ]);

  expect(await days(1)).toEqual([['day'], ['day of play', 1]]);
  // A day to claim, the end, and the next round.
  expect([await days(1), await days(1), await days(1)]).toEqual([[], [['ended']], [['day'], ['day of play', 1]]]);
});

test.each<[calendar: Partial<Activity>, starts: (number | undefined)[]]>([
  [{}, [1, 1, 1, 1, 1, 1, 1]],
  [{ days: 2 }, [1, 1, undefined, undefined, undefined, undefined, undefined]],
  [{ days: 2, every: 2 }, [1, 1, 3, 3, 5, 5, 7]],
  [{ from: 3, days: 1, every: 3 }, [undefined, undefined, 3, undefined, undefined, 6, undefined]],
  [{ from: 4 }, [undefined, undefined, undefined, 4, 4, 4, 4]],
])('rounds of %j', (when, starts) => {
  expect(
    [1, 2, 3, 4, 5, 6, 7].map((day) => roundAt({ ...diary, days: undefined, every: undefined, ...when }, day)),
  ).toEqual(starts);
});

test('popups that run on the same day have places of their own on the idle map', () => {
  // Pages of a hub may share a place; all others with the same place must not run on the same day.
  const popups = calendar.filter(
    ({ control: { indexType = 0 } }) => indexType && ![101, 102, 103, 104, 132, 9900].includes(indexType),
  );
  const clashes = Array.from({ length: 400 }, (_, i) => {
    const running = popups.filter((one) =>
      roundAt({ ...one, days: one.days && one.days + (one.claimDays ?? 0) }, i + 1),
    );
    const places = running.map(({ control }) => control.indexType);
    return running
      .filter((_, n) => places.indexOf(places[n]) < n)
      .map(({ control }) => `day ${i + 1}: ${control.activity_name}`);
  });
  expect(clashes.flat()).toEqual([]);
});

test('what an activity takes is sold to nobody who can’t see it', () => {
  const early = calendar.flatMap(({ control: { needLevel = 1 }, daily = [] }) =>
    diamondGoods.filter(({ id, level = 1 }) => daily.some(([item]) => item === id) && level < needLevel),
  );
  expect(early).toEqual([]);
});

test('gifts of each day come from the level on that opens their activity, and once a day', async () => {
  const client = await PlainClient.enter(servers, 'climber');
  const lanterns = async (act: () => void) => {
    act();
    await client.settle();
    const told = client.messages.findLast(
      ({ name, data }) => name === 'Item.onUpdateItemDB' && LANTERN in (data as object),
    );
    return (told?.data as Record<number, number>)?.[LANTERN] ?? 0;
  };
  const rise = (count: number) => () => servers.control.give('climber', EXPERIENCE, count);
  const pass = (days: number) => () => servers.control.moveClock(days * DAY);
  expect(await lanterns(pass(1))).toBe(0);
  expect([await lanterns(rise(1_000_000)), await lanterns(rise(1_000_000))]).toEqual([2, 2]);
  expect([await lanterns(pass(1)), await lanterns(pass(-1)), await lanterns(pass(1))]).toEqual([4, 4, 4]);
  expect(await lanterns(pass(1))).toBe(6);
});
