import { afterAll, expect, test } from 'vitest';
import { startServers } from '#server/main';
import { PlainClient, TestChat } from '#server/testclient';

const servers = await startServers();
afterAll(() => servers.close());

const [WORLD, LOCAL, HEART] = [1, 2, 11];

async function join(name: string, server = 12, isNew = false) {
  const client = await PlainClient.enter(servers, name, server);
  await client.ask('Player', 'roleCreate', name, 1, 1, '');
  if (!isNew) servers.control.outfit(name, 10, 1);
  const { roleID } = client.messages[0].data as { roleID: number };
  const chat = await TestChat.join(servers, roleID, client.token);
  return { client, chat, roleID };
}

test('whoever comes finds people who have talked; whoever looks on hears more of them, and is answered', async () => {
  // A new player, who hasn't shut out anybody yet.
  const newcomer = await join('newcomer', 12, true);
  const before = newcomer.chat.heard.filter(({ data }) => data.msgType === WORLD);
  expect(before.length).toBeGreaterThan(9);
  expect(before.every(({ data }) => data.message && !/[{}]|undefined/.test(data.message) && data.senderNick)).toBe(
    true,
  );
  expect(new Set(before.map(({ data }) => data.time)).size).toBe(before.length);

  const { chat } = await join('guest');
  await chat.news();
  servers.control.moveClock(120);
  await chat.send(HEART, '');
  expect(await chat.news()).toEqual([]);
  for (let i = 0; i < 12; i++) {
    await chat.send(HEART, '');
    servers.control.moveClock(20);
  }
  expect((await chat.news()).length).toBeGreaterThan(1);

  await chat.send(WORLD, '沈星河，你好');
  servers.control.moveClock(10);
  expect((await chat.news())[0]).toBe('沈星河，你好');
});

test('a player speaks in his own name alone, to the world or to his server, and to nobody who has shut him out', async () => {
  const [lin, mei, far] = [await join('lin'), await join('mei'), await join('far', 11)];
  const stranger = await TestChat.join(servers, lin.roleID, 'guessed');
  const news = async () => {
    const heard = await Promise.all([lin, mei, far].map(({ chat }) => chat.news()));
    return heard.map((lines) => lines.filter((line) => line.startsWith('#')));
  };
  await news();
  // The line arrives exactly as it was typed.
  const line = '#<b>👍🏽\n晚上好&';
  await lin.chat.send(WORLD, line);
  expect(await news()).toEqual([[line], [line], [line]]);
  await lin.chat.send(LOCAL, '#本服');
  expect(await news()).toEqual([['#本服'], ['#本服'], []]);

  await stranger.send(WORLD, '#冒名');
  await mei.chat.send(WORLD, '#冒名', lin.roleID);
  expect([await news(), await stranger.news()]).toEqual([
    [[], [], []],
    ['login_args_error', 'login_args_error'],
  ]);

  await mei.client.ask('Friend', 'addBlacklist', lin.roleID);
  await lin.chat.send(WORLD, '#听不见');
  expect(await news()).toEqual([['#听不见'], [], ['#听不见']]);
  // He doesn't get it with his next login either.
  const again = await TestChat.join(servers, mei.roleID, mei.client.token);
  expect(await again.news()).not.toContain('#听不见');

  const newcomer = await join('new', 12, true);
  await newcomer.chat.news();
  await newcomer.chat.send(WORLD, '#刚来');
  expect([await news(), await newcomer.chat.news()]).toEqual([[[], [], []], ['role_common_level']]);

  // The limit of lines holds over all links of a player.
  const second = await TestChat.join(servers, far.roleID, far.client.token);
  await second.news();
  for (let i = 0; i < 4; i++) for (const chat of [far.chat, second]) await chat.send(WORLD, `#${i}`);
  const refused = [far.chat, second].map((chat) => chat.news().then((lines) => lines.includes('common_game_interval')));
  expect([(await news())[0], await Promise.all(refused)]).toEqual([
    ['#0', '#0', '#1', '#1', '#2'],
    [true, true],
  ]);
  servers.control.moveClock(10);
  await far.chat.send(WORLD, '#再来');
  expect((await news())[0]).toEqual(['#再来']);
});
