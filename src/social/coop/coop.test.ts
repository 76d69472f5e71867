import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { gathermanager } from '#battle/entry/gathermanager';
import '#battle/pilot/register';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { startClient } from '#channel/testclient';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { requests } from '#data/requests';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene } from '#engine/testing';
import { petmanager } from '#heroes/hero/petmanager';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { playerdata } from '#main/player/playerdata';
import { WORLD_BOSS } from '#modes/worldboss/battletype';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import type { RoleDetail } from '#net/link/protocol';
import { socketmanager } from '#net/link/socketmanager';
import { PlainClient } from '#server/testclient';
import { BATTLE_OF_THREE } from '#social/coop/battletype';
import matchlist from '#social/coop/matchlist.prefab';
import { recruitmanager } from '#social/coop/recruitmanager';
import '#social/coop/register';
import { teammanager } from '#social/coop/teammanager';
import threesome from '#social/coop/threesome.prefab';
import { tipsmanager } from '#ui/popups/tipsmanager';

const { 主线关卡 } = GATHER_BATTLE_TYPE;
const team = teammanager.instance;
/** The record of the player lin. */
let lin: RoleDetail;

/** Asks the servers for a player's record. */
async function look(roleID: number): Promise<RoleDetail> {
  let answer: RoleDetail | undefined;
  const listener = {};
  eventmanager.getInstance().on(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, ({ data }) => (answer = data), listener);
  await client.ask(() => Server.Player.queryRoleDetailInfo(roleID));
  return answer!;
}

const client = await startClient();
beforeAll(async () => {
  client.servers.control.outfit('lin', 40, 20);
  await client.enter('lin', 12, 'lin');
  await client.ask(() => petcalculatemanager.instance.checkAttrTip(true));
  lin = await look(playerdata.instance.getRoleID());
});
beforeEach(async () => {
  team.clear();
  await client.enter('mei');
});

test('others see a player as he sees himself', async () => {
  await client.enter('lin', 12, 'lin');
  const own = playerdata.instance.getPlayerInfo();
  expect(lin.baseInfo).toMatchObject({
    roleID: own.roleId,
    lvl: 40,
    mapMaxID: 20,
    power: petmanager.instance.getTeamFightPoint(),
  });
  const { equip, equipSlot, pet, fightSkill } = own;
  expect(lin).toMatchObject({ equip, equipSlot, pet, fightSkill });
  expect([lin.attr![2], lin.faqi!.plan.content[0].comb.length]).toEqual([own.attr!.ATTR_2, 5]);
});

test('a room has its recruiter first, and a battle its roster', () => {
  const id = playerdata.instance.getRoleID();
  expect([team.roleInfoList.length, team.isTeamLeader, team.isTeamFinish]).toEqual([1, true, false]);
  const member = (roleID: number): RoleDetail => ({ ...lin, baseInfo: { ...lin.baseInfo, roleID } });
  const roleInfo = { [id]: member(id), [id + 5]: member(id + 5), [id + 9]: member(id + 9) };
  team.setTeamUpData({ recruiter: id + 5, roleInfo, mapId: 20001, mainLine: { last: 12 } });
  expect(team.roleInfoList.map(({ roleId }) => roleId - id)).toEqual([5, 0, 9]);
  expect([team.isTeamLeader, team.isTeamFinish, team.battleType, team.otherMapId]).toEqual([
    false,
    true,
    BATTLE_OF_THREE,
    12,
  ]);
  const friend = team.getRoleInfoByRoleID(id + 9)!;
  expect([friend.weaponType, friend.attr!.ATTR_2, friend.attr!.ATTR_1044]).toEqual([lin.equipType, lin.attr![2], 0]);

  team.setBattleTeamData({ players: { [id]: roleInfo[id], [id + 9]: roleInfo[id + 9] }, recruiter: id + 9 });
  expect([team.roleInfoList.map(({ roleId }) => roleId - id), team.mapID]).toEqual([[9, 0], 20001]);
  team.setTeamUpData({ agree: 1 });
  expect([client.says.at(-1), team.isTeamFinish, team.isTeamLeader, team.mapID]).toEqual([
    '加入失败！',
    false,
    true,
    0,
  ]);
});

const caller = { name: '沈星河', power: 1, sex: 1, face: 1, frame: 1, lvl: 9, mapId: 20_001 };

test('whoever says no to an invitation waits for nothing; a yes that the link swallows can be said again', async () => {
  const recruits = recruitmanager.instance;
  // The list is in the order of the first invitations, also if somebody invites again.
  for (const roleId of [2, 1, 2]) recruits.addBeRecruited({ ...caller, roleId });
  const left = () => recruits.getBeRecruited().map(({ roleId }) => roleId);
  showScene(instantiate(matchlist));
  await client.settle();
  press('action_second');
  expect([left(), requests.waiting]).toEqual([[2], []]);
  play(0.1);
  press('action_row');
  client.servers.control.dropLinks();
  await client.until(() => !requests.waiting.length);
  expect(left()).toEqual([2]);
  await client.until(() => socketmanager.instance.getClientID() > 0);
  await client.ask(() => press('action_row'));
  expect(left()).toEqual([]);
});

