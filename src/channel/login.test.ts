import { afterEach, expect, test, vi } from 'vitest';
import { sdkmanager } from '#channel/sdkmanager';
import { proposedServer } from '#channel/serverchoice';
import { startClient } from '#channel/testclient';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { GOLD } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { registered } from '#data/tables/tables';
import { loadsSettled } from '#engine/bundle';
import { device } from '#engine/platform/device';
import { storage } from '#engine/platform/storage';
import { wallTime } from '#engine/time/scheduler';
import { httpproxy } from '#net/account/httpproxy';
import { logindata } from '#net/account/logindata';
import type { Reply } from '#net/account/loginreplies';
import { csdefmanager, handle, Server } from '#net/link/csdefmanager';
import { insist } from '#net/link/insist';
import { kSocketNetStatusConnet, kSocketNetStatusOk, socketmanager } from '#net/link/socketmanager';
import { loadresmanager } from '#net/loading/loadresmanager';
import { numbers, PlainClient } from '#server/testclient';
import { resmanager } from '#startup/resmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const record = { level: 0, gold: 0, loads: 0 };

handle({
  Player: {
    onSetRoleDB({ data }) {
      Object.assign(record, data);
      record.loads++;
    },
    onUpdateRoleDB: ({ data }) => Object.assign(record, data),
  },
});
const client = await startClient();

afterEach(() => {
  sdkmanager.instance.resetLogin();
  vi.restoreAllMocks();
});

/** Special characters, which must be encoded in an address. The password must not appear in the log. */
const NAME = 'lin&co#1';
const PASSWORD = 'a&b=c%20 +#';

const linked = () => socketmanager.instance.netStatus === kSocketNetStatusOk && socketmanager.instance.getClientID();

test('a new player logs in, picks a server and reaches the main scene with all records', async () => {
  const logged = (['log', 'info', 'warn', 'error', 'debug'] as const).map((name) => vi.spyOn(console, name));
  await client.enter(NAME, 12, PASSWORD);
  expect(loadresmanager.instance.getMaxLoadCount()).toBeGreaterThan(registered.length);
  expect(loadresmanager.instance.getloadIndex()).toBe(loadresmanager.instance.getMaxLoadCount());
  expect(record).toMatchObject({ level: 1, gold: 10_000 });
  expect(Math.abs(socketmanager.instance.getNowServerTime() - Date.now() / 1000)).toBeLessThan(3);
  const { loginToken } = logindata.instance.myData!;
  const lines = logged.flatMap(({ mock }) => mock.calls).join('\n');
  for (const secret of [PASSWORD, encodeURIComponent(PASSWORD), loginToken]) expect(lines).not.toContain(secret);
});

test('a wrong password is said, frees the login button and changes nothing', async () => {
  await client.enter('keeper');
  const account = logindata.instance.myData;
  const refused = vi.fn();
  eventmanager.getInstance().on(NET_EVT.ERROR_CODE, refused, refused);
  client.login('keeper', 'wrong');
  await client.until(() => client.says.includes('密码错误'));
  expect(refused).toHaveBeenCalledWith('common_game_token');
  expect(logindata.instance.myData).toBe(account);
});

test('of two logins under way the newest counts, whatever is answered last', () => {
  const answers: ((reply: object) => void)[] = [];
  vi.spyOn(sdkmanager.instance, 'request').mockImplementation((_url, take) => answers.push(take as never));
  for (const name of ['old', 'new']) client.login(name);
  const account = (aUUID: string) => ({ code: 'success', data: { aUUID, role_list: {}, loginTrack: [] } });
  answers[1](account('new'));
  answers[0](account('old'));
  expect(logindata.instance.myData?.aUUID).toBe('new');
});

test('a login server that stays silent: after 10 s the player can send it again', async () => {
  logindata.instance.myData = null;
  const fetch = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      (_url, options) => new Promise((_, reject) => options?.signal?.addEventListener('abort', reject)),
    );
  client.login('patient');
  wallTime.advance(9.9);
  expect(client.questions).toEqual([]);
  wallTime.advance(0.1);
  await client.until(() => client.questions.length);
  fetch.mockRestore();
  client.press(0);
  await client.until(() => logindata.instance.myData);
});

