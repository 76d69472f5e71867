import { expect, test } from 'vitest';
import { inBrowser } from './browser';
import { Hand } from './hand';

inBrowser('the login', ({ open }) => {
  test('leads a new player from the first picture to the main scene', async () => {
    const page = await open();
    // One colour alone makes a picture of about 2 KB.
    await expect.poll(async () => (await page.screenshot()).length).toBeGreaterThan(20_000);
    const hand = new Hand(page);
    await hand.type('edit_name', 'lin');
    await page.keyboard.press('Enter');
    await page.keyboard.type('secret');
    await page.keyboard.press('Enter');
    await hand.press('btn_qufu');
    await hand.press('btn_server');
    await hand.press('btn_start');
    await hand.find('loadview');
    await hand.find('mainscene');
    const saved = await page.evaluate('JSON.stringify({ ...localStorage })');
    expect(saved).toContain('lin');
    expect(saved).not.toContain('secret');
  });
});
