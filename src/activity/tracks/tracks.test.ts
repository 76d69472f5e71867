import { expect, test } from 'vitest';
import { activitymamanager } from '#activity/running/activitymamanager';
import { activity320 } from '#activity/tracks/activity320';
import activity320Prefab from '#activity/tracks/activity320.prefab';
import { moneysign } from '#activity/tracks/moneysign';
import moneysignPrefab from '#activity/tracks/moneysign.prefab';
import { startClient } from '#channel/testclient';
import { DIAMOND, EXPERIENCE, GOLD, PAID_DIAMOND } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import { instantiate, node } from '#engine/prefab';
import { allOf, showScene } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { trackrow } from '#ui/rewards/trackrow';

const [ID, PACK] = [32001, 5310068];

const client = await startClient();

test('a step pays everybody first, and again whoever has opened the second track, whenever he did', async () => {
  const gained: number[][] = [];
  tipsmanager.instance.showGetRewardTip = (drops) => {
    gained.push((drops ?? []).map(({ objectID }) => objectID));
  };
  await client.enter('climber');
  await client.give(EXPERIENCE, 3000);
  client.servers.control.moveClock(35 * DAY);
  await client.ask(() => {});
  for (let victory = 0; victory < 5; victory++) await client.win();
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

test('a pass says which level is reached, and begins with the first one that waits', async () => {
  client.servers.control.outfit('runner', 60, 30);
  await client.enter('runner', 12, 'runner');
  const pass = activitymamanager.instance.getActivityConfigByTp(18)!;
  const awardNum = Object.fromEntries(Array.from({ length: 18 }, (_, i) => [i + 1, 1]));
  activitymamanager.instance.setData({ activityDB: { [pass.activity]: { accu: 1700, state: 0, awardNum } } });
  const page = instantiate(moneysignPrefab).getComponent(moneysign)!;
  showScene(node('panel_content', { size: [720, 806] }, page.node));
  page.setViewInfo(pass);
  page.updateView();
  expect([page.text_level.text, page.lv_scroll.getTopItemIdx()]).toEqual(['当前20级', 18]);
});

test('steps that ask for stages name them as players do', async () => {
  const [STAGE, CHAPTER] = [1001, 1002];
  const record = { activity: ID, tp: 320 } as ActivityControlRecord;
  activitymamanager.instance.setCaseConfig({
    [ID]: { 1: { number_1: 1, condType: STAGE, condNum: 14 }, 2: { number_1: 2, condType: CHAPTER, condNum: 15 } },
  });
  activitymamanager.instance.setData({ activityDB: { [ID]: { accu: 14 } } });
  const page = instantiate(activity320Prefab).getComponent(activity320)!;
  showScene(node('panel_content', { size: [720, 806] }, page.node));
  page.setViewInfo(record);
  page.updateView();
  play(0.1);
  const rows = allOf(page.node, trackrow);
  expect(rows.map((row) => [row.text_title.text.replace(/<[^>]*>/g, ''), row.btn_get.node.active])).toEqual([
    ['通关主线关卡(2-4)  (14/14)', true],
    ['通关主线第2章  (2/2)', false],
  ]);
});