test('a login server that is away at the start is asked everything again until it is back; its notices can be let go', async () => {
  const { fetch } = globalThis;
  let away = '';
  vi.spyOn(globalThis, 'fetch').mockImplementation((url, options) =>
    String(url).includes(away) ? Promise.reject(new TypeError('Failed to fetch')) : fetch(url, options),
  );
  logindata.instance.setGameServerList([]);
  logindata.instance.myData = null;
  sdkmanager.instance.init();
  client.login('early');
  await client.until(() => client.questions.length);
  client.press(0);
  await client.until(() => client.questions.length);
  away = '/notices';
  client.press(0);
  await client.until(() => client.questions.length);
  expect(logindata.instance.getGameServerList()).toHaveLength(12);
  client.press(1);
  await client.until(() => logindata.instance.myData);
  expect(client.questions).toEqual([]);
});

test('notices that fail to come later disturb nobody who plays already', async () => {
  const { fetch } = globalThis;
  let fail = () => {};
  vi.spyOn(globalThis, 'fetch').mockImplementation((url, options) =>
    String(url).includes('/notices') ? new Promise((_, reject) => (fail = reject)) : fetch(url, options),
  );
  sdkmanager.instance.init();
  await client.enter('reader');
  await client.ask(fail);
  expect(client.questions).toEqual([]);
});

test('a registration opens the account to its password; a refused one is forgotten', async () => {
  for (const answer of ['注册成功，请登录', '账号已被注册']) {
    logindata.instance.setRegisterParam({ aname: `${NAME}2`, passwd: PASSWORD, password2: PASSWORD, contact: '林' });
    httpproxy.instance.loginLoginServer();
    await client.until(() => client.says.includes(answer));
  }
  await client.loggedIn(`${NAME}2`, PASSWORD);
});

test.each([
  ['world/update', 'null'],
  ['world/update', '{"code":"success"}'],
  ['world/update', '{"code":"success","data":{"worldInfo":7}}'],
  ['world/info', '[]'],
  ['world/info', '{"code":"success"}'],
  ['world/info', '{"code":"success","gameServerList":[]}'],
  ['world/info', '{"code":"success","gameServerList":[null]}'],
  ['Account/Login', '7'],
  ['Account/Login', '{"code":"success"}'],
  ['Account/Login', '{"code":"success","data":{}}'],
  ['Account/Login', '{}'],
  ['Account/Login', '{"code":404,"message":404}'],
])('the login server answers %s with %s: the player is told and can try again', async (path, answer) => {
  const { fetch } = globalThis;
  let isOdd = true;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) =>
    isOdd && String(url).includes(path) ? new Response(answer) : fetch(url, options),
  );
  logindata.instance.myData = null;
  logindata.instance.setGameServerList([]);
  client.says.length = 0;
  sdkmanager.instance.init();
  client.login('odd');
  await client.until(() => client.questions.length || client.popups.length || client.says.length);
  isOdd = false;
  if (client.questions.length) client.press(0);
  else if (client.popups.length) (client.popups.pop()![1] as { callFunc: () => void }).callFunc();
  else client.login('odd');
  await client.until(() => logindata.instance.myData && logindata.instance.getGameServerList().length === 12);
});

test('back at the login the server left is proposed, with the role there', async () => {
  await client.enter('returner', 7);
  expect(logindata.instance.getIsNewPlayer()).toBe(true);
  Server.Player.roleCreate('归来客', 1, 1, '');
  await client.until(() => !logindata.instance.getIsNewPlayer());
  sdkmanager.instance.resetLogin();
  expect(proposedServer()).toEqual({ tab: 0, id: 7 });
  expect(logindata.instance.getRole_list()).toEqual({ 7: { level: 1 } });
});

test('a channel that logs in late leaves alone who has started the game', async () => {
  await client.enter('eager');
  vi.spyOn(sdkmanager.instance, 'getLoginType').mockReturnValue(1);
  const view = vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockImplementation(() => {});
  const before = logindata.instance.myData;
  client.login('eager');
  await client.until(() => logindata.instance.myData !== before);
  expect(view).not.toHaveBeenCalled();
});

