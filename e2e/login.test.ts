import { expect, test } from 'vitest';
import { inBrowser } from './browser';
import { Hand, inPage } from './hand';

inBrowser('the login', ({ open }) => {
  test('leads a new player from the first picture to the main scene', async () => {
    const page = await open();
    // A screenshot in a single colour has about 2 KB.
    await expect.poll(async () => (await page.screenshot()).length).toBeGreaterThan(20_000);
    const hand = new Hand(page);
    await hand.type('edit_name', 'lin');
    await page.keyboard.press('Enter');
    await page.keyboard.type('secret');
    await page.keyboard.press('Enter');
    await hand.press('btn_qufu');
    await hand.press('btn_server');
    // The loading view shows only for a moment, which `Hand` may miss.
    const look = inPage('src/engine/find', "find('loadview')?.name");
    const loading = page.waitForFunction(`(async () => ${look})`, undefined, { polling: 5 });
    await hand.press('btn_start');
    await loading;
    await hand.find('mainscene');
    const saved = await page.evaluate('JSON.stringify({ ...localStorage })');
    expect(saved).toContain('lin');
    expect(saved).not.toContain('secret');
  });
});
