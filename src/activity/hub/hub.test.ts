import { beforeEach, expect, test, vi } from 'vitest';
import { activityview } from '#activity/hub/activityview';
import hub from '#activity/hub/activityview.prefab';
import { pay } from '#activity/offers/testpay';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startClient } from '#channel/testclient';
import { CITY_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { EXPERIENCE, PAID_DIAMOND } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { socketmanager } from '#net/link/socketmanager';
import { runAlways } from '#server/testclient';
import { recordOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

runAlways(10201);

const activities = activitymamanager.instance;

const client = await startClient();
let guest = 0;
const account = () => `guest${guest}`;
beforeEach(() => {
  guest++;
  return client.enter(account());
});

async function open(params = {}): Promise<void> {
  const root = instantiate(hub);
  root.getComponent(activityview)!.receive(params);
  showScene(root);
  // The hub sends two requests, one after the other.
  for (let answer = 0; answer < 2; answer++) await client.ask(() => play(0.1));
  await client.settle(0.2);
}
const tabs = () => find('sv_icons/view/content')!.children;
const waits = () => tabs()[0].store.redPoint!.active;

test('a gift is claimed, and the next one as soon as a day begins', async () => {
  await open();
  expect([textOf('text_title'), textOf('text_name'), waits()]).toEqual(['福利', '登录好礼', true]);
  const rows = () => find('lv_scroll/view/content')!.children;
  const states = () =>
    rows()
      .slice(0, 3)
      .map((row) => ['btn_draw', 'img_state', 'text_short'].find((name) => find(name, row)));
  expect(states()).toEqual(['btn_draw', 'text_short', 'text_short']);
  const claim = vi.spyOn(Server.ActivityDaily, 'takeLoginGift');
  await client.ask(() => {
    press('btn_draw');
    press('btn_draw');
  });
  play(0.2);
  expect([claim.mock.calls.length, states(), waits()]).toEqual([1, ['img_state', 'text_short', 'text_short'], false]);

  await client.pass(DAY);
  play(3.5);
  expect([states(), waits()]).toEqual([['img_state', 'btn_draw', 'text_short'], true]);
  client.servers.control.moveClock(-DAY);
});

test('packs cost paid diamonds; what is sold out stands last', async () => {
  Object.assign(tipsmanager.instance, { showConfirm2: (answer: (button: number) => void) => answer(2) });
  await client.give(EXPERIENCE, 4000);
  await pay(client, 6);
  await client.give(PAID_DIAMOND, 200);
  await open({ indexType: 102, tp: 16 });
  const rows = () => find('lv_scroll/view/content')!.children;
  const titles = () => rows().map((row) => textOf('text_title', row)!.slice(2, 4));
  const buy = async () => {
    await client.tapIn(rows()[0], 'btn_buy');
    return titles();
  };
  expect([titles(), await buy(), await buy()]).toEqual([
    ['宝匣', '装匣', '灵匣'],
    ['宝匣', '装匣', '灵匣'],
    ['装匣', '灵匣', '宝匣'],
  ]);
  expect([recordOf(PAID_DIAMOND)!.getCount(), waits()]).toEqual([146, false]);
});

const record = (activity: number, bianhao: number, change: Partial<ActivityControlRecord> = {}) =>
  [
    activity,
    { activity, bianhao, tp: 2, indexType: 101, VIPlevel: 0, activity_name: `${activity}`, ...change },
  ] as const;
/** Replaces the running activities, as if the servers had just sent them. */
function run(...records: ReturnType<typeof record>[]): void {
  const running = activities.getActivityConfigByTp(2)!;
  activities.setControlConfig(Object.fromEntries(records.map(([id, one]) => [id, { ...running, ...one }])));
  activities.setQueryActivityConfigTimestamp();
}

test.each([
  ['nothing: the first of the welfare', {}, '7 5 6', '7'],
  ['an activity', { indexType: 101, activity: 6 }, '7 5 6', '6'],
  ['a place in the group', { bianhao: 3 }, '7 5 6', '6'],
  ['a kind', { bianhao: 0, tp: 3 }, '7 5 6', '5'],
  ['an obtain way', { jumpParam: [102], tp: 102 }, '8', '8'],
])('opened with %s', async (_, params, list, chosen) => {
  run(
    record(5, 2, { tp: 3 }),
    record(6, 3),
    record(7, 1),
    record(8, 1, { indexType: 102 }),
    record(9, 0, { VIPlevel: 1 }),
  );
  await open(params);
  const names = tabs().map((tab) => tab.find('text_name')!.getComponent(Label)!.text);
  expect([names.join(' '), textOf('node_type_1/text_name')]).toEqual([list, chosen]);
});

test('news that come before all answers build no tabs', async () => {
  await client.pass(60);
  const root = instantiate(hub);
  showScene(root);
  await client.until(() => {
    play(0.01);
    return !root.getComponent(activityview)!.text_wait.valid;
  });
  await client.settle();
  const names = tabs().map((tab) => tab.find('text_name')!.getComponent(Label)!.text);
  expect(names).toEqual([...new Set(names)]);
});

test('a question that is lost with the link leaves the hub with what is known', async () => {
  showScene(instantiate(hub));
  play(0.1);
  socketmanager.instance.reconnect();
  await client.until(() => tabs().length);
});

test('so does a refusal', async () => {
  client.servers.control.refuseNext('ActivityDaily', 'queryDailyDB', 'common_game_db');
  await open();
  expect([tabs().length > 0, find('text_wait')]).toEqual([true, undefined]);
});

test('pages stay, and only the chosen one shows', async () => {
  run(record(5, 1), record(6, 2), record(7, 3, { tp: 999 }));
  await open();
  const pages = () => find('panel_content')!.children.map((page) => page.active);
  const choose = async (tab: number) => {
    press('btn_bg', tabs()[tab]);
    await client.settle(0.1);
    return pages();
  };
  expect([pages(), await choose(1), await choose(0), await choose(2)]).toEqual([
    [true],
    [false, true],
    [true, false],
    [false, false],
  ]);
});

test('when a round ends, its page gives way; one that begins anew counts down to its own end', async () => {
  const pages = () => find('panel_content')!.children.map((page) => page.active);
  const rounds = async (...records: ReturnType<typeof record>[]) => {
    run(...records);
    eventmanager.getInstance().emit(CITY_MSG.RED_POINT, { sysID: null });
    play(0.1);
    await client.settle(0.1);
    return [textOf('node_type_1/text_name'), tabs().length, pages()];
  };
  const until = (year: number) => ({ podium_deadline: `${year}0101000000` });
  run(record(5, 1), record(6, 2, until(2090)));
  await open({ activity: 6 });
  const left = () => textOf('text_time');
  const before = left();
  expect(await rounds(record(4, 1), record(5, 2), record(6, 3, until(2090)))).toEqual(['6', 3, [true]]);
  expect(left()).toBe(before);
  await rounds(record(4, 1), record(5, 2), record(6, 3, until(2091)));
  expect(left()).not.toBe(before);
  expect(await rounds(record(4, 1))).toEqual(['4', 1, [true]]);
});
