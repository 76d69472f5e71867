import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { brisklib_web } from '#channel/brisklib_web';
import { CommonBridge } from '#channel/commonbridge';
import { quicksdk } from '#channel/quicksdk';
import { reported } from '#channel/reported';
import { velmora_wx } from '#channel/velmora_wx';
import { velmorasdk } from '#channel/velmorasdk';
import { commondefine } from '#data/commondefine';
import { eventmanager } from '#data/events/eventmanager';
import { clientdb } from '#data/tables/clientdb';
import { bridge } from '#engine/platform/bridge';
import { device } from '#engine/platform/device';
import { type MiniApp, type MiniSocket, miniApp } from '#engine/platform/miniapp';
import { httpproxy } from '#net/account/httpproxy';
import { type Channel, useChannel } from '#net/channel';
import { dialogs } from '#net/link/dialogs';
import { socketmanager } from '#net/link/socketmanager';
import { configEnum } from '#startup/urlconfig';

const { LOGIN, CREATE, LEVELUP } = commondefine.EVENT_ROLE;
const role = { roleID: 7, name: '云鹤', level: 30, vipLevel: 2, diamonds: 90, registerTime: 5 };
const order = { topupID: 4100006, orderID: 'o1', type: 2 };
const tier = { ID: 4100006, id: 3, name: '六元', desc: '结晶', cost: 6, circlrReward: 60, productCode: 'p6' } as never;

/** Calls that the phone's app has received. */
let told: unknown[][] = [];
const login = vi.spyOn(httpproxy.instance, 'loginLoginServer').mockImplementation(() => {});

beforeEach(() => {
  told = [];
  login.mockClear();
  vi.spyOn(httpproxy.instance, 'loginEnterFunc').mockImplementation(() => {});
  vi.spyOn(reported, 'role').mockReturnValue(role);
  vi.spyOn(reported, 'server').mockReturnValue({ id: 12, name: '仙路初开' });
  Object.assign(device, { native: true, android: true });
  bridge.call = (_class, method, _signature, value) => {
    if (method === 'getChanel') return '';
    told.push(value?.startsWith('{') ? [method, JSON.parse(value)] : value === undefined ? [method] : [method, value]);
    return '';
  };
});
afterEach(() => Object.assign(device, { native: false, android: false, ios: false }));

test('the app’s SDK logs the player in, and the login that waited goes on', () => {
  const sdk = new velmorasdk();
  sdk.initData();
  sdk.beforeLogin();
  expect(told).toEqual([]);
  sdk.checkIsRomte();
  expect(told).toEqual([['gameLogin']]);
  expect(login).not.toHaveBeenCalled();
  const account = { token: 't', userid: 'u', username: 'n', appId: 'a' };
  CommonBridge.onGameLoginCall(account);
  expect(sdk.getLoginData()).toMatchObject({ aname: 'n', userId: 'u', session: 't', channelStr: 'a', appID: 'a' });
  // The same account again doesn't end the running game; another account does.
  socketmanager.instance.account = 'lin';
  CommonBridge.onGameLoginCall(account);
  expect(login).toHaveBeenCalledOnce();
  CommonBridge.onGameLoginCall({ ...account, userid: 'other' });
  socketmanager.instance.account = '';
  expect(login).toHaveBeenCalledTimes(2);
});

test('outside the phone’s app nothing is called', () => {
  device.native = false;
  const sdk = new velmorasdk();
  sdk.login();
  sdk.logout();
  sdk.pay(order, tier);
  expect(told).toEqual([]);
});

test('an aggregated login holds the member and his token', () => {
  const sdk = new quicksdk();
  sdk.sdkLoginBack('m1**tok**more');
  expect(sdk.getLoginData()).toMatchObject({ userId: 'm1', session: 'tok' });
});

test.each([velmorasdk, quicksdk])(
  '$name: whoever leaves his account in its own menu comes back to the login',
  (sdk) => {
    vi.stubGlobal('CommonBridge', undefined);
    const resetLogin = vi.fn();
    useChannel({ resetLogin } as Partial<Channel> as Channel);
    new sdk().initData();
    (globalThis as unknown as { CommonBridge: typeof CommonBridge }).CommonBridge.sdkExitGame();
    expect(resetLogin).toHaveBeenCalledOnce();
  },
);

test('payments and roles are told as each channel wants them', () => {
  const velmora = new velmorasdk();
  velmora.pay(order, tier);
  velmora.uprole(CREATE);
  const quick = new quicksdk();
  quick.pay(order, tier);
  quick.uprole(LOGIN);
  quick.exitGame('true');
  expect(told).toMatchObject([
    ['sdkPay', { goodId: 4100006, goodName: '元宝', object: 'o1', money: 6, sid: 12, payType: 0 }],
    ['upLoadRole', { tagType: 'createRole', roleId: 7, createrTime: 5 }],
    [
      'SDK_Pay',
      { id: 3, name: '元宝', count: 60, orderID: 'o1', cost: 6, serverId: 12, nowdiamond: 90, partyName: '' },
    ],
    ['SDK_setRoleData', { tagType: 2, roleLevel: 30, partyName: '无' }],
    ['SDK_exit', 'true'],
  ]);

  const page = vi.fn();
  vi.stubGlobal('brisklib_Pay', page);
  vi.stubGlobal('brisklib_Uprole', page);
  const web = new brisklib_web();
  web.pay(order, tier);
  web.uprole(LEVELUP);
  expect(page.mock.calls).toMatchObject([
    [{ 'order-cp_order_id': 'o1', 'order-product_id': 'p6', 'role-event': 5, 'role-role_id': 7 }],
    [{ 'role-event': 1, 'role-role_vip': 2 }],
  ]);
});

