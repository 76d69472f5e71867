import { afterAll, expect, test } from 'vitest';
import { DIAMOND, EXPERIENCE, GOLD, SMALL_STAMINA_PILL, STAMINA } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import type { AchieveRecord, MissionRecord, SevenRecord } from '#net/link/protocol';
import { startServers } from '#server/main';
import { PlainClient } from '#server/testclient';

/** The event of the first week. */
const WEEK = 10301;

const servers = await startServers();
afterAll(() => servers.close());

/** The last record of a kind that a client got. */
const told = (client: PlainClient, kind: string) =>
  client.messages.findLast(({ name }) => name.endsWith(`on${kind}`) || name.endsWith(`onUpdate${kind.slice(3)}`))!.data;

/** What claims bring, one after another: the first object of each, or why there is none. */
async function take(client: PlainClient, request: string, ...ids: number[]): Promise<unknown[]> {
  const [module, name, ...values] = request.split(' ');
  const found: unknown[] = [];
  for (const id of ids) {
    const { data } = (await client.ask(module, name, ...values.map(Number), id, 0)).at(-1)!;
    found.push(typeof data === 'string' ? data : (data as { dropData: { objectID: number }[] }).dropData[0].objectID);
  }
  return found;
}

async function win(client: PlainClient, account: string, ...stages: number[]): Promise<void> {
  for (const stage of stages) {
    servers.control.give(account, STAMINA, 20);
    await client.ask('MainLine', 'callStart', stage);
    servers.control.playOn(90);
    await client.ask('MainLine', 'callSettlement', stage, 10_000, 1, 9);
  }
}

test('a day of missions opens each box once, and the next day begins anew', async () => {
  const client = await PlainClient.enter(servers, 'missions');
  const today = () => told(client, 'SetMissionDB') as MissionRecord;
  const missions = (...ids: number[]) => take(client, 'ActivityMission takeAward', ...ids);
  const boxes = (...ids: number[]) => take(client, 'ActivityMission takeBox', ...ids);

  const notYet = 'activity_mission_not_completed';
  expect(await missions(1)).toEqual([notYet]);
  await win(client, 'missions', 1);
  expect(today().data).toMatchObject({ 1: { v: 1, s: 1 }, 2: { v: 0, s: 0 } });
  // A request that is sent again gets the same answer.
  expect(await missions(1, 1, 2)).toEqual([DIAMOND, DIAMOND, notYet]);
  await win(client, 'missions', 1, 1, 1, 1, 1);
  await client.ask('Onhook', 'speedAward');
  // The first claim brings the rewards of all finished missions.
  expect(await missions(2, 12, 13)).toEqual([DIAMOND, DIAMOND, DIAMOND]);
  expect(today()).toMatchObject({ score: 65, data: { 12: { v: 3, s: 2 }, 13: { v: 6, s: 2 } } });
  expect(await boxes(1030, 1060, 1090)).toEqual([EXPERIENCE, EXPERIENCE, 'activity_mission_box_score']);
  // In the next range of levels, boxes that were opened before count as opened.
  servers.control.give('missions', EXPERIENCE, 3_000_000);
  expect(await boxes(31030, 1060)).toEqual(['activity_mission_box_dup', 'activity_mission_box_level']);

  servers.control.moveClock(DAY);
  await client.settle();
  expect(today()).toMatchObject({
    score: 0,
    box: [],
    data: { 1: { v: 0, s: 0 }, 2: { v: 0, s: 0 }, 13: { v: 0, s: 0 } },
  });
});

test('an achievement leads to the next of its series', async () => {
  const client = await PlainClient.enter(servers, 'achiever');
  const claim = (...ids: number[]) => take(client, 'ActivityAchieve takeAward', ...ids);
  const notYet = 'activity_achieve_not_completed';
  const [first, second] = [201, 202];
  expect(await claim(first)).toEqual([notYet]);
  servers.control.give('achiever', EXPERIENCE, 1_000_000);
  expect(await claim(second, first, first, second)).toEqual([notYet, DIAMOND, notYet, DIAMOND]);
  const { completed, data } = told(client, 'SetAchieveDB') as AchieveRecord;
  expect([completed, data[first], data[203]]).toEqual([[first, second], undefined, { v: expect.any(Number), s: 0 }]);
});

test('the first week opens day by day, sells once, and rewards what was done in all', async () => {
  const client = await PlainClient.enter(servers, 'seven');
  const week = () => (told(client, 'SetSevenDB') as { sevenDB: Record<string, SevenRecord> }).sevenDB[WEEK];
  const tasks = (...ids: number[]) => take(client, `ActivitySeven takeAward ${WEEK}`, ...ids);
  const offers = (...ids: number[]) => take(client, `ActivitySeven buyHalf ${WEEK}`, ...ids);
  const boxes = (...ids: number[]) => take(client, `ActivitySeven progressAward ${WEEK}`, ...ids);
  const [notYet, again] = ['activity_seven_award_not_complete', 'activity_seven_award_not_dup'];

  await win(client, 'seven', 1, 2, 3, 4, 5, 6, 7, 8, 9, 10);
  expect(await tasks(10101, 10101, 10203, 20301)).toEqual([DIAMOND, again, notYet, notYet]);
  expect(await offers(10403, 10402, 10402, 20401, 10101)).toEqual([
    'activity_vip_buy_level',
    SMALL_STAMINA_PILL,
    'activity_seven_award_buy_dup',
    'activity_seven_award_buy_time',
    'activity_seven_award_buy_type',
  ]);
  expect(await boxes(1)).toEqual([notYet]);
  expect(week().data).toMatchObject({ 10101: { s: 2 }, 10301: { v: 3, s: 1 }, 10402: { s: 2 }, 20301: { s: 1 } });

  servers.control.moveClock(DAY);
  await client.ask('Pet', 'upgrade', 1, 5);
  // Tasks count only the steps that the player could pay for.
  expect(week().data[10201]).toEqual({ v: 1, s: 0 });
  await client.ask('Faqi', 'gachaPull', -1, 10);
  await client.ask('Equip', 'enhance', 1, 10);
  servers.control.give('seven', EXPERIENCE, 200_000);
  for (let journey = 0; journey < 4; journey++) {
    await client.ask('Onhook', 'hookAward');
    servers.control.moveClock(60);
  }
  await tasks(10102, 10103, 10202, 10203, 10301, 10302, 10303, 20101, 20102, 20103, 20301, 20302);
  expect(week().percent).toBe(21);
  expect(await boxes(1, 1, 2)).toEqual([DIAMOND, again, notYet]);
});

test('what was earned in the first week can be claimed until day 10', async () => {
  const client = await PlainClient.enter(servers, 'late');
  const claim = (...ids: number[]) => take(client, `ActivitySeven takeAward ${WEEK}`, ...ids);
  await win(client, 'late', 1, 2, 3, 4);
  servers.control.moveClock(7 * DAY);
  await win(client, 'late', 5);
  expect(await claim(10301, 10302, 20101)).toEqual([GOLD, ...Array(2).fill('activity_seven_award_not_complete')]);
  servers.control.moveClock(2 * DAY);
  expect(await claim(10101)).toEqual([DIAMOND]);
  servers.control.moveClock(DAY);
  expect(await claim(10101)).toEqual(['activity_close']);
});
