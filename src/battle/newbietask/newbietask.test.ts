import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { levelmanager } from '#battle/mainline/levelmanager';
import { newbietaskmanager } from '#battle/newbietask/newbietaskmanager';
import tipPrefab from '#battle/newbietask/newbietaskTip.prefab';
import { startClient } from '#channel/testclient';
import {
  BEAST_CAGE,
  BEAST_EXPERIENCE,
  BREAK_PILL,
  BRONZE_CHEST,
  CHEST_KEY,
  CLOTH,
  CULTIVATION,
  EXPERIENCE,
  GOLD,
  INSTRUMENT_LOT,
  METHOD_PAGE,
  MIND_PAGE,
  MOUNT_EXPERIENCE,
} from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { DAY, HOUR } from '#data/tools/calendar';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { textOf } from '#engine/testing';
import { equipmanager } from '#equipment/gear/equipmanager';
import { holymanager } from '#equipment/gems/holymanager';
import { Server } from '#net/link/csdefmanager';
import { rows as serverRows } from '#server/base/tables';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

const tasks = newbietaskmanager.instance;
const rewards = vi.fn();
const rows = () => clientdb.instance.rows('newbietask');

const client = await startClient();
beforeAll(async () => {
  Object.assign(tipsmanager.instance, { showGetRewardTip: rewards });
});
beforeEach(() => client.enter('beginner'));