/** Starts the channel in a messaging app that answers like this. */
function startApp(answers: Partial<MiniApp>): velmora_wx {
  const nothing = () => {};
  miniApp.platform = {
    launchOptions: { query: { from: 'friend' } },
    ...{ onShow: nothing, onHide: nothing, onMemoryWarning: nothing, collectGarbage: nothing },
    ...{ showShareMenu: nothing, onUpdateReady: nothing, openService: nothing },
    confirm: () => Promise.resolve(),
    login: () => Promise.resolve('code'),
    request: () => Promise.resolve({}),
    requestPayment: () => Promise.resolve(),
    connect: () => ({}) as MiniSocket,
    ...answers,
  };
  return new velmora_wx();
}
const soon = () => new Promise((done) => setTimeout(done));

test('the mini-game logs in with the code of its app, once there is one', async () => {
  const late = startApp({ login: () => new Promise(() => {}) });
  late.login();
  const refused = startApp({ login: () => Promise.reject('denied') });
  refused.login();
  await soon();
  expect(login).not.toHaveBeenCalled();
  const sdk = startApp({});
  sdk.login();
  await soon();
  expect(login).toHaveBeenCalledOnce();
  expect(sdk.getLoginData()).toMatchObject({ aname: 'code', clue_token: { from: 'friend' } });
});

test('its login address comes from the operator, if it is safe', () => {
  vi.spyOn(configEnum, 'getGameConfig').mockReturnValue({ isNeedGameJson: true, loginUrl: 'https://own/' });
  const addresses = ['http://elsewhere/', 'https://elsewhere/'].map((svrUrl) => {
    const { development } = device;
    device.development = false;
    const sdk = startApp({});
    sdk.request = (_url, take) => take({ svrUrl } as never);
    sdk.initData();
    sdk.checkIsRomte();
    device.development = development;
    return sdk.getURL();
  });
  expect(addresses).toEqual(['https://own/', 'https://elsewhere/']);
});

test('what fails to reach the mini-game is asked for again, until the player lets it go', async () => {
  const ask = vi.spyOn(dialogs, 'ask').mockImplementation(() => {});
  const letGo = vi.fn();
  startApp({ request: () => Promise.reject('offline') }).request('news', () => {}, letGo);
  for (const button of [0, 1]) {
    await soon();
    ask.mock.lastCall![0].buttons[button].press();
  }
  expect([ask.mock.calls.length, letGo.mock.calls.length]).toEqual([2, 1]);
});

test('a payment in the mini-game is settled when the app says so; phones of one kind pay at the service', async () => {
  const settled = vi.fn();
  velmora_wx.settle = settled;
  const failed = vi.fn();
  eventmanager.getInstance().on('PAY_FAILED', failed, failed);
  const openService = vi.fn();
  startApp({ requestPayment: () => Promise.reject('cancelled') }).pay(order);
  await soon();
  expect([settled.mock.calls, failed.mock.calls]).toEqual([[], [[order]]]);
  startApp({}).pay(order);
  await soon();
  expect(settled).toHaveBeenCalledWith({ topupID: 4100006 });
  device.ios = true;
  startApp({ openService, requestPayment: () => Promise.reject('never asked') }).pay(order);
  expect(openService).toHaveBeenCalledOnce();
});

test('a mini-game in the background lets go of its links, and takes them up again, however often one logged in', () => {
  const [shown, hidden]: (() => void)[][] = [[], []];
  const sdk = startApp({ onShow: (tell) => shown.push(tell), onHide: (tell) => hidden.push(tell) });
  for (const _ of ['login', 'login after a logout']) sdk.initData();
  const heard: boolean[] = [];
  clientdb.instance.links.push((foreground) => heard.push(foreground));
  for (const tell of [...hidden, ...shown]) tell();
  expect(heard).toEqual([false, true]);
});

test('the old socket of the mini-game can be closed', () => {
  const sent: string[] = [];
  const close = vi.fn();
  const nothing = () => {};
  const socket = { onOpen: nothing, onMessage: nothing, onClose: nothing, onError: nothing, close };
  const sdk = startApp({ connect: () => ({ ...socket, send: (text) => sent.push(text) }) });
  const { CHAT, NORMAL } = commondefine.SOCKET_TYPE;
  sdk.initSocket('wss://game', nothing, nothing, nothing, nothing, NORMAL).close();
  expect([close.mock.calls.length, sdk.sendSocketMsg({ a: 1 }, NORMAL), sdk.sendSocketMsg({}, CHAT)]).toEqual([
    1,
    true,
    false,
  ]);
  expect(sent).toEqual(['{"a":1}']);
});
