import { beforeAll, expect, test, vi } from 'vitest';
import { digsLeft } from '#activity/goldmine/digs';
import { pay } from '#activity/offers/testpay';
import { activitymamanager } from '#activity/running/activitymamanager';
import { startPlayer } from '#channel/testclient';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { BEAST_CAGE, CLOTH, DIAMOND, EXPERIENCE, GOLD_SAND, INSTRUMENT_LOT, PAID_DIAMOND } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { features } from '#main/features';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

const activities = activitymamanager.instance;
const days = (count: number) => client.pass(count * DAY);
/** How much a request brings of something; or the refusal. */
const gains = async (item: number, ask: () => unknown) => {
  const before = countOf(item);
  const [refusal] = await client.ask(ask);
  return refusal ? 'refused' : countOf(item) - before;
};

const client = await startPlayer('payer');
beforeAll(async () => {
  await client.give(EXPERIENCE, 1_500_000);
});

test('recharges of a day pay that day, and those of several days together', async () => {
  const daily = () => gains(CLOTH, () => Server.ActivityDaily.takeTopupAccuAward(12501, 1, 0));
  await pay(client, 6);
  await days(14);
  expect(await daily()).toBe('refused');
  await pay(client, 6);
  expect([await daily(), await daily()]).toEqual([20, 'refused']);
  await days(1);
  expect(await daily()).toBe('refused');

  await days(13);
  const again = (count: number) =>
    gains(BEAST_CAGE, () => Server.ActivityDaily.takeTopupAccuSignInReward(11401, count, 0));
  await pay(client, 30);
  expect([await again(1), await again(1), await again(2)]).toEqual([1, 'refused', 'refused']);
  await days(2);
  await pay(client, 30);
  expect(await again(2)).toBe(1);
});

test('who wins a chapter is offered its gifts for a week; each is sold once', async () => {
  for (let stage = 1; stage <= 10; stage++) {
    await client.ask(() => Server.Player.buyHp());
    await client.win(stage);
  }
  expect(activities.getLimitedDB().map(({ id }) => id)).toEqual([2401, 2421]);
  const offered = vi.spyOn(tipsmanager.instance, 'showLimitGift');
  const battle = vi.spyOn(features, 'inBattle').mockReturnValue(true);
  features.offerGifts();
  expect(offered).not.toHaveBeenCalled();
  battle.mockRestore();
  // A battle that was won above may have loaded only now.
  vi.spyOn(ask, 'isFighting').mockReturnValue(false);
  // The home screen calls this with each change, also while the popup is still loading.
  for (const _ of 'abc') features.offerGifts();
  expect(offered).toHaveBeenCalledOnce();
  const offer = () => tipsmanager.instance.showLimitGift();
  expect(offer()).toBe(true);
  commondefine.IS_IOS_CHECK = true;
  expect(offer()).toBe(false);
  commondefine.IS_IOS_CHECK = false;
  await client.give(PAID_DIAMOND, 100);
  const buy = (yuan: number, pack: number) => () => Server.Topup.usePaidCurrencyToBuy(5_300_000 + yuan, 12301, pack);
  expect([await gains(INSTRUMENT_LOT, buy(0, 2401)), await gains(INSTRUMENT_LOT, buy(0, 2401))]).toEqual([
    2,
    'refused',
  ]);
  expect(await gains(INSTRUMENT_LOT, buy(30, 2402))).toBe('refused');
  await days(8);
  expect([await gains(INSTRUMENT_LOT, buy(30, 2421)), offer()]).toEqual(['refused', false]);
});

test('the mine is dug three times a week for nothing, and each day for diamonds', async () => {
  const dig = () => gains(GOLD_SAND, () => Server.ActivityDaily.digGoldMine());
  const MONDAY = 1;
  await client.goOn(12, MONDAY);
  const before = countOf(DIAMOND);
  expect([await dig(), await dig(), await dig(), before - countOf(DIAMOND)]).toEqual([7, 7, 7, 0]);
  expect([await dig(), before - countOf(DIAMOND)]).toEqual([1, 50]);
  await days(1);
  expect([await dig(), activities.getGoldMineDB()?.digNum]).toEqual([1, 4]);
  // Servers may say nothing of a player who hasn't dug yet.
  activities.setDailyDB({});
  expect(digsLeft().free).toBe(3);
});
