import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { gathermanager } from '#battle/entry/gathermanager';
import ksttipsPrefab from '#battle/mainline/ksttips.prefab';
import { levelmanager } from '#battle/mainline/levelmanager';
import { newbietaskmanager } from '#battle/newbietask/newbietaskmanager';
import { handupmanager } from '#battle/onhook/handupmanager';
import { hookrewardtip } from '#battle/onhook/hookrewardtip';
import hookrewardtipPrefab from '#battle/onhook/hookrewardtip.prefab';
import { idlemap } from '#battle/onhook/idlemap';
import onhookviewPrefab from '#battle/onhook/onhookview.prefab';
import { GOLD } from '#data/goods';
import '#battle/mainline/register';
import { ask } from '#data/ask';
import { BATTLE_MSG, NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { localstoragemanager } from '#data/records/localstoragemanager';
import type { Asset } from '#engine/asset';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import type { Node } from '#engine/node';
import { storage } from '#engine/platform/storage';
import { instantiate, type Prefab } from '#engine/prefab';
import { find, press, textOf } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { BOX, progressbox } from '#ui/boxes/progressbox';
import '#main/player/register';
import { Server } from '#net/link/csdefmanager';
import { recordRequests } from '#net/link/testrequests';
import { type AssetLoaded, resmanager } from '#startup/resmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';

const tips = tipsmanager.instance;
const battle = gathermanager.instance;
const bus = eventmanager.getInstance();
const said: string[] = [];
const popups: unknown[][] = [];
let asked: unknown[][] = [];
let view: Node;

const cells = () => find('guanqiaList')!.children;
const chosen = () => cells().findIndex((cell) => find('node_chosen', cell)) + 1;
const kept = () => ['mapChapter', 'mapIdx'].map((key) => localstoragemanager.instance.getItem(key));

function open(prefab: Prefab = onhookviewPrefab): Node {
  engine.scene!.destroyChildren();
  view = engine.scene!.add(instantiate(prefab));
  play(0.05);
  return view;
}

beforeAll(async () => {
  await loadGame();
  asked = await recordRequests();
  vi.spyOn(tips, 'flyMsg').mockImplementation((text) => said.push(text));
  vi.spyOn(tips, 'showTip').mockImplementation((...given) => popups.push(given));
  vi.spyOn(tips, 'showBuyAliveTip').mockImplementation(() => popups.push(['prefab/onhook/buyalive']));
});
afterAll(() => vi.restoreAllMocks());
beforeEach(() => {
  for (const list of [said, popups, asked]) list.length = 0;
  for (const key of ['mapChapter', 'mapIdx', 'mapChapter_team', 'mapIdx_team'])
    localstoragemanager.instance.setItem(key, '');
  playerdata.instance.setRoleData({ roleID: 7, roleName: '云中鹤', level: 20, hp: 50 });
  storage.set('lockChapterList', '{"2":1,"3":1}');
  levelmanager.instance.setLevelData(13, 0);
  battle.setServerData({});
  idlemap.team = idlemap.recruiting = undefined;
});

test('home opens at the newest stage; earlier chapters at their last one', () => {
  open();
  expect([textOf('text_title'), chosen(), cells().length]).toEqual(['第2章：落雁林', 4, 10]);
  expect([!!find('btn_left'), !!find('btn_right')]).toEqual([true, false]);
  cells()[4].getComponent(Button)!.click();
  expect([chosen(), said]).toEqual([4, ['通关前面的关卡后开启']]);
  press('btn_left');
  expect([textOf('text_title'), chosen()]).toEqual(['第1章：青萍村', 10]);
  cells()[2].getComponent(Button)!.click();
  open();
  expect([textOf('text_title'), chosen(), !!find('btn_left'), !!find('btn_right')]).toEqual([
    '第1章：青萍村',
    3,
    false,
    true,
  ]);
});

test('the first task shows also when it is told after the login', () => {
  open();
  const data = { taskID: 2 };
  newbietaskmanager.instance.setNewbieTaskDB(data);
  bus.emit(UI_EVT.RECORDS_TOLD);
  expect(textOf('node_newbietask/text_desc')).toBe('修炼境界');
});

test('on a screen of another shape the buttons stay below the menu, and the activities above the chat button', () => {
  const home = open();
  const [menu, activities, button] = ['systemui/menu_systems', 'systemui/menu_activities', 'btn_xiayi'].map(
    (path) => home.find(path)!,
  );
  const gaps = [1280, 1600, 1280].map((height) => {
    engine.resize(720, height);
    expect(activities.y - activities.height / 2).toBeGreaterThan(140);
    return menu.y + menu.height / 2 - button.y;
  });
  expect(gaps).toEqual([gaps[0], gaps[0], gaps[0]]);
});

test('more doors than there is room for scroll: no button covers the stages', () => {
  const { TASK, FRIEND, RANK, AWARD_CENTER, ADREWARD, ONHOOK } = SYS_VIEW_ENUM;
  const doors = [TASK, FRIEND, RANK, AWARD_CENTER, ADREWARD, ONHOOK];
  const shown = vi.spyOn(systemmanager.instance, 'getMainViewRightBottom').mockReturnValue(doors);
  const home = open();
  play(0.1);
  shown.mockRestore();
  expect(home.find('btn_xiayi')!.y - home.find('node_way')!.y).toBeGreaterThan(100);
});

test('on a stuttering phone the fight goes on where it was', async () => {
  open();
  await loadsSettled();
  const hero = find('node_hero')!;
  const gold = new Set<string>();
  const places: number[] = [];
  for (let frame = 0; frame < 900; frame++) {
    engine.frame(0.3 + 0.6 * Math.random());
    places.push(hero.x);
    gold.add(textOf('text_gold') ?? '');
  }
  expect(Math.max(...places) - Math.min(...places)).toBeLessThan(30);
  expect([hero.y, hero.angle]).toEqual([26, 0]);
  // Groups come, fall and pay.
  expect(gold.size).toBeGreaterThan(1);
});

test('a stage starts when there is the stamina for it; after the newest one home moves on', () => {
  open();
  playerdata.instance.updateRoleData({ hp: 4 });
  press('node_battle');
  expect([said.at(-1), popups, asked]).toEqual(['体力不足，不能战斗', [['prefab/onhook/buyalive']], []]);

  playerdata.instance.updateRoleData({ hp: 5 });
  cells()[1].getComponent(Button)!.click();
  press('node_battle');
  expect([asked, kept()]).toEqual([[['MainLine.callStart', 12]], ['2', '2']]);
  open();
  cells()[3].getComponent(Button)!.click();
  press('node_battle');
  expect([asked.at(-1), kept()]).toEqual([
    ['MainLine.callStart', 14],
    ['', ''],
  ]);
});

test('a victory that counts late opens the next stage on the map', () => {
  open();
  storage.set('lockChapterList', '{"2":1}');
  levelmanager.instance.setLevelData(20, 0);
  bus.emit(UI_EVT.RECORDS_TOLD);
  play(0.05);
  expect([textOf('text_title'), chosen(), popups]).toEqual(['第3章：寒潭古道', 1, [['prefab/onhook/unlockmap', 3]]]);
});

test('a stage whose map is missing costs no stamina', async () => {
  const stage = levelmanager.instance.getMapCfgData(13)!;
  const { mapFile } = stage;
  open();
  cells()[2].getComponent(Button)!.click();
  stage.mapFile = 'nowhere';
  press('node_battle');
  await loadsSettled();
  stage.mapFile = mapFile;
  expect([asked, said]).toEqual([[], ['地图加载失败，请稍后再试']]);
});

test('while the map loads a stage is started once, and not for whoever has gone elsewhere', () => {
  open();
  const loaded: AssetLoaded[] = [];
  const load = vi.spyOn(resmanager.instance, 'loadResource');
  load.mockImplementation((_, path, answer) => void (path.includes('/map/') && loaded.push(answer!)));
  const come = () => {
    for (const answer of loaded.splice(0)) answer(null, {} as Asset);
  };
  press('node_battle');
  press('node_battle');
  come();
  press('node_battle');
  view.destroy();
  come();
  load.mockRestore();
  expect([asked, said]).toEqual([[['MainLine.callStart', 14]], []]);
});

test('what the last victory opened is announced', () => {
  storage.set('lockChapterList', '');
  levelmanager.instance.setLevelData(10, 0);
  open();
  expect(popups).toEqual([['prefab/onhook/unlockmap', 2]]);
});

test('in a team the leader starts and chooses where both can go; the partner urges or leaves', async () => {
  const player = { roleId: 1, baseInfo: { roleID: 1, name: '甲', power: 1, lvl: 20, sex: 1, face: 1, frame: 1 } };
  const team = {
    roleInfoList: [player, { ...player, baseInfo: { ...player.baseInfo, name: '乙' } }],
    isTeamFinish: true,
    isTeamLeader: true,
    mapID: 10001,
    otherMapId: 7,
    setBattleTeamData() {},
    leave: vi.fn(),
    stayBehind() {},
    clear() {},
    checkOtherTeamBattle: (_: number, go: () => void) => go(),
  };
  levelmanager.instance.setLevelData(25, 10001);
  idlemap.team = team;
  idlemap.recruiting = { getBeRecruited: () => [{}] };
  // The room's stage is shown, although the leader could play a later one.
  open();
  await loadsSettled();
  expect([!!find('node_map'), !!find('guanqiaList'), !!find('hero_2'), !!find('btn_invite')]).toEqual([
    false,
    false,
    true,
    false,
  ]);
  // Invitations that the player only looked at stay.
  press('btn_recruited');
  expect(textOf('text_count', find('btn_recruited')!)).toBe('1');

  battle.setServerData({ setting: { ks: 1 } });
  playerdata.instance.updateRoleData({ hp: 0 });
  press('node_battle');
  expect(asked).toEqual([['MainLine.callStart', 10001]]);

  press('btn_right');
  expect(said).toEqual(['你的队友还不能挑战下一关卡']);
  team.otherMapId = 15;
  vi.spyOn(Server.MatchRecruit, 'callChangeMap').mockReturnValueOnce(false);
  const title = textOf('text_title');
  press('btn_right');
  expect(textOf('text_title')).toBe(title);
  press('btn_right');
  expect(asked.at(-1)).toEqual(['MatchRecruit.callChangeMap', 10002]);

  team.isTeamLeader = false;
  bus.emit(BATTLE_MSG.BATTLE_MSG_Leave_ROOM);
  play(0.05);
  expect([find('node_battle'), find('btn_left')]).toEqual([undefined, undefined]);
  press('btn_urge');
  expect(asked.at(-1)).toEqual(['MatchRecruit.callUrgeRecruiter']);
  press('btn_leave');
  expect(team.leave).toHaveBeenCalledOnce();
});

test('idle rewards are collected after the first minute; the answer closes the dialog', () => {
  const now = ask.serverTime();
  vi.spyOn(ask, 'serverTime').mockReturnValue(now);
  handupmanager.instance.setOnHookTime(now - 59);
  playerdata.instance.setVipDB({ vipExp: 0 });
  open(hookrewardtipPrefab)
    .getComponent(hookrewardtip)!
    .setData([{ objectID: GOLD, objectCount: 80 }]);
  expect(textOf('text_gold')).toBe('39/分');
  press('btn_reward');
  expect([said.length, asked]).toEqual([1, []]);
  handupmanager.instance.setOnHookTime(now - 60);
  press('btn_reward');
  playerdata.instance.updateRoleData({ hp: 9 });
  press('btn_speed');
  expect([asked, popups]).toEqual([[['Onhook.hookAward']], [['prefab/onhook/buyalive']]]);
  playerdata.instance.updateRoleData({ hp: 90 });
  handupmanager.instance.setSpeedRewardTimes(1);
  bus.emit(NET_EVT.ONHOOK_SPEED_AWARD, {});
  press('btn_speed');
  expect([textOf('text_left'), said.length, asked.length]).toEqual(['剩余:0/1', 2, 1]);
  bus.emit(NET_EVT.ONHOOK_LOGOUT_AWARD, { data: { startTime: 0 } });
  expect(view.valid).toBe(false);
});

test.each([
  [45, [], [BOX.READY, BOX.FAR, BOX.FAR, BOX.FAR]],
  [100, [101], [BOX.TAKEN, BOX.READY, BOX.READY, BOX.READY]],
])('with %i chivalry points and %j taken the boxes are %j', (ks, ksr, looks) => {
  battle.setServerData({ ks, ksr });
  open(ksttipsPrefab);
  expect(find('node_boxes')!.children.map((box) => box.getComponent(progressbox)!.state)).toEqual(looks);
  expect(textOf('text_count')).toBe(`侠义值 ${ks}/100`);
  press('check_gou');
  expect([asked, find('mark')]).toEqual([[['MainLine.callModifySetting', { ks: 1 }]], undefined]);
  battle.updataServerData({ setting: { ks: 1 } });
  bus.emit(UI_EVT.RECORDS_TOLD);
  play(0.1);
  expect(find('mark')).toBeDefined();
});
