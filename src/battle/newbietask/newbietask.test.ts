import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { levelmanager } from '#battle/mainline/levelmanager';
import { newbietaskmanager } from '#battle/newbietask/newbietaskmanager';
import tipPrefab from '#battle/newbietask/newbietaskTip.prefab';
import { startClient, type TestClient } from '#channel/testclient';
import { EXPERIENCE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { textOf } from '#engine/testing';
import { Server } from '#net/link/csdefmanager';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

const tasks = newbietaskmanager.instance;
const rewards = vi.fn();
const rows = () => clientdb.instance.rows('newbietask');
let client: TestClient;

beforeAll(async () => {
  client = await startClient();
  Object.assign(tipsmanager.instance, { showAttrChangeTip: () => {}, showGetRewardTip: rewards });
});
beforeEach(() => client.enter('beginner'));
afterAll(() => client.end());

test('progress reads as a count, or as the chapter of a stage', () => {
  const [counting, stage] = [901, 1002].map((type) => rows().find((row) => row.condType === type)!.ID);
  const cases: [object, string, boolean][] = [
    [{ taskID: 0, taskValue: 0, state: 0 }, '(0/1)', false],
    [{ taskID: counting, taskValue: 3, state: 0 }, '(3/5)', false],
    [{ taskID: counting, taskValue: 7, state: 1 }, '(5/5)', true],
    [{ taskID: counting, taskValue: 7, state: 2 }, '(5/5)', false],
    [{ taskID: stage, state: 0 }, '(0/2)', false],
    [{ taskID: stage, taskValue: 11, state: 1 }, '(2/2)', true],
  ];
  for (const [record, progress, waits] of cases) {
    tasks.setNewbieTaskDB(record);
    engine.run(instantiate(tipPrefab));
    play(0.1);
    expect([textOf('text_process'), tasks.isRedPoint()]).toEqual([progress, waits]);
  }
});

/** How a beginner does what a task asks for, with nothing but what the game has given so far. */
const deeds: Record<number, () => unknown> = {
  103: () => Server.Onhook.speedAward(),
  104: () => client.servers.control.moveClock(3600) ?? Server.Onhook.hookAward(),
  105: openBoxes,
  702: () => Server.Holy.merge([2, 3, 4]),
  704: () => Server.Holy.useHoly(2, 0, 1),
  805: () => Server.Faqi.gachaPull(-1, 10),
  806: () => Server.Animal.catch(1),
  807: () => Server.Faqi.oneClickStarUp(),
  901: () => Server.Equip.oneKeyEnhance([1, 2, 3, 4]),
  905: () => Server.Equip.advance(1),
  906: () => Server.Equip.star(1, 1),
  907: () => Server.Equip.soulUp(1),
  908: () => Server.Equip.decompose([6]),
  909: () => Server.Equip.useEquip(5, 5),
  1001: () => win(),
  1002: () => win(),
  1005: () => client.servers.control.give('beginner', EXPERIENCE, 1_000_000) ?? Server.Player.queryRedPoint(),
  2021: () => {
    win();
    Server.GodTask.reward(1, 1, 1);
  },
  3002: () => {
    Server.Pet.upgrade(1, 1);
    Server.Pet.break(1);
  },
  3003: () => Server.Pet.bodyGrade(1, 1),
  3101: () => Server.WuxueEffect1.levelUp(1001),
  3102: () => Server.WuxueEffect2.levelUp(2001),
  3103: () => Server.WuxueSkill1.callUnlock(3001),
  3104: () => [3002, 3003].map((id) => Server.WuxueSkill1.callUnlock(id)) && Server.WuxueSkill2.unlock(4001),
  3201: () => Server.Mounts.upgrade(),
  3202: () => Server.Mounts.insight(2),
  3203: () => Server.Wing.upgrade(),
  3204: () => Server.Wing.insight(2),
  3301: () => Server.Fashion.activeFashion(192002),
  3401: () => Server.Treasure.active(170001),
  3501: () => Server.AwardCenter.oneTakeAward(),
};

function win(stage = levelmanager.instance.getCurMapId() + 1): void {
  client.servers.control.moveClock(1800);
  Server.MainLine.callStart(stage);
  Server.MainLine.callSettlement(stage, 10_000, 1, 100);
}

/** Midnight may have come meanwhile, and the day's missions anew: victories alone are enough for two boxes. */
function openBoxes(): void {
  win(1);
  for (const { ID } of clientdb.instance.rows('activitymission')) Server.ActivityMission.takeAward(ID);
  for (const { ID } of clientdb.instance.rows('activitymissionscore')) Server.ActivityMission.takeBox(ID);
}

test('every task leads to a door that is open by then, can be done with what the game has given, and pays', async () => {
  expect(await client.ask(() => Server.NewbieTask.takeAward())).toEqual([text(108005)]);
  for (const { ID, title, condType, jump } of rows()) {
    expect(tasks.getCurrentTask()!.ID).toBe(ID);
    const way = clientdb.instance.getData('obtainway')![jump];
    expect(obtainmanager.instance.isWayOpen(way), `${title}: ${way.name}`).toBe(true);
    let said: string[] = [];
    for (let tries = 0; tries < 80 && !tasks.isRedPoint(); tries++) said = await client.ask(deeds[condType]);
    expect(tasks.isRedPoint(), `${title}: ${said}`).toBe(true);
    rewards.mockClear();
    await client.ask(() => Server.NewbieTask.takeAward());
    expect(rewards, title).toHaveBeenCalledOnce();
  }
  expect([tasks.isOver(), tasks.isRedPoint()]).toEqual([true, false]);
  expect(await client.ask(() => Server.NewbieTask.takeAward())).toEqual([text(108005)]);
});
