import { expect, test } from 'vitest';
import { EXPERIENCE } from '#data/goods';
import { inBrowser } from './browser';
import { Hand } from './hand';

const ACCOUNT = 'tao';
const HELMET = [30609, 1];
const GEM = [62001, 1];
/** The first thing in the bag and the tab of the sockets, on a page of 360 by 640. */
const FIRST = [46, 461] as const;
const SOCKETS = [180, 341] as const;

inBrowser('growing', ({ open }) => {
  test('each step makes the hero stronger, and all of it is there after a new login', async () => {
    const page = await open(`?play=${ACCOUNT}`);
    const hand = new Hand(page);
    await hand.find('onhookview');
    const power = async () =>
      Number(await hand.ask('heroes/hero/petmanager', 'petmanager.instance.getTeamFightPoint()'));
    const enter = async () => {
      await page.goto(new URL(`?play=${ACCOUNT}`, page.url()).href);
      await hand.press('btn_500');
      await hand.find('teamview_new');
    };
    let reached = 0;
    /** The hero is stronger than after the last step. */
    const stronger = async (step: string) => {
      await expect.poll(power, { message: step }).toBeGreaterThan(reached);
      reached = await power();
    };

    // Enough for the level at which equipment gets its first socket.
    await hand.control('give', ACCOUNT, EXPERIENCE, 700_000);
    await hand.control('give', ACCOUNT, ...HELMET);
    await hand.control('give', ACCOUNT, ...GEM);
    await enter();
    reached = await power();
    await page.mouse.click(...FIRST);
    await hand.press('btn_wear');
    await stronger('worn');
    await hand.press('btn_3100');
    await hand.press('btn_all');
    await stronger('enhanced');
    await page.mouse.click(...SOCKETS);
    await hand.press('cell_stoneinfo/icon_gem');
    await hand.press('selectholycell/btn_wear');
    await stronger('a gem set');
    await hand.press('btn_return');
    await hand.press('btn_3200');
    await hand.press('btn_lv_1');
    await stronger('a step of the realm');
    await hand.press('btn_break');
    await stronger('broken through');
    await hand.press('btn_return');

    const remains = () => hand.ask('data/tables/clientdb', 'clientdb.instance.getDataByID(40110).getCount()');
    expect(await remains()).toBe(0);
    await hand.press('btn_remove');
    await hand.press('btn_confirm');
    await expect.poll(remains).toBeGreaterThan(0);

    await enter();
    expect(await power()).toBe(reached);
  });
});
