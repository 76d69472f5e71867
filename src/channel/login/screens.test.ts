import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import loginandregister from '#channel/account/loginandregister.prefab';
import loginwithpassword from '#channel/account/loginwithpassword.prefab';
import { formError } from '#channel/account/registerform';
import { agreed } from '#channel/login/consent';
import loginscene from '#channel/login/loginscene.scene';
import loginview from '#channel/login/loginview.prefab';
import startentergame from '#channel/login/startentergame.prefab';
import { sdkmanager } from '#channel/sdkmanager';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { instantiate, node } from '#engine/prefab';
import { find, middle, press, showScene, tap, textOf } from '#engine/testing';
import { EditBox } from '#engine/text/editbox';
import { wallTime } from '#engine/time/scheduler';
import { Button } from '#engine/touch/button';
import { httpproxy } from '#net/account/httpproxy';
import { logindata } from '#net/account/logindata';
import type { AccountRecord, GameServerEntry } from '#net/account/loginreplies';
import { dialogs } from '#net/link/dialogs';
import { socketmanager } from '#net/link/socketmanager';
import { resmanager } from '#startup/resmanager';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';
import { scenemanager } from '#ui/views/scenemanager';

const login = logindata.instance;
const tips = tipsmanager.instance;
const bus = eventmanager.getInstance();

type Call = [url: string, take: (reply: object) => void, letGo: () => void];

const type = (name: string, text: string) => {
  find(name)!.getComponent(EditBox)!.text = text;
};
async function settle(): Promise<void> {
  await loadsSettled();
  play(0.5);
}

beforeAll(loadGame);
beforeEach(() => showScene(tipLayers()));
afterEach(() => vi.restoreAllMocks());

test('the login leads from a first account to saved ones and back', () => {
  const send = vi.spyOn(httpproxy.instance, 'loginLoginServer').mockImplementation(() => {});
  vi.spyOn(sdkmanager.instance, 'getLoginType').mockReturnValue(0);
  login.initNowId();
  engine.scene!.add(instantiate(loginview));
  play(0.1);

  press('btn_login');
  expect(send).not.toHaveBeenCalled();
  type('edit_name', ' lin ');
  type('edit_password', 'secret');
  press('btn_login');
  expect([login.nowid, login.password, login.nowidarr]).toEqual(['lin', 'secret', []]);

  login.initMySerData({} as AccountRecord);
  expect(login.nowidarr).toEqual(['lin']);
  bus.emit('show_startentergame');
  expect(find('btn_start')!.getComponent(Button)!.interactable).toBe(false);
  press('btn_return');
  expect(textOf('text_id')).toBe('lin');
  press('btn_login');
  expect(send).toHaveBeenCalledTimes(2);

  press('btn_id');
  play(0.1);
  press('btn_delete');
  expect(login.nowidarr).toEqual([]);
  expect(find('edit_name')).toBeDefined();
});

test('who is still logged in goes on to the servers, however soon they are known', () => {
  vi.spyOn(sdkmanager.instance, 'getLoginType').mockReturnValue(0);
  engine.scene!.add(instantiate(loginview));
  bus.emit('show_startentergame');
  play(0.1);
  expect(find('btn_start')).toBeDefined();
});

test('the login button waits for the answer; a refusal frees it', () => {
  const send = vi.spyOn(httpproxy.instance, 'loginLoginServer').mockImplementation(() => {});
  engine.scene!.add(instantiate(loginwithpassword));
  type('edit_name', 'lin');
  type('edit_password', 'secret');
  const enter = () => find('edit_password')!.getComponent(EditBox)!.submit();
  enter();
  wallTime.advance(9);
  enter();
  expect(send).toHaveBeenCalledTimes(1);
  bus.emit(NET_EVT.ERROR_CODE, 'common_game_token');
  enter();
  expect(send).toHaveBeenCalledTimes(2);
});

