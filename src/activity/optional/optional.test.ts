import { beforeAll, expect, test } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startClient } from '#channel/testclient';
import { ask } from '#data/ask';
import {
  CHEST_KEY,
  CLOTH,
  DIAMOND,
  EXPERIENCE,
  GOLD,
  MIND_PAGE,
  PAID_DIAMOND,
  SOUL_STONE,
  STAR_STONE,
} from '#data/goods';
import { DAY, weekdayOf } from '#data/tools/calendar';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { runAlways } from '#server/testclient';
import type { Drop } from '#ui/goods/goods';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

const [ID, PACK, OTHER_PACK] = [13701, 5300006, 5300030];
let gained: Drop[] = [];
const record = () => activitymamanager.instance.getTopupDB()[ID];
const days = (count: number) => client.pass(count * DAY);
/** The goods that a request brings, or 'refused'. */
const get = async (send: () => void) => {
  gained = [];
  const refusals = await client.ask(send);
  return refusals.length ? 'refused' : gained.map(({ objectID, objectCount }) => [objectID, objectCount]);
};
const choose = (...places: number[]) => get(() => Server.ActivityDaily.dailyOptionalChooseItem(ID, places));
const take = () => get(() => Server.ActivityDaily.dailyOptionalFreeReward(ID));
const open = () => get(() => Server.ActivityDaily.dailyOptionalScoreReward(ID));
const buy = (pack: number) => get(() => Server.Topup.usePaidCurrencyToBuy(pack, ID, 0));

runAlways(ID);

const client = await startClient();
beforeAll(async () => {
  Object.assign(tipsmanager.instance, {
    showGetRewardTip: (drops: Drop[] | null) => gained.push(...(drops ?? [])),
  });
  await client.enter('chooser');
  await client.give(EXPERIENCE, 1_500_000);
  await client.give(PAID_DIAMOND, 100);
});

test('four things are chosen, one is drawn, then all can be bought; points open boxes until Monday', async () => {
  // Begins on a Monday, so that the week isn't over too early.
  while (weekdayOf(ask.serverTime()) !== 1) await days(1);
  expect([
    await take(),
    await buy(PACK),
    await choose(1, 2, 3),
    await choose(1, 1, 2, 3),
    await choose(1, 2, 3, 11),
  ]).toEqual(Array(5).fill('refused'));
  await choose(1, 2, 3, 4);
  expect(await buy(PACK)).toBe('refused');
  const [[item, count]] = (await take()) as number[][];
  expect({ [STAR_STONE]: 6, [CLOTH]: 5, [MIND_PAGE]: 2, [SOUL_STONE]: 3 }[item]).toBe(count);
  expect([await take(), await choose(5, 6, 7, 8), await buy(OTHER_PACK), await open()]).toEqual(
    Array(4).fill('refused'),
  );
  const before = [STAR_STONE, CLOTH, MIND_PAGE, SOUL_STONE].map(countOf);
  await buy(PACK);
  expect([STAR_STONE, CLOTH, MIND_PAGE, SOUL_STONE].map((item, i) => countOf(item) - before[i])).toEqual([
    24, 20, 8, 12,
  ]);
  expect([await buy(PACK), await open(), await open()]).toEqual(['refused', [[DIAMOND, 20]], 'refused']);

  for (let day = 0; day < 4; day++) {
    await days(1);
    await take();
  }
  expect(record()).toMatchObject({ score: 70, progress: 30, reward: 1, buy: 0, optional: [1, 2, 3, 4] });
  await days(3);
  expect(record()).toMatchObject({ score: 0, progress: 0, reward: 0, optional: [1, 2, 3, 4] });
  // The second box, which the player didn't open.
  const letters = playerdata.instance.getAwardCenterDB().map(({ objs }) => objs);
  expect(letters).toContainEqual({ [CHEST_KEY]: 1, [GOLD]: 10_000 });
});
