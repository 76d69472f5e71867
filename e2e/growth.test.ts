import { expect, test } from 'vitest';
import { inBrowser } from './browser';
import { Hand } from './hand';

const ACCOUNT = 'tao';
/** Leads to level 11, where a helmet of the second grade can be worn. */
const EXPERIENCE = [43101, 70_000];
const HELMET = [30609, 1];
/** The first thing in the bag, on a page of 360 by 640. */
const FIRST = [46, 461] as const;

inBrowser('growing', ({ open }) => {
  test('each step makes the hero stronger, and all of it is there after a new login', {
    timeout: 400_000,
  }, async () => {
    const page = await open(`?play=${ACCOUNT}`);
    const hand = new Hand(page);
    const ask = (module: string, question: string) =>
      page.evaluate(`import('/src/${module}.ts').then((all) => all.${question})`);
    await hand.find('onhookview');
    const servers = await ask('channel/sdkmanager', 'sdkmanager.instance.getURL_STR()');
    const control = (command: string, ...values: unknown[]) =>
      fetch(`${servers}control/${command}`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(values),
      });
    const power = async () => Number(await ask('heroes/hero/petmanager', 'petmanager.instance.getTeamFightPoint()'));
    const enter = async () => {
      await page.goto(new URL(`?play=${ACCOUNT}`, page.url()).href);
      await hand.press('btn_500');
      await hand.find('teamview_new');
    };
    let reached = 0;
    /** The hero is stronger than after the last step. */
    const stronger = async (step: string) => {
      await expect.poll(power, { timeout: 60_000, message: step }).toBeGreaterThan(reached);
      reached = await power();
    };

    await control('give', ACCOUNT, ...EXPERIENCE);
    await control('give', ACCOUNT, ...HELMET);
    await enter();
    reached = await power();
    await page.mouse.click(...FIRST);
    await hand.press('btn_wear');
    await stronger('worn');
    await hand.press('btn_3100');
    await hand.press('btn_all');
    await stronger('enhanced');
    await hand.press('btn_return');
    await hand.press('btn_3200');
    await hand.press('btn_lv_1');
    await stronger('a step of the realm');

    await enter();
    expect(await power()).toBe(reached);
  });
});