test('whoever lets a login go or leaves its account can log in at once; the old answer changes nothing', () => {
  const request = vi.spyOn(sdkmanager.instance, 'request').mockImplementation(() => {});
  const calls = () => request.mock.calls as unknown as Call[];
  login.myData = null;
  for (const name of ['lin', 'mo']) login.updateId(name);
  login.useAccount('mo', 'secret');
  engine.scene!.add(instantiate(loginandregister));

  press('btn_login');
  press('btn_login');
  expect(calls()).toHaveLength(1);
  calls()[0][2]();
  press('btn_login');
  expect(calls()).toHaveLength(2);

  press('btn_id');
  play(0.1);
  press('btn_delete');
  expect(login.nowid).toBe('lin');
  calls()[1][1]({ code: 'success', data: { aUUID: 'of mo' } });
  expect(login.myData).toBeNull();
  type('edit_password', 'other');
  press('btn_login');
  expect(decodeURIComponent(calls()[2][0])).toContain('"aname":"lin","passwd":"other"');
  calls()[2][1]({ code: 'platform_auth_invalid_code' });
  press('btn_login');
  expect(calls()).toHaveLength(4);
});

test.each([1, 2])('where the channel leads the login (%i), one that has failed can be tried again', async (type) => {
  vi.spyOn(sdkmanager.instance, 'getLoginType').mockReturnValue(type);
  const request = vi.spyOn(sdkmanager.instance, 'request').mockImplementation(() => {});
  const logins = () => (request.mock.calls as unknown as Call[]).filter(([url]) => url.includes('Account/Login'));
  login.myData = null;
  scenemanager.instance.reset();
  engine.run(instantiate(loginscene));
  // First the texts, then the screen.
  await settle();
  await settle();
  expect(logins()).toHaveLength(1);
  logins()[0][1]({ code: 'platform_auth_invalid_code' });
  await settle();
  expect(logins()).toHaveLength(1);
  press('btn_login');
  expect(logins()).toHaveLength(2);
  login.setGameServerList([]);
  logins()[1][1]({ code: 'success', data: { aUUID: 'lin' } });
  await settle();
  expect([find('btn_login'), find('btn_start')]).toEqual([undefined, expect.anything()]);
});

test('an account that the channel logs in later is led to the server that it played on', () => {
  vi.spyOn(sdkmanager.instance, 'getLoginType').mockReturnValue(1);
  const servers = ['仙路初开', '云海'].map((name, i) => ({ gameID: i + 1, name }) as GameServerEntry);
  login.setGameServerList(servers);
  const enter = (aUUID: string, last: number) =>
    login.initMySerData({ ...({} as AccountRecord), aUUID, loginTrack: [last] });
  enter('lin', 1);
  engine.scene!.add(instantiate(loginview));
  enter('mo', 2);
  expect(textOf('text_qufu')).toBe('云海');
});

test('who looks for another server while the game connects is not led into this one', async () => {
  const connect = vi.spyOn(socketmanager.instance, 'connect').mockImplementation(() => {});
  login.initMySerData({} as AccountRecord);
  login.setGameServerList([{ gameID: 1, name: '', host: '', port: 1, state: 1, activeState: 1, isNewState: 0 }]);
  engine.scene!.add(instantiate(startentergame));
  press('btn_start');
  const close = vi.spyOn(socketmanager.instance, 'close');
  press('btn_qufu');
  expect(close).toHaveBeenCalled();
  await settle();
  press('serverlist/btn_close');
  press('btn_start');
  expect(connect).toHaveBeenCalledTimes(2);
});

test('a loading view that fails to arrive leaves a start button that works', async () => {
  vi.spyOn(sdkmanager.instance, 'getLoginType').mockReturnValue(0);
  const connect = vi.spyOn(socketmanager.instance, 'connect').mockImplementation(() => {});
  const load = vi.spyOn(resmanager.instance, 'loadResource');
  login.initMySerData({} as AccountRecord);
  login.setGameServerList([{ gameID: 1, name: '', host: '', port: 1, state: 1, activeState: 1, isNewState: 0 }]);
  engine.scene!.add(instantiate(loginview));
  bus.emit('show_startentergame');
  for (const start of [1, 2]) {
    play(0.1);
    press('btn_start');
    expect(connect).toHaveBeenCalledTimes(start);
    load.mockImplementationOnce((_kind, _path, done) => done?.(new Error('offline'), null));
    bus.emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: true });
  }
  bus.emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: true });
  await settle();
  expect(scenemanager.instance.getCurViewData()?.sysData.sysID).toBe(SYS_VIEW_ENUM.LOAD);
});

