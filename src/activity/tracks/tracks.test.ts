import { afterAll, beforeAll, expect, test } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startClient, type TestClient } from '#channel/testclient';
import { DIAMOND, EXPERIENCE, GOLD, PAID_DIAMOND } from '#data/goods';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

const [ID, PACK] = [32001, 5310068];
let client: TestClient;

beforeAll(async () => {
  client = await startClient();
  Object.assign(tipsmanager.instance, { showAttrChangeTip: () => {}, showLevelUpTip: () => {} });
});
afterAll(() => client.end());

test('a step pays everybody first, and again whoever has opened the second track, whenever he did', async () => {
  const gained: number[][] = [];
  tipsmanager.instance.showGetRewardTip = (drops) => {
    gained.push((drops ?? []).map(({ objectID }) => objectID));
  };
  await client.enter('climber');
  await client.give(EXPERIENCE, 3000);
  client.servers.control.moveClock(35 * 86_400);
  await client.ask(() => {});
  const { callStart, callSettlement } = Server.MainLine;
  for (let victory = 0; victory < 5; victory++) {
    await client.ask(() => callStart(1) && callSettlement(1, 10_000, 1, 9));
  }
  const claim = async () => {
    gained.length = 0;
    const [refusal] = await client.ask(() => Server.ActivityDaily.takeSerialMission(ID, 1));
    return refusal ?? gained[0];
  };
  expect([await claim(), typeof (await claim())]).toEqual([[GOLD], 'string']);
  await client.give(PAID_DIAMOND, 100);
  await client.ask(() => Server.Topup.usePaidCurrencyToBuy(PACK, ID, 0));
  expect([(await claim())[0], typeof (await claim())]).toEqual([DIAMOND, 'string']);
  expect([activitymamanager.instance.getActivityDB()[ID], playerdata.instance.getLevel() > 1]).toEqual([
    { accu: 5, state: 1, awardNum: { 1: 2 } },
    true,
  ]);
});
