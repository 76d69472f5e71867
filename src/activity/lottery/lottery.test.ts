import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import rankPrefab from '#activity/lottery/tokenlotteryranktip.prefab';
import type { tokenlotterytip } from '#activity/lottery/tokenlotterytip';
import prefab from '#activity/lottery/tokenlotterytip.prefab';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startPlayer } from '#channel/testclient';
import { EXPERIENCE, LANTERN } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { contentOf } from '#main/letters/letter';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { getTextByErrorCode } from '#net/link/errorcodedef';
import { runAlways } from '#server/testclient';
import { recordOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

runAlways(11501);

const [ONE, TEN] = ['prefab/summon/s_petshow', 'prefab/summon/s_drawten'];
const activities = activitymamanager.instance;
const home = { sysData: { sysID: SYS_VIEW_ENUM.ONHOOK } } as ViewRecord;
vi.spyOn(scenemanager.instance, 'getCurViewData').mockReturnValue(home);

const client = await startPlayer('lin');
beforeAll(async () => {
  await client.give(EXPERIENCE, 1_000_000);
});
beforeEach(async () => {
  client.servers.control.moveClock(7 * DAY);
  await client.enter('lin');
  client.popups.length = 0;
});

const record = () => activities.getActivityConfigByTp(115)!;
const deed = () => activities.getActivityDB()[record().activity];
const owned = () => recordOf(LANTERN)?.getCount() ?? 0;
const give = (count: number) => client.give(LANTERN, count);
const opened = () => client.popups.splice(0).map(([path]) => path);

async function open(tip: () => Node): Promise<Node> {
  const root = instantiate(tip);
  showScene(root);
  await client.ask(() => (root.getComponent(basetip) as tokenlotterytip).receive(record()));
  return root;
}

test('each draw costs its lanterns, shows what it brought and counts; without enough of them nothing is asked', async () => {
  await open(prefab);
  await give(11 - owned());
  await client.ask(() => press('draw_ten'));
  await client.ask(() => press('draw_one'));
  expect([opened(), owned(), deed().score]).toEqual([[TEN, ONE], 0, 110]);
  const tells = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockReturnValue();
  await client.ask(() => press('draw_one'));
  expect([opened(), deed().score, tells.mock.calls]).toEqual([[], 110, [[LANTERN]]]);

  await give(1);
  client.servers.control.refuseNext('ActivityDraw', 'draw', 'common_game_db');
  await client.ask(() => press('draw_one'));
  await client.ask(() => press('draw_one'));
  expect([opened(), owned()]).toEqual([[ONE], 0]);
});

test('boxes are taken one by one, the lowest first, and each once', async () => {
  const shows = vi.spyOn(tipsmanager.instance, 'showTokenLotteryScoreTip').mockReturnValue();
  await open(prefab);
  await give(10);
  await client.ask(() => press('draw_ten'));
  const bar = () => [textOf('text_bar'), !!find('btn_box/redPoint')];
  play(0.1);
  expect(bar()).toEqual(['100/50', true]);
  await client.tap('btn_box');
  expect([deed().rewarded, bar()]).toEqual([[1], ['100/100', true]]);
  await client.tap('btn_box');
  expect([deed().rewarded, bar(), shows.mock.calls]).toEqual([[1, 2], ['100/300', false], []]);
  press('btn_box');
  expect(shows).toHaveBeenCalledWith(record(), 1);

  const { takeScoreReward } = Server.ActivityDraw;
  const refusals = ['activity_topup_award_dup', 'activity_mission_not_completed'].map((code) => [
    getTextByErrorCode(code),
  ]);
  const claims = [2, 3].map((box) => () => takeScoreReward(record().activity, box));
  expect([await client.ask(claims[0]), await client.ask(claims[1])]).toEqual(refusals);
  shows.mockRestore();
});

test('too low a score has no place; a place is paid when the round is over, and the next one begins anew', async () => {
  const draw = (times: number, ten: number) =>
    client.ask(() => {
      for (let i = 0; i < times; i++) Server.ActivityDraw.draw(record().activity, ten);
    });
  const ranking = async () => {
    const root = await open(rankPrefab);
    const places = [1, 2, 3].map((rank) => textOf(`place_${rank}/node_info/text_name`, root));
    return [places, ...['text_norank', 'node_rank/medal', 'text_nogoods'].map((part) => !!find(`node_own/${part}`))];
  };
  await give(300);
  await draw(9, 0);
  expect(await ranking()).toEqual([['云中鹤', '沈星河', '桃夭'], true, false, true]);
  await draw(27, 1);
  expect(await ranking()).toEqual([[playerdata.instance.getRoleName(), '云中鹤', '沈星河'], false, true, false]);

  await client.pass(7 * DAY);
  const letter = playerdata.instance.getAwardCenterDB().find(({ objs }) => objs[42106] === 5);
  expect([contentOf(letter!), deed()]).toEqual([expect.stringContaining('第1名'), { score: 0, rewarded: [] }]);
});
