import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { engine } from '#engine/engine';
import { find, press, showScene, textOf } from '#engine/testing';
import { Server } from '#net/link/csdefmanager';
import type { RoleDetail } from '#net/link/protocol';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showPlayerCard } from '#ui/people/playercard';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** 沈星河, one of the servers' own people, and a robot. */
const [PERSON, ROBOT] = [11_900_002, 7];

let asker: basecomponent;
const bus = eventmanager.getInstance();

const client = await startClient();
beforeAll(async () => {
  client.servers.control.outfit('lin', 40, 20);
  await client.enter('lin', 12, 'lin');
});
beforeEach(() => {
  vi.restoreAllMocks();
  showScene(tipLayers());
  asker = engine.scene!.addComponent(basecomponent);
});

async function look(...ids: number[]): Promise<void> {
  await client.ask(() => {
    for (const id of ids) showPlayerCard(asker, id);
  });
  await client.settle(1);
}
const icons = (name: string) => find(name)!.children.filter(({ active }) => active);
const buttons = () => [!!find('btn_friend'), !!find('btn_black')];

test('the last one who was tapped shows who he is, with all that he wears; nobody plays him, and the card says so', async () => {
  await look(ROBOT, PERSON);
  expect(find('node_tip')!.children).toHaveLength(1);
  expect(['text_title', 'text_name', 'text_guild', 'text_id'].map((name) => textOf(name))).toEqual([
    '江湖客',
    '沈星河',
    '仙盟：青云会',
    `沈星河   ID: ${PERSON}`,
  ]);
  expect(textOf('text_map')).toMatch(/^关卡：.+\(\d+-\d+\)$/);
  expect(icons('node_gear').length).toBeGreaterThan(3);
  expect(find('node_type_1')!.children.filter((slot) => find('relic_shown', slot)).length).toBeGreaterThan(2);
  press('icon', icons('node_gear')[0].parent!);
  await client.settle(1);
  expect(find('equipinfotip/node_cards')).toBeDefined();
});

test('a tap on his figure shows him closer, and beside him the companions with what they can do', async () => {
  await look(PERSON);
  press('btn_hero');
  await client.settle(1);
  const card = find('otherplayerheroinfo')!;
  const shown = () => [
    textOf('text_name', card),
    !!find('node_equip', card),
    find('node_skills', card)?.children.filter(({ active }) => active).length,
  ];
  expect(shown()).toEqual(['沈星河', true, undefined]);
  press('btn_right', card);
  expect(shown()).toEqual(['云遥+5', false, 4]);
  press('btn_left', card);
  press('icon', find('node_holy', card));
  await client.settle(1);
  expect(find('holyinfotip')).toBeDefined();
});

test('a record without belongings is a person in plain clothes', () => {
  const baseInfo = {
    roleID: 12_000_055,
    name: '<b>',
    lvl: 3,
    sex: 0,
    face: 0,
    frame: 0,
    power: 12,
    alliance_name: '旧盟',
  };
  tipsmanager.instance.showOpponentInfo({ baseInfo } satisfies RoleDetail);
  expect(['text_title', 'text_name', 'text_guild', 'text_map'].map((name) => textOf(name))).toEqual([
    '道友',
    '<b>',
    '仙盟：无',
    '关卡：无',
  ]);
  expect(icons('node_gear')).toEqual([]);
});

test.each([
  ['a stranger', false, false, [true, false]],
  ['a friend', true, false, [false, true]],
  ['a friend who was shut out', true, true, [false, false]],
])('%s: what can be done', async (_, isFriend, isShutOut, shown) => {
  vi.spyOn(ask, 'isFriend').mockReturnValue(isFriend);
  vi.spyOn(ask, 'isPlayerInBlacklist').mockReturnValue(isShutOut);
  await look(PERSON);
  expect(buttons()).toEqual(shown);
});

test('a stranger can be asked once, a friend shut out after a question; robots are nobody’s friends', async () => {
  const request = vi.spyOn(Server.Friend, 'askForFriend').mockReturnValue(true);
  await look(PERSON);
  press('btn_friend');
  expect([request.mock.calls, buttons()]).toEqual([[[PERSON]], [true, false]]);
  bus.emit(NET_EVT.FRIEND_ASK_FOR_FRIEND, {});
  expect([client.says.at(-1), buttons()]).toEqual(['已申请添加沈星河为好友，请等待对方同意', [false, false]]);

  const block = vi.spyOn(Server.Friend, 'addBlacklist').mockReturnValue(true);
  vi.spyOn(ask, 'isFriend').mockReturnValue(true);
  await look(PERSON);
  for (const answer of ['btn_1', 'btn_2']) {
    press('btn_black');
    await client.settle(1);
    press(`confirmtip/${answer}`);
  }
  expect(block.mock.calls).toEqual([[PERSON]]);
  bus.emit(NET_EVT.FRIEND_ADD_BLACKLIST, PERSON);
  expect([client.says.at(-1), buttons()]).toEqual(['已将沈星河拉入黑名单', [false, false]]);

  vi.spyOn(ask, 'isFriend').mockReturnValue(false);
  await look(ROBOT);
  expect(buttons()).toEqual([false, false]);
});
