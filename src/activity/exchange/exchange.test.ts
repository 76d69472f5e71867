import { afterAll, beforeAll, expect, test } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startClient, type TestClient } from '#channel/testclient';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';

const [ID, SAND, STAR] = [13001, 45009, 40103];
let client: TestClient;

beforeAll(async () => {
  client = await startClient();
});
afterAll(() => client.end());

test('one of several things is chosen and paid, so many times', async () => {
  await client.enter('trader');
  await client.give(43101, 1_500_000);
  client.servers.control.moveClock(8 * 86_400);
  await client.ask(() => {});
  const before = countOf(STAR);
  const trade = async (choice: number) => {
    const [refusal] = await client.ask(() => Server.ActivityDaily.exchangeObject(ID, 1, choice));
    return refusal ? 'refused' : [countOf(SAND), countOf(STAR) - before];
  };
  expect(await trade(STAR)).toBe('refused');
  await client.give(SAND, 100);
  expect([await trade(0), await trade(STAR)]).toEqual(['refused', [80, 30]]);
  for (let i = 0; i < 3; i++) await trade(STAR);
  expect([await trade(STAR), activitymamanager.instance.getActivityDB()[ID]]).toEqual(['refused', { 1: 4 }]);
});
