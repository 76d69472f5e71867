import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { gathermanager } from '#battle/entry/gathermanager';
import type { GatherStart } from '#battle/entry/gatherstart';
import ksttips from '#battle/mainline/ksttips.prefab';
import { levelmanager } from '#battle/mainline/levelmanager';
import { HOOK_STATE, handupmanager } from '#battle/onhook/handupmanager';
import { sdkmanager } from '#channel/sdkmanager';
import { startClient } from '#channel/testclient';
import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { type EventName, eventmanager } from '#data/events/eventmanager';
import { GOLD } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { HOUR } from '#data/tools/calendar';
import { storage } from '#engine/platform/storage';
import { instantiate } from '#engine/prefab';
import { showScene, textOf } from '#engine/testing';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const stages = levelmanager.instance;
const clock = handupmanager.instance;
const player = playerdata.instance;
const rewards: { objectID: number; objectCount: number }[][] = [];
let preview: object | undefined;

const client = await startClient();
beforeAll(async () => {
  Object.assign(tipsmanager.instance, {
    showTip: () => {},
    showGetRewardTip: (list: (typeof rewards)[0]) => rewards.push(list),
    showOnHookRewardTip: (list: object) => {
      preview = list;
    },
  });
  await client.enter('wanderer');
});
beforeEach(() => {
  rewards.length = 0;
});

const next = (event: EventName) =>
  new Promise<void>((done) => {
    const id = eventmanager.getInstance().on(
      event,
      () => {
        eventmanager.getInstance().off(id);
        done();
      },
      client,
    );
  });

/** Wins a stage, with the same requests as a battle. */
async function win(id: number): Promise<void> {
  const started = new Promise<GatherStart>((done) => {
    vi.spyOn(gathermanager.instance, 'onGatherStart').mockImplementation(async (start) => done(start));
  });
  expect(features.startStage(id)).toBe(true);
  expect(await started).toMatchObject({ battleType: 1, mapId: id });
  const over = next(NET_EVT.GATHER_GAMEOVER);
  client.servers.control.playOn(90);
  Server.MainLine.callSettlement(id, 10_000, 1, 50);
  await over;
}

test('a new player has a hero with some power, one open stage and an empty chest', () => {
  expect(features.fightPoint()).toBeGreaterThan(0);
  expect([stages.getCurMapId(), stages.getUnlockMapData()?.ID, stages.getUnlockMapData_team()]).toEqual([0, 1, null]);
  expect([clock.getOnHookState(), clock.getOnHookTimeDate().slice(0, 6)]).toEqual([HOOK_STATE.EMPTY, '00:00:']);
});

test('a victory opens the next stage; only battles leave skills to announce', async () => {
  const { stamina } = stages.getMapCfgData(1)!;
  const before = player.getAlive();
  await win(1);
  expect([stages.getCurMapId(), stages.getUnlockMapData()?.ID]).toEqual([1, 2]);
  expect(player.getAlive()).toBe(before - stamina);
  expect(player.getLevel()).toBeGreaterThan(1);

  const taught = { ...stages.getMapCfgData(2)!, unlockSkill: [11, 12] };
  vi.spyOn(stages, 'getMapCfgData').mockReturnValue(taught);
  stages.setLevelData(2, 0);
  expect(stages.getNewMapUnlockSkill()).toEqual([]);
  const view = { sysData: { sysID: SYS_VIEW_ENUM.GatherView } } as never;
  vi.spyOn(scenemanager.instance, 'getCurViewData').mockReturnValue(view);
  stages.setLevelData(2, 0);
  expect(stages.getNewMapUnlockSkill()).toEqual([]);
  stages.setLevelData(3, 0);
  stages.setLevelData(3, 10001);
  expect([stages.getNewMapUnlockSkill(), stages.getNewMapUnlockSkill()]).toEqual([[11, 12], []]);
  stages.setLevelData(3, 0);
  expect(stages.getNewMapUnlockSkill()).toEqual([]);
  vi.restoreAllMocks();
});

test('chapters hold their stages in order, and a new one is announced once on a device', () => {
  expect(stages.getChapterData(2)?.map((stage) => stage.map)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  expect(stages.getChapterData(2, true)?.map((stage) => stage.ID)).toEqual([10002]);
  expect([stages.getChapterData(99), stages.getMapMapChapter()]).toEqual([null, 10]);
  storage.set('lockChapterList', 'broken');
  stages.setLevelData(9, 0);
  expect(stages.getIsUnlockNewChapter()).toBe(false);
  stages.setLevelData(10, 0);
  expect([stages.getUnlockMapData()?.ID, stages.getUnlockMapData_team()?.ID]).toEqual([11, 10001]);
  expect(stages.getIsUnlockNewChapter()).toBe(true);
  stages.setIsUnlockNewChapter(2);
  expect(stages.getIsUnlockNewChapter()).toBe(false);
});

test.each([
  [59, '00:00:59', HOOK_STATE.EMPTY, false],
  [60, '00:01:00', HOOK_STATE.FILLING, false],
  [1800, '00:30:00', HOOK_STATE.FILLING, false],
  [1801, '00:30:01', HOOK_STATE.FILLING, true],
  [57_600, '16:00:00', HOOK_STATE.FULL, true],
  [99_999, '16:00:00', HOOK_STATE.FULL, true],
])('after %i idle seconds the clock shows %s', (seconds, text, state, red) => {
  const now = ask.serverTime();
  vi.spyOn(ask, 'serverTime').mockReturnValue(now);
  clock.setOnHookTime(now - seconds);
  expect([clock.getOnHookTimeDate(), clock.getOnHookState(), clock.isRedPoint()]).toEqual([text, state, red]);
  vi.restoreAllMocks();
});

test('idle rewards are what the preview promised, and the clock starts again', async () => {
  client.servers.control.moveClock(2 * HOUR);
  const gold = player.getGold();
  Server.Onhook.hookAwardPreview();
  await client.until(() => preview);
  const taken = next(NET_EVT.ONHOOK_LOGOUT_AWARD);
  Server.Onhook.hookAward();
  await taken;
  expect(rewards).toEqual([preview]);
  const paid = rewards[0].find((drop) => drop.objectID === GOLD)!.objectCount;
  expect(paid).toBeGreaterThan(clientdb.instance.getData('map')![1].goldRewardPerMin * 100);
  expect(player.getGold()).toBeGreaterThanOrEqual(gold + paid);
  expect(clock.getOnHookTime()).toBeLessThan(5);
});

test('midnight takes the chivalry points, also from the open popup', async () => {
  showScene(instantiate(ksttips));
  await client.ask(() => client.servers.control.push('wanderer', 'MainLine', 'onUpdate', { ks: 45 }));
  await client.settle(0.1);
  expect(textOf('text_count')).toBe('侠义值 45/100');
  await client.goOn(0);
  await client.settle(0.1);
  expect(textOf('text_count')).toBe('侠义值 0/100');
});

test('the next login finds everything as it was, another role starts clean', async () => {
  const [gold, level] = [player.getGold(), player.getLevel()];
  const enter = (name: string) => {
    sdkmanager.instance.resetLogin();
    return client.enter(name);
  };
  clientdb.instance.setServerCfg({ giftPack: [{ ID: '12' }] });
  await enter('stranger');
  expect([stages.getCurMapId(), player.getLevel()]).toEqual([0, 1]);
  expect(clientdb.instance.getGiftRewardByGiftPack(12)).toBeNull();
  await enter('wanderer');
  expect([stages.getCurMapId(), player.getGold(), player.getLevel()]).toEqual([1, gold, level]);
});
