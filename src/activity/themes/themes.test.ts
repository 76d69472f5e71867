import { beforeAll, expect, test } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startPlayer } from '#channel/testclient';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { EXPERIENCE, FAIR_TICKET } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { Server } from '#net/link/csdefmanager';
import type { ThemeRanking } from '#net/link/protocol';
import { countOf } from '#ui/icons/recordof';

const [GOALS, DRAW, STORE] = [30401, 30301, 30601];
const ROBE = 46203;
const days = (count: number) => client.pass(count * DAY);
const activities = activitymamanager.instance;

const client = await startPlayer('guest');
beforeAll(async () => {
  await client.give(EXPERIENCE, 1_500_000);
  await days(7);
});

test('goals are counted, pay once, and one of them counts the others', async () => {
  for (let victory = 0; victory < 20; victory++) {
    await client.ask(() => Server.Player.buyHp());
    await client.win();
  }
  const claim = async (row: number) => {
    const [refusal] = await client.ask(() => Server.ThemeAct.takeThemeAward(GOALS, row));
    return refusal ? 'refused' : countOf(FAIR_TICKET);
  };
  expect([await claim(5), await claim(5), await claim(6)]).toEqual([3, 'refused', 'refused']);
  expect(activities.getThemeDB()[GOALS]).toMatchObject({ 1: { v: 1, s: 0 }, 5: { v: 20, s: 2 }, 6: { v: 20, s: 0 } });
});

test('tickets are drawn with, and buy a fashion once for good', async () => {
  await client.give(FAIR_TICKET, 300);
  const before = countOf(FAIR_TICKET);
  await client.ask(() => Server.ThemeAct.drawLimited(DRAW, 1));
  expect(countOf(FAIR_TICKET)).toBe(before - 10);
  const robe = () =>
    Object.values(activities.getActivityCaseConfig(STORE)).find(({ rewardid1 }) => rewardid1 === ROBE)!.number_1;
  const buy = async () => (await client.ask(() => Server.ActivityDaily.exchangeObject(STORE, robe(), 0))).length;
  expect([await buy(), await buy()]).toEqual([0, 1]);
  const offers = Object.keys(activities.getActivityCaseConfig(STORE)).length;
  await days(14);
  expect([await buy(), Object.keys(activities.getActivityCaseConfig(STORE)).length - offers]).toEqual([1, 2]);
});

test('a page hears of its own ranking alone', async () => {
  const rankings: ThemeRanking[] = [];
  const heard = eventmanager.getInstance().on(`${NET_EVT.THEME_ACTIVITY_GETRANK}101`, (one) => rankings.push(one), {});
  await client.ask(() => Server.ThemeAct.getRank(102));
  await client.ask(() => Server.ThemeAct.getRank(101));
  eventmanager.getInstance().off(heard);
  expect(rankings).toHaveLength(1);
  const [{ rankArray, hots }] = rankings;
  const powers = rankArray.map((id) => hots[id].power);
  expect([powers.length, powers]).toEqual([50, [...powers].sort((a, b) => b - a)]);
});
