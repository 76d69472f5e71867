import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { sdkmanager } from '#channel/sdkmanager';
import { startClient } from '#channel/testclient';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND, EXPERIENCE, PAID_DIAMOND } from '#data/goods';
import { requests } from '#data/requests';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { engine, play } from '#engine/engine';
import { device } from '#engine/platform/device';
import { instantiate, node } from '#engine/prefab';
import { textOf } from '#engine/testing';
import { wallTime } from '#engine/time/scheduler';
import { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { logindata } from '#net/account/logindata';
import { getTextByErrorCode } from '#net/link/errorcodedef';
import type { TopupCredit } from '#net/link/protocol';
import { kSocketNetStatusOk, socketmanager } from '#net/link/socketmanager';
import { PlainClient } from '#server/testclient';
import { cell_recharge, rechargeCell } from '#shop/topup/cell_recharge';
import { getTiers } from '#shop/topup/tiers';
import { recordOf } from '#ui/icons/recordof';
import { askFrom } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager, type ViewRecord } from '#ui/views/scenemanager';

const TIER = 4100030;
const player = playerdata.instance;
const home = { sysData: { sysID: SYS_VIEW_ENUM.ONHOOK } } as ViewRecord;
const rewards = vi.fn();
const view = vi.spyOn(scenemanager.instance, 'getCurViewData');
let name = 0;

const client = await startClient();
beforeAll(async () => {
  tipsmanager.instance.showGetRewardTip = rewards;
});
beforeEach(async () => {
  view.mockReturnValue(home);
  await client.enter(`payer${name++}`);
  client.questions.length = 0;
  rewards.mockClear();
});

const purse = () => [DIAMOND, PAID_DIAMOND].map((id) => recordOf(id)!.getCount());
const order = (topupID = TIER) => client.ask(() => player.queryOrderID({ topupID }));
const account = () => `payer${name - 1}`;
/** Confirms the channel's payment and waits for the goods. */
async function pay() {
  const count = rewards.mock.calls.length;
  client.press(0);
  await client.until(() => rewards.mock.calls.length > count);
}
/** Calls `press` and waits until the servers know about the payment. */
async function reported(press: () => void): Promise<void> {
  const fetched = vi.spyOn(globalThis, 'fetch');
  press();
  await Promise.all(fetched.mock.results.map(({ value }) => value));
  fetched.mockRestore();
}
const gained = () => rewards.mock.lastCall![0];

test('the first purchase of a tier brings its bonus, and every one VIP experience', async () => {
  const [diamonds] = purse();
  await order();
  await pay();
  expect(gained()).toEqual([
    { objectID: DIAMOND, objectCount: 600 },
    { objectID: PAID_DIAMOND, objectCount: 30 },
  ]);
  expect([player.getMyVipLevel(), player.getVipDB().first]).toEqual([2, [TIER]]);
  await order();
  await pay();
  expect([purse(), player.getVipDB().first]).toEqual([[diamonds + 900, 60], [TIER]]);
});

test('nothing is ordered while payment is closed, or of a tier that isn’t there', async () => {
  const { control } = client.servers;
  control.payments(false);
  // The servers refuse players who logged in before payments were closed.
  expect(await order()).toEqual([text(190005)]);
  sdkmanager.instance.init();
  await client.until(() => !logindata.instance.isOpenPay);
  const send = vi.spyOn(sdkmanager.instance, 'sendSocketMsg');
  expect([await order(), await order(1)]).toEqual([[text(190005)], [text(203003)]]);
  expect(send).not.toHaveBeenCalled();
  send.mockRestore();
  control.payments(true);
  sdkmanager.instance.init();
  await client.until(() => logindata.instance.isOpenPay);
  await client.ask(() => control.push(account(), 'Topup', 'onQueryOrderID', { topupID: 1, orderID: 'x' }));
  expect([client.questions, purse()]).toEqual([[], [500, 0]]);
});

test('orders and deliveries that are told twice count once', async () => {
  const orders: object[] = [];
  const credits: TopupCredit[] = [];
  const bus = eventmanager.getInstance();
  bus.on('TOPUP_QUERY_ORDER_ID', (one) => orders.push(one), orders);
  bus.on('TOPUP_QUERY_TOPUP', (one) => credits.push(one), credits);
  await order();
  const [question] = client.questions;
  client.servers.control.push(account(), 'Topup', 'onQueryOrderID', orders[0]);
  await client.ask(() => {});
  expect(client.questions).toHaveLength(1);
  await pay();
  const after = purse();
  // The channel may report a payment again, and the servers a delivery.
  await reported(question.buttons[0].press);
  client.servers.control.push(account(), 'Topup', 'onQueryTopup', credits[0]);
  await client.ask(() => {});
  expect([purse(), credits.length, rewards.mock.calls.length]).toEqual([after, 1, 1]);
});

