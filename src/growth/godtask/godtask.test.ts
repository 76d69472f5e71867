import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { HOUR } from '#data/tools/calendar';
import { godtaskmanager } from '#growth/godtask/godtaskmanager';
import { Server } from '#net/link/csdefmanager';
import { systemmanager } from '#ui/systems/systemmanager';

const gods = godtaskmanager.instance;
const rewards = vi.fn();

const client = await startClient();
beforeAll(async () => {
  eventmanager.getInstance().on(NET_EVT.GODTASK_REWARD, rewards, rewards);
});
beforeEach(() => client.enter('climber'));

test('what lies before the present level is taken, what it says nothing about is open', () => {
  gods.setGodTaskDB({ godID: 3, godLv: 2, task: { 1: { s: 1, v: 4 } } });
  const states = [gods.getTaskStatus(2, 6, 1), gods.getTaskStatus(3, 2, 1), gods.getTaskStatus(3, 2, 4)];
  expect([...states, gods.isRedPoint()]).toEqual([2, 1, 0, true]);
  // Life from the levels 2 of two gods.
  expect(gods.getAttr().ATTR_1).toBe(4800 + 12_668);
  const taken = { s: 2, v: 4 };
  gods.setGodTaskDB({ godID: 12, godLv: 6, task: { 1: taken } });
  expect([gods.isFinished(), gods.getTaskStatus(12, 6, 2)]).toEqual([false, 0]);
  gods.setGodTaskDB({ godID: 12, godLv: 6, task: { 1: taken, 2: taken, 3: taken, 4: taken } });
  expect([gods.isFinished(), gods.getTaskStatus(12, 6, 1)]).toEqual([true, 2]);
});

test('a level counts what is done from its beginning, pays each task once, and leads to the next', async () => {
  const claim = (place: number) => client.ask(() => Server.GodTask.reward(1, 1, place));
  await client.ask(() => client.servers.control.outfit('climber', 37, 30));
  expect(await claim(1)).toEqual([text(108005)]);
  const act = async (times: number, deed: () => unknown) => {
    for (let i = 0; i < times; i++) await client.ask(deed);
  };
  for (let i = 0; i < 3; i++) {
    client.servers.control.moveClock(HOUR);
    await client.win();
    await client.ask(() => Server.Onhook.hookAward());
  }
  expect([1, 2, 3, 4].map((place) => gods.getTaskStatus(1, 1, place))).toEqual([1, 1, 0, 0]);
  expect(systemmanager.instance.isRedPoint(5700)).toBe(true);
  await claim(1);
  expect([rewards.mock.calls.length, await claim(1)]).toEqual([1, [text(108005)]]);
  await act(5, () => Server.Equip.enhance(1, 1));
  await act(2, () => Server.Faqi.gachaPull(-1, 10));
  for (const place of [2, 3, 4]) await claim(place);
  expect(gods.getGodTaskDB()).toMatchObject({ godID: 1, godLv: 2, task: { 1: { s: 0, v: 0 } } });
  expect(gods.getAttr().ATTR_2).toBe(180);
});