test('closed to new players, the automatic entry says so, and leaves the choice of a server', () => {
  const sdk = sdkmanager.instance;
  vi.spyOn(sdk, 'getLoginType').mockReturnValue(1);
  vi.spyOn(sdk, 'getIsNewAutoLogin').mockReturnValue(true);
  const connect = vi.spyOn(socketmanager.instance, 'connect');
  const view = vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockImplementation(() => {});
  const world = { code: 'success', gameServerList: [{ gameID: 1 }], data: { worldInfo: 'http://info', isRegister: 0 } };
  vi.spyOn(sdk, 'request').mockImplementation((_url, take) => take(world as never));
  logindata.instance.isOpenRegister = true;
  httpproxy.instance.loginEnterFunc();
  expect(client.says.at(-1)).toBe('关闭新玩家注册');
  expect([connect.mock.calls, view.mock.calls]).toEqual([[], [[SYS_VIEW_ENUM.LOGIN]]]);
  vi.restoreAllMocks();
  sdk.init();
});

test('in maintenance the player reads so and can try again', async () => {
  client.servers.control.maintenance(true);
  sdkmanager.instance.init();
  await client.until(() => client.popups.length);
  client.servers.control.maintenance(false);
  const [path, { resp, callFunc }] = client.popups.pop() as [string, { resp: Reply; callFunc: () => void }];
  expect([path, resp.code]).toEqual(['prefab/login/loginerrortip', 'common_game_maintain']);
  logindata.instance.setGameServerList([]);
  callFunc();
  await client.until(() => logindata.instance.getGameServerList().length === 12);
});

test('a drop while the tables load: one login, after the loads, and one main scene', async () => {
  const sent = vi.spyOn(sdkmanager.instance, 'sendSocketMsg');
  const codes = () => sent.mock.calls.map(([frame]) => (frame as { MSG_DATA: number[] }).MSG_DATA[0]);
  const scenes = vi.spyOn(scenemanager.instance, 'replaceScene');
  const tables = vi.spyOn(clientdb.instance, 'loadConfig').mockImplementation(() => {});
  await client.loggedIn('dropped');
  client.start();
  await client.until(() => tables.mock.calls.length);
  await loadsSettled();
  client.servers.control.dropLinks();
  await client.until(() => codes().length > 1 && socketmanager.instance.netStatus === kSocketNetStatusConnet);
  expect(codes()).toEqual([1, 2]);
  const [owner, onEach] = tables.mock.calls[0];
  tables.mockRestore();
  clientdb.instance.loadConfig(owner, onEach);
  await client.until(() => client.scene === 'scene/mainscene');
  expect(codes().filter((code) => code === 3)).toHaveLength(1);
  expect(scenes).toHaveBeenCalledOnce();
});

test('what a start that was given up still loads does not count for the next one', async () => {
  const tables = vi.spyOn(clientdb.instance, 'loadConfig').mockImplementation(() => {});
  const loading = loadresmanager.instance;
  for (const start of [1, 2]) {
    loading.loadAllRes();
    await client.until(() => tables.mock.calls.length === start);
  }
  const loaded = loading.getloadIndex();
  tables.mock.calls[0][1]?.('0', null);
  expect(loading.getloadIndex()).toBe(loaded);
  loading.close();
});

test.each([
  ['greeting', 1],
  ['login', 2],
  ['request to enter', 3],
  ['thirtieth record', 33],
])('a drop right after the %s is repaired silently', async (_, last) => {
  const [sdk, protocol] = [sdkmanager.instance, csdefmanager.instance];
  const [send, receive] = [sdk.sendSocketMsg, protocol.parseResponse.bind(protocol)];
  let frames = 0;
  const counted =
    <T extends unknown[], Result>(act: (...values: T) => Result) =>
    (...values: T) => {
      const result = act(...values);
      if (++frames === last) client.servers.control.dropLinks();
      return result;
    };
  vi.spyOn(sdk, 'sendSocketMsg').mockImplementation(counted(send));
  vi.spyOn(protocol, 'parseResponse').mockImplementation(counted(receive));
  await client.enter(`tunnel${last}`);
  await client.until(linked);
  expect(client.questions).toEqual([]);
});

