import { connect } from 'node:net';
import { afterAll, expect, test } from 'vitest';
import { GOLD } from '#data/goods';
import { startServers } from '#server/main';
import { type Account, allRequests, askAccount, numbers, PlainClient } from '#server/testclient';

const servers = await startServers();
afterAll(() => servers.close());

async function get(path: string) {
  return (await fetch(new URL(path, servers.httpUrl))).json();
}

const account = (act: string, name: string, password: string, more = {}) =>
  askAccount(servers, act, name, password, more);
const enter = (name: string) => PlainClient.enter(servers, name);

test('the world information leads to the servers, the notices and the chat', async () => {
  const { data } = await get('world/update?&ver=1.0.0&channel=1');
  const world = await get(data.worldInfo);
  const count = (state: number) => world.gameServerList.filter((one: { state: number }) => one.state === state).length;
  expect([count(0), count(2)]).toEqual([1, 1]);
  const [notice] = JSON.parse((await get(world.data.noticeList.notice_url)).data);
  expect(JSON.parse(notice.content).ops[0].insert).toBeTruthy();
  expect(world.data.chatSvrList.chat_svr_url).toBe(servers.chatUrl);
});

test('an account opens only with its password', async () => {
  const password = 'a&b #%"密码';
  expect(await account('register', 'mei', password, { password2: 'other' })).toEqual({
    code: 'player_register_passwd',
  });
  expect(await account('register', 'mei', password, { password2: password })).toMatchObject({ code: 'success' });
  expect(await account('register', 'mei', 'x', { password2: 'x' })).toEqual({ code: 'player_register_name_dup' });
  expect(await account('login', 'mei', 'x')).toEqual({ code: 'common_game_token' });
  expect((await account('login', 'mei', password)).code).toBe('success');
  expect(await get('Account/Login?params={half')).toEqual({ code: 'login_args_error' });
});

test('the game link lets in who shows the token of the last login', async () => {
  const old = (await account('login', 'token', 'secret')).data;
  const fresh = (await account('login', 'token', 'secret')).data;
  const cases: [Account, number, unknown[]][] = [
    [old, 12, [5, 2]],
    [{ ...fresh, loginToken: '' }, 12, [5, 2]],
    [fresh, 99, [5, 2]],
    [fresh, 4, [5, 1]],
    [fresh, 12, [3, expect.any(Number)]],
  ];
  for (const [login, server, answer] of cases) {
    expect(await (await PlainClient.open(servers.gameUrl)).login(login, server)).toEqual(answer);
  }
});

test('entering the game brings 61 records that the client waits for, the role first and the others last', async () => {
  const { messages } = await enter('first');
  const names = messages.map(({ name }) => name);
  const last = new Set(names.slice(-60));
  expect(names[0]).toBe('Player.onSetRoleDB');
  expect(last.size).toBe(60);
  expect(last).not.toContain('Player.onSetFrameDB');
  expect(messages.every(({ data, time }) => data && time > 0)).toBe(true);
});

test('a role is created once, keeps its state, and the record changes before the answer', async () => {
  const client = await enter('creator');
  const created = await client.ask('Player', 'roleCreate', '云外鹤', 1, 0, 'DEVICE');
  expect(created.map(({ name }) => name)).toEqual(['Player.onUpdateRoleDB', 'Player.onRoleCreate']);
  expect(created[0].data).toMatchObject({ roleName: '云外鹤', sex: 0, isNewPlayer: 0 });
  expect(await client.ask('Player', 'roleCreate', '别名', 1, 0, 'DEVICE')).toMatchObject([{ data: 'role_create_dup' }]);
  const other = await enter('namesake');
  expect(await other.ask('Player', 'roleCreate', '云外鹤', 1, 1, '')).toMatchObject([
    { data: 'role_create_name_used' },
  ]);

  client.socket.close();
  await client.closed;
  const again = (await account('login', 'creator', 'secret')).data;
  expect([again.loginTrack, again.role_list]).toEqual([[12], { 12: { level: 1 } }]);
  expect((await enter('creator')).messages[0].data).toMatchObject({ roleName: '云外鹤', isNewPlayer: 0 });
});

