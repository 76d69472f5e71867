import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { gathermanager } from '#battle/entry/gathermanager';
import { battleAfter, startFighter, waitOnline } from '#battle/entry/testbattle';
import '#battle/team/messages';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import { kSocketNetStatusOk, socketmanager } from '#net/link/socketmanager';
import '#social/coop/messages';
import { recruitmanager } from '#social/coop/recruitmanager';
import '#social/coop/register';
import { teammanager } from '#social/coop/teammanager';
import threesome from '#social/coop/threesome.prefab';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { c_uitablist } from '#ui/views/c_uitablist';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

const { Win, Failed } = G_BATTLE_RESULT_TAB;
const { GatherView, THREESOME } = SYS_VIEW_ENUM;
const team = teammanager.instance;
/** The view that the scene manager names as the open one. */
let open: number = THREESOME;

const viewOf = (sysID: number) => ({ sysData: { sysID } }) as ViewRecord;
const pass = (seconds: number) => waitOnline(client, seconds);

const client = await startFighter('duke', 20, 10);
beforeAll(async () => {
  vi.spyOn(scenemanager.instance, 'getCurViewData').mockImplementation(() => viewOf(open));
});
beforeEach(async () => {
  open = THREESOME;
  showScene(tipLayers());
  engine.scene!.insert(instantiate(threesome), 0);
  await pass(0.5);
});

test('levels open one after another; whoever lacks stamina buys some', async () => {
  expect([textOf('text_level'), !!find('btn_left'), !!find('btn_start')]).toEqual(['第1章 青萍村', false, true]);
  press('btn_right');
  expect(textOf('text_lock')).toBe('通关精英第2章解锁');
  expect(['goods_reward', 'btn_reward', 'btn_start', 'seat_1'].map((name) => !!find(name))).toEqual([
    true,
    false,
    false,
    false,
  ]);
  press('btn_left');
  const { hp } = playerdata.instance.getRoleVo();
  playerdata.instance.updateRoleData({ hp: 9 });
  expect(await client.ask(() => press('btn_start'))).toContain('体力不足，不能战斗');
  playerdata.instance.updateRoleData({ hp });
});

/** Invites everybody who is online, until the team is complete. */
async function callAll(): Promise<void> {
  press('seat_2/btn_invite');
  await pass(1);
  find('tabs_lists')!.getComponent(c_uitablist)!.gotoTab(1);
  await client.ask(() => press('btn_all'));
  expect(textOf('inviteList/text_action')).toBe('59秒');
  await client.pass(10);
  await client.until(() => team.roleInfoList.length === 3);
  await pass(0.5);
  // The team is complete.
  expect(find('inviteList')).toBeUndefined();
}

async function fight(): Promise<gathercontrol> {
  const battle = await battleAfter(client, () => client.ask(() => press('btn_start')));
  open = GatherView;
  client.servers.control.playOn(90);
  return battle;
}

test.each<[string, result: G_BATTLE_RESULT_TAB, isCut?: boolean]>([
  ['won', Win],
  ['lost', Failed],
  ['won while the link was down', Win, true],
])('three go together; their battle is %s, and the room ends with it', async (_, result, isCut) => {
  await callAll();
  expect([!!find('btn_right'), textOf('seat_1/text_name')]).toEqual([false, playerdata.instance.getRoleName()]);
  const battle = await fight();
  expect([battle.isTeam, battle.rolesystem.roleList.length]).toEqual([true, 3]);
  battle.levelUp(1);
  await pass(1);
  expect(!!find('skillselected_team')).toBe(true);
  if (isCut) socketmanager.instance.reconnect();
  battle.exitBattle(result);
  await client.until(() => socketmanager.instance.netStatus === kSocketNetStatusOk);
  await pass(5);
  expect(textOf('gameover_team/text_wait')).not.toBe('奖励结算中…');
  expect(find('skillselected_team')).toBeUndefined();
  expect([textOf('text_map'), !!find('mate_left'), !!find('mate_right')]).toEqual(['三人组队·青萍村', true, true]);
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  expect([team.isTeamFinish, team.isTeamLeader]).toEqual([false, true]);
});

test('whoever has cleared a level takes his reward; that of all waits for all', async () => {
  press('btn_reward');
  await pass(1);
  expect(!!find('node_reward')).toBe(true);
  // The strongest of the servers' people was there before him.
  expect([textOf('place_1/text_name'), !!find('node_collective/btn_draw')]).toEqual(['云中鹤', false]);
  press('node_individual/btn_draw');
  await pass(1);
  expect([!!find('getrewardtip'), !!find('node_individual/btn_draw'), !!find('node_reward')]).toEqual([
    true,
    false,
    false,
  ]);
  // A reward that was taken stays so, also when an update names only another level.
  client.servers.control.push('duke', 'Threesome', 'onUpdate', { reward: { 20002: { collective: 1 } } });
  await pass(1);
  expect(!!find('node_reward')).toBe(false);
});

test('an accepted invitation takes the room at once, and nothing else before the running battle is over', async () => {
  const change = vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockImplementation(() => {});
  const battle = await fight();
  const person = team.roleInfoList[0];
  const caller = { roleId: 7, mapId: 20_001, name: '甲', power: 1, sex: 1, face: 1, frame: 1, lvl: 1 };
  recruitmanager.instance.addBeRecruited(caller);
  const roleInfo = { 7: person, 8: person };
  const answer = { recruiter: 7, roleInfo, mapId: 20_001, agree: 1 };
  const { push } = client.servers.control;
  push('duke', 'MatchRecruit', 'onAnswerRecruit', answer);
  await client.until(() => team.isTeamFinish);
  push('duke', 'Threesome', 'onStart', { mapId: 20_001, seed: 1, players: roleInfo, recruiter: 7 });
  await pass(1);
  // The others have set out without him.
  expect([gathermanager.instance.battle, team.isTeamFinish, client.says.at(-1)]).toEqual([
    battle,
    false,
    '队友已经出发了',
  ]);
  push('duke', 'MatchRecruit', 'onAnswerRecruit', answer);
  tipsmanager.instance.showGetRewardTip([{ objectID: 43_001, objectCount: 5 }]);
  await pass(1);
  expect(find('getrewardtip')).toBeUndefined();
  battle.exitBattle(Failed);
  await pass(1);
  change.mockClear();
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  expect([team.isTeamFinish, team.isTeamLeader]).toEqual([true, false]);
  open = SYS_VIEW_ENUM.ONHOOK;
  eventmanager.getInstance().emit(UI_EVT.CHANGE_VIEW, viewOf(open));
  await pass(2);
  expect([change.mock.lastCall?.[0], !!find('getrewardtip')]).toEqual([THREESOME, true]);
});
