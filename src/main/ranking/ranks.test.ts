import { beforeAll, beforeEach, expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import { node, part } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import { rankmanager } from '#main/ranking/rankmanager';
import { PlainClient } from '#server/testclient';
import { pxlistview } from '#ui/lists/pxlistview';
import { openPath } from '#ui/popups/opentip';
import { tipLayers } from '#ui/popups/tiphost';
import { basescene } from '#ui/views/basescene';

const client = await startClient();
beforeAll(async () => {
  client.servers.control.outfit('lin', 12, 6);
  await client.enter('lin', 12, 'lin');
});

beforeEach(async () => {
  showScene(tipLayers());
  openPath('prefab/rank/poprankview');
  await client.settle();
  await client.ask(() => {});
  await client.settle();
});

const actions = () => [1, 2, 3].map((place) => textOf(`place_${place}/text_action`));
const go = async (tab: number) => {
  await client.tapIn(find('tabs_types/content')!.children[tab], 'text');
};
/** Praises a player and closes the reward popup; returns the last message. */
const praise = async (place: string) => {
  await client.tap(`${place}/btn_action`);
  if (find('getrewardtip')) press('getrewardtip/node_continue');
  await client.settle(1);
  return client.says.at(-1);
};

test('a player finds people on the first evening and praises five of them a day, each once', async () => {
  expect([1, 2, 3].map((place) => textOf(`place_${place}/text_name`))).toEqual(['顾长风', '沈星河', '云中鹤']);
  expect(textOf('node_own/text_name')).toBe(playerdata.instance.getRoleName());
  const { gold = 0 } = playerdata.instance.getRoleVo();
  expect(await praise('place_1')).toBe('点赞成功！');
  expect(playerdata.instance.getRoleVo().gold).toBeGreaterThan(gold);
  expect(actions()).toEqual(['已点赞', '点赞', '点赞']);
  for (const place of ['place_2', 'place_3', 'lv_rows']) await praise(place);
  // Another ranking has other people, and the same praises.
  await go(1);
  const rows = find('lv_rows')!;
  rows.getComponent(pxlistview)!.scrollToItem(20);
  expect(await praise('lv_rows')).toBe('点赞成功！');
  rows.getComponent(pxlistview)!.scrollToItem(30);
  expect(await praise('lv_rows')).toBe('今日的点赞次数已用完，明天再来吧');

  await go(0);
  client.servers.control.moveClock(DAY);
  await client.ask(() => {});
  await client.ask(() => play(1.1));
  await client.settle();
  expect(actions()).toEqual(['点赞', '点赞', '点赞']);
});

test('a praise that is cut off with the link counts once, and shows as soon as the link is repaired', async () => {
  await praise('place_1');
  press('place_2/btn_action');
  client.servers.control.dropLinks();
  let answered = false;
  eventmanager.getInstance().on(NET_EVT.RANK_GET, () => (answered = true), client);
  await client.until(() => answered);
  await client.settle();
  const [, second, third] = actions();
  expect([rankmanager.instance.getPraiseCount(), third]).toEqual([second === '点赞' ? 4 : 3, '点赞']);
});

test.each([
  ['prefab/goldboss/goldbossranktips', 'place_1/text_name'],
  ['prefab/guild/guildranktip', 'lv_guilds/text_name'],
])('%s fills although the link died as it opened', async (path, name) => {
  showScene(node('scene', { with: part(basescene) }, tipLayers()));
  client.servers.control.dropLinks();
  openPath(path);
  await client.until(() => textOf(name));
});

test('the player reads how often others have praised him', async () => {
  const mei = await PlainClient.enter(client.servers, 'mei');
  const praise = async () => (await mei.ask('Rank', 'praise', playerdata.instance.getRoleID(), 2)).at(-1)?.name;
  await go(2);
  const before = Number(textOf('node_own/text_action')!.replace('获赞：', ''));
  expect([await praise(), await praise()]).toEqual(['Rank.onPraise', 'ErrorCode.onErrorCode']);
  await go(0);
  await go(2);
  expect(textOf('node_own/text_action')).toBe(`获赞：${before + 1}`);
});