test('names with signs that hide or turn what stands around them are refused', async () => {
  const client = await enter('disguised');
  const hidden = ['云\u0007中鹤', '\u202e云外鹤', '云\u200f', '云\u200b中鹤', '\ud800云', '云 中', ''];
  const blank = ['\u3164', '\u2800', '\ue000云', '云\u0336\u0336鹤', '[fontColor=c8452f]'];
  for (const name of [...hidden, ...blank]) {
    const answer = await client.ask('Player', 'roleCreate', name, 1, 0, '');
    expect(answer).toMatchObject([{ data: 'role_create_name_valid' }]);
  }
  const [{ data }] = await client.ask('Player', 'roleCreate', 'の清风★', 1, 0, '');
  expect(data).toMatchObject({ roleName: 'の清风★' });
});

test('others see a hero as strong as his attributes make him; absurd ones are refused', async () => {
  const client = await enter('boaster');
  const { roleID } = client.messages[0].data as { roleID: number };
  const absurd = [{ 2: 1e300 }, { 2: 50_000 }, { 1: -5 }, { 1: '9' }, { 1030: 1e9 }, { 1: 10, 1040: 60_000 }];
  expect(await client.ask('Player', 'tellPower', 9e15, { 1: 1000, 2: 100, 777: 5 })).toEqual([]);
  for (const attributes of absurd) {
    expect(await client.ask('Player', 'tellPower', 1, attributes)).toMatchObject([{ data: 'common_game_praram' }]);
  }
  const [{ data }] = await client.ask('Player', 'queryRoleDetailInfo', roleID);
  expect(data).toMatchObject({ baseInfo: { power: 3600 }, attr: { 1: 1000, 2: 100 } });
  expect(data).not.toHaveProperty('attr.777');
});

test('what can not be paid is refused and changes nothing', async () => {
  const client = await enter('buyer');
  const bought = await client.ask('Player', 'buyHp');
  expect(bought.map(({ name }) => name)).toEqual(['Player.onUpdateRoleDB', 'Player.onBuyHp']);
  const { diamond } = bought[0].data as { diamond: number };
  for (let left = diamond; left >= 100; left -= 100) await client.ask('Player', 'buyHp');
  expect(await client.ask('Player', 'buyHp')).toMatchObject([
    { name: 'ErrorCode.onErrorCode', data: 'mall_buy_object_diamond' },
  ]);
});

test('a client that lost its link comes back with the login frame alone; a new one has to enter', async () => {
  const login = (await account('login', 'dropper', 'secret')).data;
  const first = await PlainClient.open(servers.gameUrl);
  await first.login(login);
  await first.ask('Player', 'enterGame', '', 12);
  servers.control.dropLinks();
  await first.closed;

  const second = await PlainClient.open(servers.gameUrl);
  await second.login(login, 12, 2);
  expect(second.messages.length).toBe(first.messages.length);

  const third = await PlainClient.open(servers.gameUrl);
  await third.login(login);
  expect(third.messages).toEqual([]);
});

test('a second device puts the first one out', async () => {
  const first = await enter('twice');
  const second = await enter('twice');
  await first.closed;
  expect(first.messages.at(-1)?.data).toBe('common_player_login_other_device');
  expect(await second.ask('Player', 'queryRedPoint')).toHaveLength(1);
});

