import { beforeEach, expect, test } from 'vitest';
import { pay } from '#activity/offers/testpay';
import { startClient } from '#channel/testclient';
import { EXPERIENCE, PAID_DIAMOND } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';

const client = await startClient();
beforeEach(async () => {
  await client.enter();
  await client.give(EXPERIENCE, 60_000);
});

/** Diamonds that a request brings, or why it was refused. */
async function gain(ask: () => boolean): Promise<number | string> {
  const before = playerdata.instance.getDiamond();
  const [refusal] = await client.ask(ask);
  return refusal ?? playerdata.instance.getDiamond() - before;
}
const tomorrow = (days = 1) => client.pass(days * DAY);
const buy = (pack: number, activity: number) => client.ask(() => Server.Topup.usePaidCurrencyToBuy(pack, activity, 0));
const [TAKEN, NOT_BOUGHT] = ['今日月卡奖励已领取', '开服基金未购买'];

test('a recharge fills both cards; each pays once a day for thirty days', async () => {
  const take = (id: number, card: number) => gain(() => Server.ActivityDaily.takeMonthCardAward(id, card));
  await pay(client, 98);
  expect([await take(11901, 1), await take(11901, 1)]).toEqual([10, TAKEN]);
  expect(await take(12901, 2)).toBe(32);
  await tomorrow();
  expect([await take(11901, 1), await take(12901, 2)]).toEqual([10, 32]);
  await tomorrow(29);
  expect(typeof (await take(11901, 1))).toBe('string');
});

test('a month fund pays from the day on which it is bought', async () => {
  await pay(client, 6);
  const take = () => gain(() => Server.ActivityDaily.takeMonthFund(13101, 1));
  expect(await take()).toBe(NOT_BOUGHT);
  await client.give(PAID_DIAMOND, 200);
  await buy(5310068, 13101);
  expect([await take(), await take()]).toEqual([30, TAKEN]);
  await tomorrow();
  expect(await take()).toBe(30);
});

test('a growth fund pays for the levels reached before it was bought, too', async () => {
  await pay(client, 6);
  await client.give(EXPERIENCE, 2_000_000);
  const take = () => gain(() => Server.ActivityDaily.takeFundRebate(11021, 1));
  expect(typeof (await take())).toBe('string');
  await client.give(PAID_DIAMOND, 200);
  await buy(4200098, 11021);
  expect([await take(), typeof (await take())]).toEqual([100, 'string']);
});