/** After so many more frames the connection silently loses all others, in both directions; the next one works. */
function dyingLink(frames: number) {
  const sdk = sdkmanager.instance;
  const [open, send] = [sdk.initSocket, sdk.sendSocketMsg];
  const link = { left: frames, isDead: () => link.left < 0 };
  const passes = () => --link.left >= 0;
  vi.spyOn(sdk, 'initSocket').mockImplementation((url, onOpen, onMessage, ...others) => {
    if (link.isDead()) link.left = Number.POSITIVE_INFINITY;
    return open(url, onOpen, (event) => passes() && onMessage(event), ...others);
  });
  vi.spyOn(sdk, 'sendSocketMsg').mockImplementation((frame, kind) => !passes() || send(frame, kind));
  return link;
}

test.each([2, 3, 4, 5, 6, 7, 40, 65])(
  'a link that dies silently after frame %i of the login is replaced',
  async (last) => {
    await client.loggedIn(`silent${last}`);
    const link = dyingLink(last);
    client.start();
    await client.until(link.isDead);
    wallTime.advance(10);
    await client.until(() => client.scene === 'scene/mainscene');
    expect(client.questions).toEqual([]);
  },
);

test('servers that leave records out: the player is asked in the end', async () => {
  const parse = csdefmanager.instance.parseResponse.bind(csdefmanager.instance);
  vi.spyOn(csdefmanager.instance, 'parseResponse').mockImplementation((frame) => {
    if (![numbers.Wing, numbers.Tower].includes(frame.MSG_DATA[0] as number)) parse(frame);
  });
  await client.loggedIn('partly');
  client.start();
  await client.until(() => client.questions.length || wallTime.advance(0.1));
  expect(client.scene).toBe('loading');
  client.press(1);
  expect(client.scene).toBe('loginscene');
});

const dropNow = () => socketmanager.instance.reconnect();

test.each([
  ['dropped', dropNow, 1, () => {}],
  ['dead', (link: { left: number }) => (link.left = 0), 1, () => wallTime.advance(10)],
  // The server gets the result, but its answer is lost.
  [
    'dying',
    (link: { left: number }) => (link.left = 1),
    1,
    () => client.ask(() => {}).then(() => wallTime.advance(10)),
  ],
  ['given-up', dropNow, 1, (name: string) => [sdkmanager.instance.resetLogin(), client.enter(name)][1]],
])('a battle won on a %s link is settled once', async (how, fail, answers, comeBack) => {
  const settled = vi.fn();
  let last: number | undefined;
  const note = ({ data }: { data: { last?: number } }) => (last = data.last);
  handle({ MainLine: { onSettlement: settled, onLoad: note, onUpdate: note } });
  const link = dyingLink(Number.POSITIVE_INFINITY);
  await client.enter(how);
  client.says.length = 0;
  await client.ask(() => Server.MainLine.callStart(1));
  client.servers.control.playOn(90);
  fail(link);
  const isWritten = insist('MainLine', 'callSettlement', 1, 9000, 1, 99);
  expect(isWritten).toBe(fail !== dropNow);
  await comeBack(how);
  await client.until(() => last === 1 && linked());
  await client.ask(() => {});
  dropNow();
  const { loads } = record;
  await client.until(() => record.loads > loads && linked());
  await client.ask(() => Server.Player.buyHp());
  expect([settled.mock.calls.length, client.says, client.questions]).toEqual([answers, [], []]);
});

test.each(['{', '7', '[null, 7, {}]', '[{ "module": "Old", "request": "gone", "values": [1], "written": 0 }]'])(
  'what the device has kept for the servers may be %s: the next victory is settled all the same',
  async (kept) => {
    const reported = vi.spyOn(console, 'error');
    const settled = vi.fn();
    handle({ MainLine: { onSettlement: settled } });
    await client.loggedIn(`keeper${kept.length}`);
    storage.set(`insisted ${logindata.instance.aUUID} 12`, kept);
    await client.enter(`keeper${kept.length}`);
    await client.ask(() => Server.MainLine.callStart(1));
    client.servers.control.playOn(90);
    await client.ask(() => insist('MainLine', 'callSettlement', 1, 9000, 1, 99));
    expect([settled.mock.calls.length, storage.get(`insisted ${logindata.instance.aUUID} 12`)]).toEqual([1, null]);
    expect(reported).not.toHaveBeenCalled();
  },
);