test('progress reads as a count, or as the chapter of a stage', () => {
  const [counting, stage] = [901, 1002].map((type) => rows().find((row) => row.condType === type)!.ID);
  const cases: [object, string, boolean][] = [
    [{ taskID: 0, taskValue: 0, state: 0 }, '(0/1)', false],
    [{ taskID: counting, taskValue: 3, state: 0 }, '(3/5)', false],
    [{ taskID: counting, taskValue: 7, state: 1 }, '(5/5)', true],
    [{ taskID: counting, taskValue: 7 }, '(5/5)', true],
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

const gemsOf = (kind: number) => holymanager.instance.getUnHolyListByBaseID(kind).map((gem) => gem.getID());

/** The requests by which a beginner does a task, by `condType`, with only what the game has given so far. */
const deeds: Record<number, () => unknown> = {
  103: () => Server.Onhook.speedAward(),
  104: travel,
  105: openBoxes,
  106: () => Server.Item.openBox(BRONZE_CHEST, 1, 0),
  601: () => Server.Recruit.BazaarDraw(1, 1),
  702: () => Server.Holy.merge(gemsOf(62001).slice(0, 3)),
  704: () => Server.Holy.useHoly(2, 0, gemsOf(61001)[0]),
  805() {
    openBoxes();
    for (const times of [10, 1]) Server.Faqi.gachaPull(-1, times);
  },
  806: () => Server.Animal.catch(1),
  807: () => Server.Faqi.oneClickStarUp(),
  808() {
    Server.Animal.catch(10);
    for (const { ID } of clientdb.instance.rows('animalinfo')) {
      Server.Animal.active(ID);
      Server.Animal.upgrade(ID);
    }
  },
  901() {
    travel();
    Server.Equip.oneKeyEnhance([1, 2, 3, 4]);
  },
  905: () => Server.Equip.advance(1),
  906: () => Server.Equip.star(1, 1),
  907: () => Server.Equip.soulUp(1),
  908: () => Server.Equip.decompose([6]),
  909() {
    Server.Recruit.BazaarDraw(2, 1);
    for (const piece of equipmanager.instance.getUnequippedList()) {
      Server.Equip.useEquip(piece.getID(), clientdb.instance.getSlotIDByEquipType(piece.type)[0]);
    }
  },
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
    client.servers.control.moveClock(7200);
    Server.Pet.through(1, []);
  },
  3003() {
    for (const slot of [1, 2, 3, 4, 5]) Server.Pet.bodyGrade(slot, 1);
    Server.Pet.bodyQuench(1, 1);
  },
  3101() {
    for (const id of new Set(clientdb.instance.rows('wuxueEffect1').map(({ wuxueId }) => wuxueId)))
      Server.WuxueEffect1.levelUp(id);
  },
  3102: () => Server.WuxueEffect2.levelUp(2001),
  3103: () => Server.WuxueSkill1.callUnlock(3001),
  3104: () => [3002, 3003].map((id) => Server.WuxueSkill1.callUnlock(id)) && Server.WuxueSkill2.unlock(4001),
  3201: () => Server.Mounts.upgrade(),
  3202: () => Server.Mounts.insight(2),
  3203: () => Server.Wing.upgrade(),
  3204: () => Server.Wing.insight(2),
  3301: () => Server.Fashion.activeFashion(192002),
  3302() {
    for (const { ID } of clientdb.instance.rows('fashion')) {
      Server.Fashion.activeFashion(ID);
      Server.Fashion.fashionStar(ID, CLOTH);
    }
  },
  3401: () => Server.Treasure.active(170001),
  3501: () => Server.AwardCenter.oneTakeAward(),
};

/** What a day of play brings, for tasks that take several days. */
const income: Record<number, number> = {
  ...{ [GOLD]: 5_000_000, [CULTIVATION]: 1_000_000, [BREAK_PILL]: 500, [INSTRUMENT_LOT]: 100, [CHEST_KEY]: 5 },
  ...{ [BEAST_CAGE]: 10, [BEAST_EXPERIENCE]: 1_000_000, [MIND_PAGE]: 1000, [METHOD_PAGE]: 5000, [CLOTH]: 500 },
  ...{ [MOUNT_EXPERIENCE]: 500_000, 40051: 5000, 40052: 5000, 40053: 5000, 40054: 5000, 40055: 5000 },
  ...{ 46101: 1, 62001: 3 },
};

function passDay(): void {
  client.servers.control.moveClock(DAY);
  for (const id in income) client.servers.control.give('beginner', Number(id), income[id]);
  Server.Player.queryRedPoint();
}

function travel(): void {
  client.servers.control.moveClock(HOUR);
  Server.Onhook.hookAward();
}

function win(stage = levelmanager.instance.getCurMapId() + 1): void {
  client.servers.control.moveClock(1800);
  Server.MainLine.callStart(stage);
  Server.MainLine.callSettlement(stage, 10_000, 1, 100);
}

/** Midnight may have reset the day's missions; victories alone are enough for two boxes. */
function openBoxes(): void {
  win(1);
  for (const { ID } of clientdb.instance.rows('activitymission')) Server.ActivityMission.takeAward(ID);
  for (const { ID } of clientdb.instance.rows('activitymissionscore')) Server.ActivityMission.takeBox(ID);
}

test('every task leads to a door that is open by then, can be done with what the game has given, and pays', async () => {
  expect(await client.ask(() => Server.NewbieTask.takeAward())).toEqual([text(108005)]);
  // Tasks that come again at each level are tried once.
  const seen = new Set<string>();
  const list = serverRows('newbietask');
  list.splice(0, list.length, ...list.filter(({ name }) => !seen.has(name) && seen.add(name)));
  for (const { ID, title, condType, condParam, jump } of list) {
    expect(tasks.getCurrentTask()!.ID).toBe(ID);
    if (condParam[1]) {
      // What was done yesterday doesn't count, but a reward that waits is still there.
      const before = tasks.isRedPoint() ? tasks.getProgress().now : 0;
      await client.ask(passDay);
      expect(tasks.getProgress().now, title).toBe(before);
    }
    const way = clientdb.instance.getData('obtainway')![jump];
    expect(obtainmanager.instance.isWayOpen(way), `${title}: ${way.name}`).toBe(true);
    let said: string[] = [];
    for (let tries = 0; tries < 80 && !tasks.isRedPoint(); tries++) said = await client.ask(deeds[condType]);
    expect(tasks.isRedPoint(), `${title} ${condParam[0]}: ${[...new Set(said)]}`).toBe(true);
    rewards.mockClear();
    await client.ask(() => Server.NewbieTask.takeAward());
    expect(rewards, title).toHaveBeenCalledOnce();
  }
  expect([tasks.isOver(), tasks.isRedPoint()]).toEqual([true, false]);
  expect(await client.ask(() => Server.NewbieTask.takeAward())).toEqual([text(108005)]);
});