test('who is paying can’t pay for the same again until the goods are here, whatever the links do', async () => {
  const cell = instantiate(rechargeCell).getComponent(cell_recharge)!;
  engine.run(node('scene', {}, cell.node));
  cell.setData(getTiers().find(({ ID }) => ID === TIER)!);
  const price = () => (cell.node.getComponent(Button)!.interactable ? textOf('text_cost', cell.node) : 'locked');
  const answer = (button: number) => client.ask(() => client.press(button));

  // A late answer brings a second order: the player is asked for money once.
  await order();
  await order();
  expect([price(), client.questions.length]).toEqual(['locked', 1]);
  await answer(1);
  expect(price()).toBe('30元');

  // If a second order pays for the first, the goods come with the second one's id.
  await order();
  for (const [message, data] of [
    ['onQueryOrderID', {}],
    ['onQueryTopup', { dropData: [] }],
  ] as const) {
    expect(price()).toBe('locked');
    const told = { topupID: TIER, orderID: 'second', ...data };
    await client.ask(() => client.servers.control.push(account(), 'Topup', message, told));
  }
  expect([price(), client.questions.length]).toEqual(['30元', 1]);
  // Vouchers are a payment, too, and some servers don't tell what was paid for.
  await order();
  await client.ask(() => client.servers.control.push(account(), 'Topup', 'onUseVouchersToBuy', { dropData: [] }));
  expect(price()).toBe('30元');
  client.questions.length = 0;

  // The channel is slow: meanwhile the connection breaks, and then the app restarts.
  const slow: (() => void)[] = [];
  const request = vi.spyOn(sdkmanager.instance.sdk, 'request').mockImplementation((url) => {
    slow.push(() => fetch(url));
  });
  await order();
  await answer(0);
  request.mockRestore();
  socketmanager.instance.reconnect();
  await client.until(() => socketmanager.instance.netStatus === kSocketNetStatusOk);
  await order();
  expect([price(), client.questions.length]).toEqual(['locked', 0]);
  await client.enter(account());
  cell.redraw();
  await order();
  expect([price(), client.questions.length, purse()]).toEqual(['locked', 0, [500, 0]]);
  // The channel reports the payment twice.
  for (const pay of [...slow, ...slow]) pay();
  await client.until(() => purse()[1]);
  await client.ask(() => {});
  expect([price(), purse(), rewards.mock.calls.length]).toEqual(['30元', [1100, 30], 1]);

  // The channel never answers.
  await order();
  await client.pass(300);
  play(1);
  expect(price()).toBe('30元');
});

test.each(['onWxPullCharge', 'onQueryTopup'] as const)(
  'in the mini-game %s answers the question for an order',
  async (message) => {
    device.miniGame = true;
    requests.ask('an order', 'Topup.onQueryOrderID', () => true);
    await client.ask(() =>
      client.servers.control.push(account(), 'Topup', message, { topupID: TIER, orderID: message }),
    );
    device.miniGame = false;
    expect(requests.waiting).toEqual([]);
  },
);

test('what was paid for while the link was down comes with the next login, and shows on the first view', async () => {
  await order();
  const { press } = client.questions.pop()!.buttons[0];
  sdkmanager.instance.resetLogin();
  client.scene = 'loginscene';
  await reported(press);
  // A first attempt fails before the player sees anything.
  const cut = await PlainClient.enter(client.servers, account());
  cut.send(2, [4]);
  await cut.settle();
  cut.socket.terminate();
  view.mockReturnValue(null);
  await client.enter(account());
  await client.ask(() => {});
  eventmanager.getInstance().emit(UI_EVT.CHANGE_VIEW, { sysData: { sysID: SYS_VIEW_ENUM.LOGIN } } as ViewRecord);
  wallTime.advance(1);
  expect([purse(), rewards.mock.calls.length]).toEqual([[1100, 30], 0]);
  eventmanager.getInstance().emit(UI_EVT.CHANGE_VIEW, home);
  wallTime.advance(1);
  expect(gained()).toHaveLength(2);
  await client.enter(account());
  eventmanager.getInstance().emit(UI_EVT.CHANGE_VIEW, home);
  wallTime.advance(1);
  expect(rewards).toHaveBeenCalledTimes(1);
});

test('a gift pack whose answer is lost with the link shows once there is a new one', async () => {
  await client.give(EXPERIENCE, 4000);
  await client.give(PAID_DIAMOND, 10);
  tipsmanager.instance.showConfirm2 = (answer) => answer?.(2);
  await client.loseAnswer(() => player.usePaidCurrencyToBuy({ topupID: 5300006, actID: 230001, packageID: 1 }));
  await client.until(() => rewards.mock.calls.length);
  expect([purse(), gained().length]).toEqual([[580, 4], 3]);
});

test('the privilege card is bought with paid diamonds, one at a time', async () => {
  // A second quick press buys nothing and causes no message.
  const buy = (topupID: number, other = topupID) =>
    client.ask(() => {
      for (const pack of [topupID, other]) askFrom(new Button(), () => player.usePaidCurrencyToBuy({ topupID: pack }));
    });
  const asked = vi.fn((answer: (button: number) => void, _: string, never: (on: boolean) => void) => {
    never(true);
    answer(2);
  });
  Object.assign(tipsmanager.instance, { showConfirm2: asked, showBuyDiamondTip: vi.fn() });
  const [MONTH, FOREVER] = [5200030, 5200098];
  await buy(MONTH);
  expect(tipsmanager.instance.showBuyDiamondTip).toHaveBeenCalledTimes(2);
  await client.give(PAID_DIAMOND, 200);
  expect([await buy(MONTH, FOREVER), purse()[1], player.getVipDB().privilege?.remainDay]).toEqual([[], 170, 30]);
  expect([await buy(FOREVER), purse()[1]]).toEqual([[getTextByErrorCode('topup_month_card_dup')], 170]);
  await client.pass(30 * DAY);
  expect(player.getVipDB().privilege?.remainDay).toBe(30);
  await client.pass(DAY);
  expect(player.getVipDB().privilege).toEqual({});
  await buy(FOREVER);
  expect([purse()[1], player.getVipDB().privilege?.remainDay, asked.mock.calls.length]).toEqual([72, -1, 2]);
});
