import { beforeAll, beforeEach, expect, test } from 'vitest';
import { startClient } from '#channel/testclient';
import { HOUR } from '#data/tools/calendar';
import { node, part } from '#engine/prefab';
import { allOf, find, press, showScene, textOf } from '#engine/testing';
import { EditBox } from '#engine/text/editbox';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import '#modes/duels/register';
import { battlemanager } from '#modes/formation/battlemanager';
import { Server } from '#net/link/csdefmanager';
import { PlainClient } from '#server/testclient';
import { friendmanager } from '#social/friends/friendmanager';
import { playeraction } from '#ui/people/playeraction';
import { openPath } from '#ui/popups/opentip';
import { tipLayers } from '#ui/popups/tiphost';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { basescene } from '#ui/views/basescene';

const friends = friendmanager.instance;
const client = await startClient();
beforeAll(async () => {
  client.servers.control.outfit('lin', 40, 20);
  await client.enter('lin', 12, 'lin');
  await client.ask(() => Server.Friend.queryFriend());
});

beforeEach(() => {
  showScene(tipLayers());
});

const open = async (path: string) => {
  openPath(`prefab/friend/${path}`);
  await client.settle(1);
  await client.ask(() => {});
  await client.settle();
};
const go = async (tab: number) => {
  await client.tapIn(find('tabs_friend/content')!.children[tab], 'text');
};
/** Answers a question with yes or no. */
const answer = async (yes: boolean) => {
  await client.settle(1);
  await client.tap(`confirmtip/btn_${yes ? 2 : 1}`);
  await client.settle(1);
};
const names = () => friends.getFriendList().map(({ name }) => name);
const isRed = () => systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.FRIEND);

test('stamina goes to all friends and comes from them at one press, once a day', async () => {
  await open('friendview');
  const hp = playerdata.instance.getRoleVo().hp!;
  expect([textOf('text_sendNum'), textOf('text_getnum'), isRed()]).toEqual(['20', '20', true]);
  await client.tap('btn_onekey');
  press('getrewardtip/node_continue');
  await client.settle(1);
  expect(playerdata.instance.getRoleVo().hp).toBe(hp + 4);
  expect([textOf('text_sendNum'), textOf('text_getnum')]).toEqual([String(20 - names().length), '16']);
  await client.tap('btn_onekey');
  expect(client.says.at(-1)).toBe('当前没有可赠送或领取的体力');
});

test('whoever looks at his friends at midnight can send and collect again', async () => {
  showScene(node('scene', { with: part(basescene) }, tipLayers()));
  await client.goOn(23);
  // By then all friends have sent their stamina.
  await client.pass(0.9 * HOUR);
  await open('friendview');
  await client.tap('btn_onekey');
  expect(textOf('text_sendNum')).not.toBe('20');
  await client.pass(0.2 * HOUR);
  await client.settle(1);
  await client.ask(() => {});
  await client.settle();
  expect([textOf('text_sendNum'), textOf('text_getnum')]).toEqual(['20', '20']);
});

test('friends fight each other for nothing, with new luck each time', async () => {
  const battles = battlemanager.instance;
  await client.ask(() => features.markPower());
  const [friend] = friends.getFriendList();
  const fight = async () => {
    openPath('prefab/friend/friendinfo', friend);
    await client.settle(1);
    await client.tap('btn_fight');
    const battle = await client.until(() => battles.getBattleConfig());
    const told = await client.ask(() => (battle.fought.won ? battles.onWin(battle) : battles.onFail(battle)));
    expect([told, client.popups.at(-1)]).toMatchObject([
      [],
      ['prefab/gather/tips/gameover', { isWon: battle.fought.won, title: friend.name, rewards: [] }],
    ]);
    battles.leave();
    return JSON.stringify(battle.fought.bouts);
  };
  expect(await fight()).not.toBe(await fight());
});

