import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { sdkmanager } from '#channel/sdkmanager';
import { startClient, type TestClient } from '#channel/testclient';
import { NET_EVT } from '#data/eventdef';
import { eventmanager } from '#data/eventmanager';
import { csdefmanager, handle, Server } from '#net/csdefmanager';
import { loadresmanager } from '#net/loadresmanager';
import { logindata } from '#net/logindata';
import { kSocketNetStatusOk, socketmanager } from '#net/socketmanager';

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

const linked = () => socketmanager.instance.netStatus === kSocketNetStatusOk && socketmanager.instance.getClientID();

test('a new player logs in, picks a server and reaches the main scene with all records', async () => {
  await client.enter('newcomer');
  expect(loadresmanager.instance.getMaxLoadCount()).toBe(377);
  expect(loadresmanager.instance.getloadIndex()).toBe(377);
  expect(record).toMatchObject({ level: 1, gold: 10_000 });
  expect(Math.abs(socketmanager.instance.getNowServerTime() - Date.now() / 1000)).toBeLessThan(3);
});

test('a wrong password is said and changes nothing', async () => {
  await client.enter('keeper');
  const account = logindata.instance.myData;
  client.login('keeper', 'wrong');
  await client.until(() => client.says.includes('密码错误'));
  expect(logindata.instance.myData).toBe(account);
});

test('in maintenance the player reads so and can try again', async () => {
  client.servers.control.maintenance(true);
  sdkmanager.instance.init();
  await client.until(() => client.errors.length);
  client.servers.control.maintenance(false);
  const { reply, go } = client.errors.pop()!;
  expect(reply.code).toBe('common_game_maintain');
  logindata.instance.setGameServerList([]);
  go();
  await client.until(() => logindata.instance.getGameServerList().length === 12);
});

test('a drop while the tables load: one login, after the loads, and one main scene', async () => {
  const sent = vi.spyOn(sdkmanager.instance, 'sendSocketMsg');
  client.login('dropped');
  await client.until(() => logindata.instance.myData);
  client.start();
  const load = csdefmanager.instance.loadData.bind(csdefmanager.instance);
  let early = 0;
  const logins = () => sent.mock.calls.filter(([frame]) => JSON.stringify(frame).includes('"MSG_DATA":[3,')).length;
  vi.spyOn(csdefmanager.instance, 'loadData').mockImplementation(() => {
    early = logins();
    return load();
  });
  await client.until(() => client.scene === 'loading');
  client.servers.control.dropLinks();
  await client.until(() => client.scene === 'main');
  expect([early, logins()]).toEqual([0, 1]);
});

test('a drop in the game is repaired silently and brings what was missed', async () => {
  await client.enter('steady');
  const { loads, gold } = record;
  client.servers.control.dropLinks();
  client.servers.control.give('steady', 43001, 5);
  await client.until(() => record.loads > loads && linked());
  expect(record.gold).toBe(gold + 5);
  expect([client.scene, client.questions]).toEqual(['main', []]);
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
  expect(client.scene).toBe('login');
});
