import { expect, test } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startClient } from '#channel/testclient';
import { EXPERIENCE, GOLD_SAND, STAR_STONE } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';

const ID = 13001;

const client = await startClient();

test('one of several things is chosen and paid, so many times', async () => {
  await client.enter('trader');
  await client.give(EXPERIENCE, 1_500_000);
  client.servers.control.moveClock(8 * DAY);
  await client.ask(() => {});
  const before = countOf(STAR_STONE);
  const trade = async (choice: number) => {
    const [refusal] = await client.ask(() => Server.ActivityDaily.exchangeObject(ID, 1, choice));
    return refusal ? 'refused' : [countOf(GOLD_SAND), countOf(STAR_STONE) - before];
  };
  expect(await trade(STAR_STONE)).toBe('refused');
  await client.give(GOLD_SAND, 100);
  expect([await trade(0), await trade(STAR_STONE)]).toEqual(['refused', [80, 30]]);
  for (let i = 0; i < 3; i++) await trade(STAR_STONE);
  expect([await trade(STAR_STONE), activitymamanager.instance.getActivityDB()[ID]]).toEqual(['refused', { 1: 4 }]);
});