test.each([
  ['asked for again before the game starts', 1],
  ['lost to this page, which can only start anew', 2],
])('what did not arrive is named in the log and %s', async (_, failures) => {
  const missed = 'prefab/common/top';
  const warned = vi.spyOn(console, 'warn');
  const load = resmanager.instance.loadResource.bind(resmanager.instance);
  const restart = vi.spyOn(device, 'restart').mockImplementation(() => {});
  let asked = 0;
  vi.spyOn(resmanager.instance, 'loadResource').mockImplementation((kind, path, done) => {
    if (path !== missed || ++asked > failures) load(kind, path, done);
    else done?.(new Error(`cannot load ${path}`, { cause: 'offline' }), null);
  });
  await client.loggedIn('offline');
  client.start();
  await client.until(() => client.scene === 'scene/mainscene' || client.questions.length);
  expect(warned.mock.calls.join()).toContain(missed);
  expect([asked, client.questions.length]).toEqual([2, failures - 1]);
  client.press(0);
  expect(restart).toHaveBeenCalledTimes(failures - 1);
});

test('records that come twice count once; the last one is not waited for long', async () => {
  const parse = csdefmanager.instance.parseResponse.bind(csdefmanager.instance);
  let frames = 0;
  vi.spyOn(csdefmanager.instance, 'parseResponse').mockImplementation((frame) => {
    if (++frames === 40) return;
    parse(frame);
    parse(frame);
  });
  const full = () => loadresmanager.instance.getloadIndex() === loadresmanager.instance.getMaxLoadCount();
  await client.loggedIn('patchy');
  client.start();
  await client.until(() => client.scene === 'loading' && full());
  expect(client.scene).toBe('loading');
  wallTime.advance(1);
  expect(client.scene).toBe('scene/mainscene');
});

test('a drop in the game is repaired silently and brings what was missed', async () => {
  await client.enter('steady');
  const { loads, gold } = record;
  client.servers.control.dropLinks();
  client.servers.control.give('steady', GOLD, 5);
  await client.until(() => record.loads > loads && linked());
  expect(record.gold).toBe(gold + 5);
  expect([client.scene, client.questions]).toEqual(['scene/mainscene', []]);
});

test('a refused request shows its reason', async () => {
  await client.enter('refused');
  const codes: string[] = [];
  eventmanager.getInstance().on(NET_EVT.ERROR_CODE, (code) => codes.push(code), codes);
  client.servers.control.refuseNext('Player', 'buyHp', 'common_func_disable');
  Server.Player.buyHp();
  await client.until(() => client.says.includes('功能暂时关闭'));
  expect(codes).toEqual(['common_func_disable']);
  client.servers.control.push('refused', 'ErrorCode', 'onErrorCode', '<b>new</b>');
  await client.until(() => client.says.includes('&lt;b&gt;new&lt;/b&gt;'));
});

test.each([
  ['common_register_disable', '关闭新玩家注册'],
  [404 as never, '404'],
])('who is not let into the game (%s) reads why, and goes back to the login', async (code, reason) => {
  await client.loggedIn('late');
  client.servers.control.refuseNext('Player', 'enterGame', code);
  client.start();
  await client.until(() => client.questions.length);
  expect(client.questions[0].text).toBe(reason);
  client.press(0);
  expect(client.scene).toBe('loginscene');
  await client.enter('late');
});

test('the same account in another tab leads back to the login scene', async () => {
  await client.enter('twice');
  await PlainClient.enter(client.servers, 'twice');
  await client.until(() => client.questions.length);
  expect(client.questions[0].text).toBe('用户在其它设备登录');
  client.press(0);
  expect([client.scene, logindata.instance.myData]).toEqual(['loginscene', null]);
});