test('half and malformed frames do no harm', async () => {
  const client = await enter('clumsy');
  const known = client.messages.length;
  const frames = ['', '{"MSG_TYPE":3,"MSG_D', 'null', '[]', '7', '{"MSG_TYPE":3}', '{"MSG_TYPE":3,"MSG_DATA":{}}'];
  for (const frame of frames) client.socket.send(frame);
  const { Player } = numbers;
  const neither = { valueOf: 1, toString: 1 };
  for (const data of [[], [null, null], [1e9, 0], [Player, 99], [Player, -1], [Player, 'length'], ['__proto__', 0]]) {
    client.send(3, data);
  }
  client.send(2, [3, 'uuid', 0, 'token', neither, '']);
  await client.settle();
  expect(client.messages.length).toBe(known);
  for (const count of [neither, [1], '1', 1.5, true, null]) {
    expect(await client.ask('Player', 'buyCp', count)).toMatchObject([{ data: 'common_game_praram' }]);
  }
  expect(await client.ask('Player', 'modifyRoleName', 7)).toMatchObject([{ data: 'common_game_praram' }]);
  expect(await client.ask('ActivityDaily', 'useGiftCode', 'x'.repeat(1e6))).toMatchObject([
    { data: 'activity_giftcode_invalid' },
  ]);
  const loud = await enter('loud');
  loud.socket.send(`"${'x'.repeat(2e6)}"`);
  await loud.closed;

  // A frame that announces ten bytes and ends after one.
  const { hostname, port } = new URL(servers.gameUrl);
  const raw = connect(+port, hostname);
  raw.write('GET / HTTP/1.1\r\nHost: x\r\nUpgrade: websocket\r\nConnection: Upgrade\r\n');
  raw.write('Sec-WebSocket-Version: 13\r\nSec-WebSocket-Key: AAAAAAAAAAAAAAAAAAAAAA==\r\n\r\n');
  await new Promise((resolve) => raw.once('data', resolve));
  raw.end(Buffer.from([0x81, 0x8a, 1]));
  await new Promise((resolve) => raw.resume().once('close', resolve));
  expect(await client.ask('Player', 'queryRedPoint')).toHaveLength(1);
});

test('whatever a request brings, it is granted or refused', async () => {
  const client = await enter('intruder');
  servers.control.outfit('intruder', 100, 100);
  const most = Number.MAX_SAFE_INTEGER;
  const odd = [
    [0, {}],
    [-1, [-1]],
    [1, [1]],
    [1, [null]],
    [7, { 1: null, pet: [{}], item: [null] }],
    [most, [[most], { id: most, num: most }]],
  ];
  const failed: string[] = [];
  for (const { module, name, types } of allRequests()) {
    const valuesOf = ([int, other]: unknown[]) =>
      types.map((type) => (type === 'int' ? int : type === 'string' ? `${int}` : other));
    const answers = await Promise.all(odd.map((one) => client.ask(module, name, ...valuesOf(one))));
    if (answers.flat().some(({ data }) => data === 'common_game_db')) failed.push(`${module}.${name}`);
  }
  expect(failed).toEqual([]);
});

test('the control commands work, over HTTP too', async () => {
  const client = await enter('tester');
  const command = async (name: string, values: unknown[], type = 'application/json') => {
    const request = { method: 'POST', headers: { 'content-type': type }, body: JSON.stringify(values) };
    return (await fetch(`${servers.httpUrl}control/${name}`, request)).status;
  };
  expect(await command('refuseNext', ['Player', 'buyHp', 'common_func_disable'])).toBe(200);
  expect(await client.ask('Player', 'buyHp')).toMatchObject([{ data: 'common_func_disable' }]);
  expect((await client.ask('Player', 'buyHp')).at(-1)?.name).toBe('Player.onBuyHp');

  const { time } = client.messages[0];
  expect(await command('moveClock', [3600])).toBe(200);
  await client.settle();
  expect(client.messages.at(-1)?.time).toBeGreaterThanOrEqual(time + 3600);

  const nonsense: [string, unknown[]][] = [
    ['moveClock', []],
    ['moveClock', ['soon']],
    ['moveClock', [1e15]],
    ['give', ['nobody', GOLD, 5]],
    ['give', ['tester', 99, 5]],
    ['give', ['tester', GOLD, -5]],
    ['give', ['tester', GOLD, 0.5]],
    ['refuseNext', ['Player', 'buyHP', 'common_func_disable']],
    ['maintenance', [0]],
  ];
  for (const [name, values] of nonsense) expect(await command(name, values)).toBe(400);
  expect((await client.ask('Player', 'queryRedPoint')).at(-1)?.time).toBeLessThan(time + 3700);

  expect(await command('maintenance', [true], 'text/plain')).toBe(404);
  expect(await command('maintenance', [true])).toBe(200);
  await client.closed;
  expect(await get('world/update?')).toMatchObject({ code: 'common_game_maintain', time: expect.any(Number) });
  expect((await account('login', 'tester', 'secret')).code).toBe('common_game_maintain');
  servers.control.maintenance(false);
});
