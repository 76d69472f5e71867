import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { commondefine } from '#data/commondefine';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND } from '#data/goods';
import { objectKinds } from '#data/records/objectkinds';
import { requests } from '#data/requests';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { press, showScene } from '#engine/testing';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { buytimestip } from '#ui/purchase/buytimestip';
import { buytip } from '#ui/purchase/buytip';
import { sampleStack } from '#ui/sampling';
import { loadGame } from '#ui/testing';
import { hasTry, type Tries } from '#ui/tries/tries';
import { triesLeft, triesleft } from '#ui/tries/triesleft';

const answer = NET_EVT.TOWER_BUY_SWEEPS_COUNT;
const said = vi.spyOn(tipsmanager.instance, 'refuse').mockImplementation(() => {});
const send = vi.fn(() => requests.ask('buy', 'bought', () => true));
let record = { left: 0, bought: 0, diamonds: 0 };
const tries = {
  left: () => record.left,
  sale: {
    left: () => 2 - record.bought,
    cost: () => ({ itemId: DIAMOND, need: 50 * (record.bought + 1) }),
    send,
    answer,
  },
} satisfies Tries;

beforeAll(async () => {
  await loadGame();
  objectKinds.set(commondefine.T_ITEM, { record: (id) => sampleStack(id, record.diamonds) });
});
beforeEach(() => {
  showScene(tipLayers());
  vi.clearAllMocks();
});

const popup = async () => {
  await loadsSettled();
  play(0.5);
  return engine.scene!.find('tips/node_tip')!.children.at(-1);
};
function bought(): void {
  record = { left: record.left + 1, bought: record.bought + 1, diamonds: record.diamonds - 50 };
  eventmanager.getInstance().emit(answer);
  requests.answered('bought');
  eventmanager.getInstance().emit(UI_EVT.RECORDS_TOLD);
  play(0.1);
}

test('whoever has none left buys more, one after another, each at its price', async () => {
  record = { left: 0, bought: 0, diamonds: 120 };
  const pill = engine.scene!.add(instantiate(() => triesLeft('tries_x', ''))).getComponent(triesleft)!;
  pill.show(tries);
  expect(hasTry(tries)).toBe(false);
  const tip = (await popup())!.getComponent(buytip)!;
  const prices = () => [tip.text_tips_1.text, tip.text_tips_2.text];
  expect(prices()).toEqual(['是否花费50结晶购买1次机会？', '今日剩余购买次数：2']);

  press('btn_buy');
  press('btn_buy');
  expect(send).toHaveBeenCalledOnce();
  bought();
  expect([...prices(), pill.text_left.text]).toEqual(['是否花费100结晶购买1次机会？', '今日剩余购买次数：1', '1']);

  const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
  tip.btn_buy.click();
  expect([send.mock.calls.length, ways.mock.calls]).toEqual([1, [[DIAMOND]]]);
  record.diamonds = 100;
  tip.btn_buy.click();
  bought();
  expect([send.mock.calls.length, tip.valid, hasTry(tries)]).toEqual([2, false, true]);
});

test('nothing left and nothing for sale is said', async () => {
  record = { left: 0, bought: 2, diamonds: 900 };
  const pill = instantiate(() => triesLeft('tries_x', '')).getComponent(triesleft)!;
  engine.scene!.add(pill.node);
  pill.show(tries);
  pill.btn_more.click();
  expect([hasTry(tries), hasTry({ left: () => 0, lack: 203112 }), await popup()]).toEqual([false, false, undefined]);
  expect(said.mock.calls).toEqual([['今日购买次数已达上限'], ['挑战次数不足'], ['扫荡剩余次数不足']]);
});

test('of some the player chooses how many', async () => {
  record = { left: 0, bought: 0, diamonds: 900 };
  hasTry({ left: tries.left, most: () => 9, sale: { ...tries.sale, several: true } });
  const tip = (await popup())!.getComponent(buytimestip)!;
  tip.count_buy.btn_max.click();
  tip.btn_buy.click();
  expect(send.mock.calls).toEqual([[2]]);
});
