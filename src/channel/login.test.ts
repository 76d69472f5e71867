import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { sdkmanager } from '#channel/sdkmanager';
import { startClient, type TestClient } from '#channel/testclient';
import { clientdb } from '#data/clientdb';
import { NET_EVT } from '#data/eventdef';
import { eventmanager } from '#data/eventmanager';
import { wallTime } from '#engine/scheduler';
import { csdefmanager, handle, Server } from '#net/csdefmanager';
import { loadresmanager } from '#net/loadresmanager';
import { logindata } from '#net/logindata';
import type { Reply } from '#net/loginreplies';
import { kSocketNetStatusConnet, kSocketNetStatusOk, socketmanager } from '#net/socketmanager';
import { scenemanager } from '#ui/scenemanager';

let client: TestClient;
const record = { level: 0, gold: 0, loads: 0 };

class Player {
  onSetRoleDB({ data }: { data: { level: number; gold: number } }): void {
    Object.assign(record, data);
    record.loads++;
  }
  onUpdateRoleDB({ data }: { data: object }): void {
    Object.assign(record, data);
  }
}

beforeAll(async () => {
  handle({ Player });
  client = await startClient();
  return () => client.end();
});

afterEach(() => {
  sdkmanager.instance.resetLogin();
  vi.restoreAllMocks();
});

/** What a careless address or log would break on, or give away. */
const NAME = 'lin&co#1';
const PASSWORD = 'a&b=c%20 +#';

const linked = () => socketmanager.instance.netStatus === kSocketNetStatusOk && socketmanager.instance.getClientID();

test('a new player logs in, picks a server and reaches the main scene with all records', async () => {
  const logged = vi.spyOn(console, 'log');
  await client.enter(NAME, 12, PASSWORD);
  expect(loadresmanager.instance.getMaxLoadCount()).toBe(377);
  expect(loadresmanager.instance.getloadIndex()).toBe(377);
  expect(record).toMatchObject({ level: 1, gold: 10_000 });
  expect(Math.abs(socketmanager.instance.getNowServerTime() - Date.now() / 1000)).toBeLessThan(3);
  const { loginToken } = logindata.instance.myData!;
  expect(
    logged.mock.calls.flat().filter((text) => [PASSWORD, loginToken].some((one) => `${text}`.includes(one))),
  ).toEqual([]);
});

test('a wrong password is said and changes nothing', async () => {
  await client.enter('keeper');
  const account = logindata.instance.myData;
  client.login('keeper', 'wrong');
  await client.until(() => client.says.includes('密码错误'));
  expect(logindata.instance.myData).toBe(account);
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
  client.servers.control.dropLinks();
  await client.until(() => socketmanager.instance.netStatus !== kSocketNetStatusConnet);
  await client.until(() => socketmanager.instance.netStatus === kSocketNetStatusConnet);
  expect(codes()).toEqual([1, 2]);
  const [owner, onEach] = tables.mock.calls[0];
  tables.mockRestore();
  clientdb.instance.loadConfig(owner, onEach);
  await client.until(() => client.scene === 'scene/mainscene');
  expect(codes().filter((code) => code === 3)).toHaveLength(1);
  expect(scenes).toHaveBeenCalledOnce();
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
  client.servers.control.give('steady', 43001, 5);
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
});

test('a login on another device leads back to the login scene', async () => {
  await client.enter('twice');
  client.servers.control.push('twice', 'ErrorCode', 'onErrorCode', 'common_player_login_other_device');
  await client.until(() => client.questions.length);
  expect(client.questions[0].text).toBe('用户在其它设备登陆');
  client.press(0);
  expect([client.scene, logindata.instance.myData]).toEqual(['loginscene', null]);
});
