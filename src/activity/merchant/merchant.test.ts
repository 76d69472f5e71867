import { beforeAll, expect, test, vi } from 'vitest';
import { mysterymanager } from '#activity/merchant/mysterymanager';
import { mysterytip } from '#activity/merchant/mysterytip';
import prefab from '#activity/merchant/mysterytip.prefab';
import { startClient } from '#channel/testclient';
import { ask } from '#data/ask';
import { DIAMOND } from '#data/goods';
import { text } from '#data/text';
import { DAY, HOUR } from '#data/tools/calendar';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { Server } from '#net/link/csdefmanager';
import { recordOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

const merchant = mysterymanager.instance;
const owned = (id: number) => recordOf(id)?.getCount() ?? 0;
const rewards = vi.fn();

const client = await startClient();
beforeAll(async () => {
  Object.assign(tipsmanager.instance, { showGetRewardTip: rewards });
  await client.enter('lin');
});

test('a visit comes every two hours, twelve wait at most', () => {
  const now = ask.serverTime();
  const visits = (number: number, seconds: number) => {
    merchant.setMysteryDB({ refreshTime: now - seconds, number, eventID: 1 });
    return merchant.getCalMysteryNum();
  };
  vi.spyOn(ask, 'serverTime').mockReturnValue(now);
  expect([visits(0, 7199), visits(0, 7200), visits(0, 14_400), visits(11, DAY), visits(3, -100)]).toEqual([
    0, 1, 2, 12, 3,
  ]);
  merchant.setMysteryDB({} as never);
  expect([merchant.getCalMysteryNum(), merchant.isRedPoint()]).toEqual([0, false]);
  vi.restoreAllMocks();
});

function open(act = () => {}) {
  const root = instantiate(prefab);
  showScene(root);
  act();
  play(0.5);
  return root;
}

test('each visit offers one thing at its low price, and is over when it was bought or left', async () => {
  await client.enter('mei');
  await client.pass(4 * HOUR);
  expect(merchant.getCalMysteryNum()).toBe(3);
  const { rewardItem, rewardNum, discountedPrice } = merchant.getMysteryData()!;
  const [diamonds, things] = [owned(DIAMOND), owned(rewardItem)];
  const tip = open();
  expect(textOf('node_discount/text_cost')).toBe(String(discountedPrice));
  // The merchant hops when he comes, not at each redraw.
  tip.getComponent(mysterytip)!.redraw();
  play(0.1);
  expect(find('node_merchant')!.y).toBe(0);

  client.servers.control.refuseNext('Mystery', 'reward', 'common_game_db');
  await client.ask(() => press('btn_buy'));
  expect([owned(DIAMOND), merchant.getCalMysteryNum()]).toEqual([diamonds, 3]);
  // After the refusal the buttons work again; of several quick presses only the first one counts.
  await client.ask(() => {
    press('btn_buy');
    press('btn_buy');
    press('btn_skip');
  });
  expect([owned(DIAMOND), owned(rewardItem)]).toEqual([diamonds - discountedPrice, things + rewardNum]);
  expect(rewards).toHaveBeenLastCalledWith([{ objectID: rewardItem, objectCount: rewardNum }]);

  const next = merchant.getMysteryData()!;
  expect(next.rewardItem).not.toBe(rewardItem);
  expect(textOf('node_discount/text_cost')).toBe(String(next.discountedPrice));
  expect(await client.ask(() => press('btn_skip'))).toEqual([text(204336)]);
  expect([merchant.getCalMysteryNum(), tip.valid]).toEqual([1, true]);
  await client.ask(() => press('btn_skip'));
  play(0.1);
  expect([merchant.getCalMysteryNum(), tip.valid]).toEqual([0, false]);
  expect(await client.ask(() => Server.Mystery.skip())).toEqual([text(108005)]);
  // Ending the last visit doesn't reset the time until the next one.
  await client.pass(2 * HOUR);
  expect(merchant.getCalMysteryNum()).toBe(1);
});

test('an offer that no table knows is none, also for who presses at once', async () => {
  merchant.updateMysteryDB({ eventID: 9999 });
  const before = client.says.length;
  expect([open(() => press('btn_buy')).valid, client.says.slice(before)]).toEqual([false, [text(203899)]]);
});
