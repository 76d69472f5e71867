import { beforeEach, expect, test, vi } from 'vitest';
import { startBattle, startFighter, wait } from '#battle/entry/testbattle';
import { levelmanager } from '#battle/mainline/levelmanager';
import { mainLine } from '#battle/mainline/mainline';
import { endOf } from '#battle/result/battleend';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { EXPERIENCE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { play } from '#engine/engine';
import { find, press, tap, textOf } from '#engine/testing';
import { wallTime } from '#engine/time/scheduler';
import { adsmanager } from '#main/adverts/adsmanager';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { kSocketNetStatusClose, socketmanager } from '#net/link/socketmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const STONE = 40012;
let battle: gathercontrol;

const client = await startFighter('faller');

beforeEach(async () => {
  battle = await startBattle(client);
});

const stones = () => clientdb.instance.getDataByID(STONE)!.getCount();
const give = (count: number) => client.give(STONE, count);
const settleWithNothing = () =>
  vi.spyOn(Server.MainLine, 'callSettlement').mockImplementation(() => {
    client.servers.control.push('faller', 'MainLine', 'onSettlement', {});
    return true;
  });
const refuse = (code: string) => client.servers.control.refuseNext('MainLine', 'callSettlement', code);

test('a victory shows what it brought, and how the level rose', async () => {
  const level = playerdata.instance.getLevel();
  battle.state.battleTime = 205;
  client.servers.control.playOn(205);
  await client.ask(() => battle.exitBattle(G_BATTLE_RESULT_TAB.Win));
  battle.exitBattle(G_BATTLE_RESULT_TAB.Failed);
  // Settled before the result opens: closing the game now loses nothing.
  expect([levelmanager.instance.getCurMapId(), !!find('gameover')]).toEqual([1, false]);
  await wait(2.75);
  // The bar grows from the old level.
  expect(textOf('exp_player/text_level')).toBe(`Lv.${level}`);
  await wait(2);
  expect([textOf('text_map'), textOf('text_value', find('node_facts')!.children[0])]).toEqual([
    '普通  第1章  第1关',
    '03:25',
  ]);
  expect(find('gameover')!.find('exp_player/text_level')).toBeTruthy();
  expect(playerdata.instance.getLevel()).toBeGreaterThan(level);
  expect(textOf('exp_player/text_level')).toBe(`Lv.${playerdata.instance.getLevel()}`);
  await wait(10);
  expect([!!find('lv_cell/goods'), textOf('text_wait')]).toEqual([true, '']);
  // An advert may bring more.
  await client.give(EXPERIENCE, 7);
  await wait(2);
  expect(textOf('exp_player/text_exp')).toContain(`经验 ${playerdata.instance.getExp()}/`);
  tap(20, 1200);
  expect(find('gameover')).toBeUndefined();
});

test.each<[string, said: string, act: () => unknown, seconds: number]>([
  ['refuse it', '这场战斗没有奖励', () => refuse('copyscene_challenge_sign'), 4],
  ['refuse it for now', '下次登录时再结算奖励', () => refuse('common_game_db'), 4],
  ['name no reward', '本场没有奖励', settleWithNothing, 4],
  ['say nothing', '下次登录时再结算奖励', () => vi.spyOn(Server.MainLine, 'callSettlement').mockReturnValue(true), 13],
  [
    'can’t be reached',
    '奖励将在重新连接后发放',
    () => vi.spyOn(socketmanager.instance, 'netStatus', 'get').mockReturnValue(kSocketNetStatusClose),
    13,
  ],
])('where the servers are to settle a victory and %s, the result says so', async (_, said, act, seconds) => {
  act();
  // The refusal arrives before the result opens.
  await client.ask(() => battle.exitBattle(G_BATTLE_RESULT_TAB.Win));
  await wait(seconds);
  expect(textOf('text_wait')).toBe(said);
  vi.restoreAllMocks();
  tap(20, 1200);
  expect(find('gameover')).toBeUndefined();
});

test('a victory that opens a slot for instruments leads there, once, and not before the player may go', async () => {
  const opened = () => [2, 3, 4].map((ID) => mainLine.opens!({ ID } as never)?.words);
  expect(opened()).toEqual(['法器添新位', '法器添新位', undefined]);
  vi.spyOn(levelmanager.instance, 'getCurMapId').mockReturnValue(2);
  expect(opened()).toEqual([undefined, '法器添新位', undefined]);
  vi.restoreAllMocks();
  const end = { ...endOf(battle), isWon: true, rewards: [] };
  const [training, instruments] = [3, 49];
  const show = (way: number) =>
    tipsmanager.instance.showTip('prefab/gather/tips/gameover', { ...end, opened: { words: '', way } });
  // From level 3 on.
  show(instruments);
  expect(find('btn_next')).toBeUndefined();
  tap(20, 1200);
  show(training);
  press('btn_next');
  await wait(0.5);
  expect([!!find('gameover'), scenemanager.instance.getCurViewData()?.sysData.sysID]).toEqual([
    false,
    SYS_VIEW_ENUM.PET_TRAIN_VIEW,
  ]);
});

test('a defeat before a boss tells how near it was', async () => {
  const boss = { data: { isBoss: true }, isDead: () => false, attrPart: { curHp: 361, hp: 1000 } };
  vi.spyOn(battle.enemysystem, 'enemyList', 'get').mockReturnValue([boss] as never);
  const { foeLife } = endOf(battle);
  vi.restoreAllMocks();
  tipsmanager.instance.showTip('prefab/gather/tips/gameover', { ...endOf(battle), foeLife, rewards: [] });
  await wait(1);
  expect(textOf('text_left')).toBe('首领尚余37%生命');
});

test('who falls can buy one more life, and keeps it; a refusal leaves the choice', async () => {
  await give(2);
  battle.myHeroDead();
  await wait(1);
  client.servers.control.refuseNext('SceneGather', 'callRevive', 'item_not_enough');
  await client.ask(() => press('btn_2'));
  await wait(5);
  expect([!!find('revivetip'), battle.clock.paused, stones()]).toEqual([true, true, 2]);
  await client.ask(() => {
    press('btn_2');
    press('btn_1');
  });
  expect([!!find('revivetip'), battle.clock.paused, stones(), battle.state.result]).toEqual([
    false,
    false,
    1,
    undefined,
  ]);
  battle.myHeroDead();
  await wait(1);
  expect([battle.state.result, !!find('gameover')]).toEqual([G_BATTLE_RESULT_TAB.Failed, true]);
});

test('a second life whose answer is lost with the link comes with the next one; nobody counts meanwhile', async () => {
  await give(3 - stones());
  battle.myHeroDead();
  await wait(1);
  const left = textOf('text_time');
  await client.loseAnswer(() => press('btn_2'));
  play(5);
  expect([textOf('text_time'), battle.state.result]).toEqual([left, undefined]);
  await client.until(() => !find('revivetip'));
  expect([battle.clock.paused, battle.state.result, stones()]).toEqual([false, undefined, 2]);
});

test('a question ends with the battle, whatever ends it; one that was still to come is never asked', async () => {
  battle.myHeroDead();
  await wait(1);
  battle.levelUp(1);
  battle.exitBattle(G_BATTLE_RESULT_TAB.Win);
  await wait(1);
  expect([find('revivetip'), find('skillselected'), battle.state.result]).toEqual([
    undefined,
    undefined,
    G_BATTLE_RESULT_TAB.Win,
  ]);
});

test('who does not decide within ten seconds has lost; a phone call doesn’t count', async () => {
  battle.myHeroDead();
  await wait(9);
  // Without a frame.
  wallTime.advance(5);
  await wait(0.1);
  expect(battle.state.result).toBeUndefined();
  await wait(2.5);
  expect([battle.state.result, !!find('revivetip')]).toEqual([G_BATTLE_RESULT_TAB.Failed, false]);
});

test('who has chosen an advert for another life is not hurried any more', async () => {
  vi.spyOn(adsmanager.instance, 'isOpenAds').mockReturnValue(true);
  battle.myHeroDead();
  await wait(1);
  press('ad_revive');
  vi.restoreAllMocks();
  await wait(20);
  expect([battle.state.result, !!find('revivetip')]).toEqual([undefined, true]);
  await client.ask(() => Server.SceneGather.callRevive());
  await wait(0.5);
  expect(find('revivetip')).toBeUndefined();
});

test('a defeat names what makes the hero stronger now, and leads there', async () => {
  await client.ask(() => battle.exitBattle(G_BATTLE_RESULT_TAB.Failed));
  await wait(1);
  expect([textOf('text_way'), textOf('text_gain')]).toEqual(['修炼境界', expect.stringMatching(/^战力 \+\d{3}/)]);
  press('btn_way');
  await wait(0.5);
  expect([!!find('gameover'), scenemanager.instance.getCurViewData()?.sysData.sysID]).toEqual([
    false,
    SYS_VIEW_ENUM.PET_TRAIN_VIEW,
  ]);
});