test('where the channel wants it, nobody logs in before agreeing', async () => {
  vi.spyOn(sdkmanager.instance, 'getNeedXy').mockReturnValue(true);
  const exit = vi.spyOn(sdkmanager.instance, 'exitGame').mockImplementation(() => {});
  for (const answer of ['btn_1', 'btn_2']) {
    expect(agreed()).toBe(false);
    await settle();
    tap(20, 20);
    expect(find('btn_close')).toBeUndefined();
    press(answer);
    expect(find('xyconfirm')).toBeUndefined();
  }
  expect(exit).toHaveBeenCalledOnce();
  expect(agreed()).toBe(true);
});

test("the link's questions outlive views, popups and scenes, unless they are taken back", () => {
  const press0 = vi.fn();
  const old = { title: 'old', text: 'old', buttons: [{ label: 'old', press: () => {} }] };
  dialogs.ask(old);
  dialogs.ask({ title: 'away', text: `<b>${'\n'.repeat(200_000)}`, buttons: [{ label: 'again', press: press0 }] });
  bus.emit(UI_EVT.CLEAR_TIP);
  engine.run(node('next'));
  play(0.5);
  tap(20, 20);
  dialogs.takeBack(old);
  expect(textOf('text_tips')).toMatch(/^&lt;b&gt;\n+$/);
  expect(middle(find('btn_2')!).y).toBeGreaterThan(100);
  press('btn_2');
  expect(press0).toHaveBeenCalledOnce();
  expect(find('confirmtip')).toBeUndefined();
});

test('what the login server refused stays in sight when the login view comes later', async () => {
  vi.spyOn(sdkmanager.instance, 'init').mockImplementation(() => {});
  vi.spyOn(sdkmanager.instance, 'login').mockImplementation(() => {});
  engine.run(instantiate(loginscene));
  await settle();
  tips.showTip('prefab/login/loginerrortip', { resp: { code: 'common_game_maintain' } });
  await settle();
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOGIN);
  await settle();
  expect([find('loginview'), find('loginerrortip')]).not.toContain(undefined);
});

test('notices show in the popup that was open before they came', async () => {
  const notice = { title: '公告', order: 1, edit_time: 1, content: JSON.stringify({ ops: [{ insert: '新区开放' }] }) };
  const answers: Record<string, object> = {
    'http://servers': {
      code: 'success',
      gameServerList: [{ gameID: 1 }],
      data: { noticeList: { notice_url: 'news' } },
    },
    news: { data: JSON.stringify([notice]) },
  };
  vi.spyOn(sdkmanager.instance, 'request').mockImplementation((url, take) =>
    take((answers[url] ?? { code: 'success', data: { worldInfo: 'http://servers' } }) as never),
  );
  login.noticedata = null;
  tips.showNoticeTips();
  await settle();
  expect(textOf('text_notice')).toBe('暂无公告');
  httpproxy.instance.loginEnterFunc();
  expect(textOf('text_notice')).toBe('新区开放');
});

test.each([
  [{ code: 'common_game_stopped', time: 1767229200 }, /^测试已于\d{4}\/\d\d\/\d\d\/\d\d:00:00结束/],
  [{ code: 'common_game_maintain' }, /预计开启时间:\d{4}\//],
  [{ code: 'common_game_maintain', time: 0 }, /预计开启时间:20/],
  [{ code: 'unheard_of' }, /网络异常/],
])('the refusal %o says why and asks again', async (resp, text) => {
  const again = vi.fn();
  tips.showTip('prefab/login/loginerrortip', { resp, callFunc: again });
  await settle();
  expect(textOf('text_msg')).toMatch(text);
  tap(20, 20);
  press('btn_confirm');
  expect(again).toHaveBeenCalledOnce();
});

const FORM = {
  ...{ aname: 'lin', passwd: 'a b', password2: 'a b', contact: '林', weixin: 'w', qq: '1', phonenum: '2' },
  ...{ company: 'c', district: '100055,100056', platform: '100059' },
};

test.each([
  [{}, ''],
  [{ aname: ' lin' }, '账号名字格式不合法'],
  [{ aname: '林' }, '账号名字格式不合法'],
  [{ aname: '' }, '账号不能为空'],
  [{ password2: 'ab', district: '' }, '请至少选择一个发行地区'],
  [{ password2: 'ab' }, '两次密码输入不一致'],
])('a registration with %o is answered "%s"', (part, error) => {
  expect(formError({ ...FORM, ...part })).toBe(error);
});