test('who asks is accepted or refused; who was shut out can come back', async () => {
  await open('friendview');
  await go(1);
  const asking = () => friends.getAskList().length;
  const [count, accepted] = [asking(), textOf('lv_friend/text_name')];
  // A player who isn't a friend yet can be shut out, too.
  await client.tap('lv_friend/node_face');
  await client.settle(1);
  await client.tap('btn_blackList');
  await client.settle(1);
  expect(textOf('confirmtip/text_tips')).toMatch(`是否要将玩家${accepted}拉入黑名单？`);
  await answer(false);
  press('friendinfo/btn_close');
  await client.settle(1);
  await client.tap('lv_friend/action_row/btn_action');
  expect(names()).toContain(accepted);
  const refused = textOf('lv_friend/text_name');
  await client.tap('lv_friend/action_second/btn_action');
  expect([names().includes(refused!), asking()]).toEqual([false, count - 2]);

  await go(2);
  for (const yes of [false, true]) {
    expect(friends.getBlackList()).toHaveLength(1);
    await client.tap('lv_friend/btn_action');
    await answer(yes);
  }
  expect([friends.getBlackList(), textOf('text_nothing')]).toEqual([[], '黑名单里没有人']);
});

test('a name that can’t be asked is told why, another one is asked; whoever has asked him is his friend at once', async () => {
  const [other, hua] = [await PlainClient.enter(client.servers, 'mei'), await PlainClient.enter(client.servers, 'hua')];
  await other.ask('Player', 'roleCreate', 'mei', 1, 1, '');
  await hua.ask('Player', 'roleCreate', 'hua', 1, 1, '');
  await hua.ask('Friend', 'askForFriend', playerdata.instance.getRoleID());
  await open('friendadd');
  const ask = async (name: string) => {
    find('input_name')!.getComponent(EditBox)!.text = name;
    await client.tap('btn_add');
    return client.says.at(-1);
  };
  const own = playerdata.instance.getRoleName();
  expect(await ask('')).toBe('名字不能为空');
  expect(await ask(own)).toBe('不能添加自己为好友');
  expect(await ask(names()[0])).toBe(`${names()[0]}已经是您的好友`);
  expect(await ask('查无此人')).toBe('该玩家不存在，不能申请好友');
  expect(await ask('mei')).toBe('已申请添加mei为好友，请等待对方同意');
  expect(find('friendadd')).toBeUndefined();
  await open('friendadd');
  expect([await ask('hua'), names().includes('hua')]).toEqual(['hua已经是您的好友', true]);
  for (const { socket } of [other, hua]) socket.close();
});

test('a friend’s portrait leads to all that can be done with him; only the answer to it closes the popup', async () => {
  await open('friendview');
  const name = textOf('lv_friend/text_name')!;
  await client.tap('lv_friend/node_face');
  await client.settle(1);
  expect(textOf('friendinfo/text_name')).toBe(name);
  // The answer to another request doesn't close the popup.
  await client.ask(() => Server.Friend.askForFriendEx('裴照影'));
  await client.tap('btn_delete');
  await answer(false);
  expect([!!find('friendinfo'), names().includes(name)]).toEqual([true, true]);
  await client.tap('btn_delete');
  await answer(true);
  expect([!!find('friendinfo'), names().includes(name)]).toEqual([false, false]);
  expect(textOf('text_count')).toBe(`好友数量：${names().length}`);
});

test('others are recommended at most every ten seconds; whoever was asked has no button any more', async () => {
  await open('friendrecommend');
  const buttons = () => allOf(find('lv_players')!, playeraction).filter(({ node }) => node.live).length;
  const [before, first] = [buttons(), friends.getRecommendList()];
  await client.tap('lv_players/btn_action');
  expect([buttons(), !!find('btn_refresh'), textOf('text_cd')]).toEqual([
    before - 1,
    false,
    expect.stringMatching(/^\d+秒后可刷新$/),
  ]);
  press('btn_close');
  // Opened again, it shows the same ones.
  await open('friendrecommend');
  expect(friends.getRecommendList()).toEqual(first);
  await client.settle(10);
  await client.tap('btn_refresh');
  expect(friends.getRecommendList()).not.toEqual(first);
});