test('whoever leaves while his link is down has left', async () => {
  const { other, roleID } = await comrade();
  await other.ask('MatchRecruit', 'callRecruit', 20_001, 2, [playerdata.instance.getRoleID()]);
  await client.ask(() => Server.MatchRecruit.callAnswerRecruit(1, roleID));
  showScene(instantiate(threesome));
  play(0.1);
  client.servers.control.dropLinks();
  await client.until(() => !socketmanager.instance.getClientID());
  press('btn_leave');
  play(0.1);
  expect(find('btn_leave')).toBeUndefined();
  await client.cutLink();
  expect([team.isTeamFinish, client.says]).toEqual([
    false,
    expect.not.arrayContaining(['网络异常，请检查当前网络后重试']),
  ]);
  expect(await client.ask(() => Server.MatchRecruit.callRecruit(10_001, 1, [roleID]))).toEqual([]);
});

/** Another player, for whom the same stages are open as for mei. */
async function comrade(): Promise<{ other: PlainClient; roleID: number }> {
  const other = await PlainClient.enter(client.servers, 'hua');
  for (const name of ['hua', 'mei']) client.servers.control.outfit(name, 20, 10);
  const { roleID } = other.messages.find(({ name }) => name === 'Player.onSetRoleDB')!.data as { roleID: number };
  return { other, roleID };
}

test('whoever starts the app anew is back among those with whom he was', async () => {
  const { other, roleID } = await comrade();
  const own = playerdata.instance.getRoleID();
  recruitmanager.instance.addBeRecruited({ ...caller, roleId: 1 });
  await other.ask('MatchRecruit', 'callRecruit', 20_001, 2, [own]);
  await client.ask(() => {});
  showScene(instantiate(matchlist));
  await client.settle();
  // The list closes although another invitation waits.
  await client.ask(() => press('action_row'));
  expect(find('matchlist')).toBeUndefined();
  await client.enter('mei');
  await client.until(() => team.roleInfoList.length > 1);
  expect(team.roleInfoList.map(({ roleId }) => roleId)).toEqual([roleID, own]);
});

test('whoever comes while the leader’s app is still loading stands beside him', async () => {
  const { other, roleID } = await comrade();
  const own = playerdata.instance.getRoleID();
  await client.ask(() => Server.MatchRecruit.callLeaveRecruit());
  await client.ask(() => Server.MatchRecruit.callRecruit(20_001, 2, [roleID]));
  const { heard } = csdefmanager.instance;
  const come = () => {
    heard.delete(come);
    other.ask('MatchRecruit', 'callAnswerRecruit', 1, own);
  };
  heard.add(come);
  await client.enter('mei');
  await client.ask(() => {});
  expect(team.roleInfoList.map(({ roleId }) => roleId)).toEqual([own, roleID]);
});

test('whoever tries a skill while others wait for him finds them there afterwards', async () => {
  await client.ask(() => Server.MatchRecruit.callLeaveRecruit());
  const own = playerdata.instance.getRoleID();
  team.setTeamUpData({ recruiter: own, roleInfo: { [own]: lin, 8: lin }, mapId: 10001 });
  const mapCfg = { mapFile: 'gather_map_skillshow', level: 1, time: 60, skillIDList: [10116], buffList: [] };
  await gathermanager.instance.onGatherStart({ battleType: GATHER_BATTLE_TYPE.测试, mapId: 0, seed: 0, mapCfg });
  expect([gathermanager.instance.battle!.plan.heroes.length, team.isTeamFinish]).toEqual([1, true]);
});

test('whoever meets others while a battle loads is with them after it', async () => {
  const own = playerdata.instance.getRoleID();
  const start = { battleType: 主线关卡, mapId: 1, seed: 1, players: { [own]: lin, 8: lin }, recruiter: own };
  const begun = gathermanager.instance.onGatherStart(start);
  team.setTeamUpData({ recruiter: 9, roleInfo: { [own]: lin, 9: lin }, mapId: 10001 });
  await begun;
  const { heroes } = gathermanager.instance.battle!.plan;
  expect([heroes[1].roleId, team.leaderID, team.isTeamFinish]).toEqual([8, 9, true]);
});

test('a battle that can’t be loaded leaves nobody beside the player, and nobody waits for him', async () => {
  const own = playerdata.instance.getRoleID();
  const quit = vi.spyOn(Server.SceneGather, 'callQuit');
  const players = { [own]: lin, 8: lin };
  await gathermanager.instance.onGatherStart({ battleType: 主线关卡, mapId: 9999, seed: 1, players, recruiter: 8 });
  expect([team.isTeamFinish, quit.mock.calls.length]).toEqual([false, 1]);
});

test('a battle of another kind breaks the room, if the player wants it to', () => {
  team.clear();
  const ask = vi.spyOn(tipsmanager.instance, 'showConfirm').mockImplementation(() => {});
  const leave = vi.spyOn(Server.MatchRecruit, 'callLeaveRecruit').mockReturnValue(true);
  const go = vi.fn();
  team.checkOtherTeamBattle(WORLD_BOSS, go);
  team.setTeamUpData({ recruiter: 7, roleInfo: { 7: lin, 8: lin }, mapId: 10001 });
  team.checkOtherTeamBattle(主线关卡, go);
  expect([go.mock.calls.length, ask.mock.calls.length]).toEqual([2, 0]);
  team.checkOtherTeamBattle(WORLD_BOSS, go);
  const [answer, , question] = ask.mock.lastCall!;
  expect(question).toContain('正在主线副本组队中');
  answer!(2);
  expect([go.mock.calls.length, team.isTeamFinish]).toEqual([2, true]);
  answer!(1);
  expect([go.mock.calls.length, team.isTeamFinish, leave.mock.calls.length]).toEqual([3, false, 1]);
});
