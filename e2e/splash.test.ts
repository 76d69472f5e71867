import { expect, test } from 'vitest';
import { inBrowser } from './browser';

inBrowser('the client', ({ open }) => {
  test('shows its first picture', async () => {
    const page = await open();
    // One colour alone makes a picture of about 2 KB.
    await expect.poll(async () => (await page.screenshot()).length, { timeout: 60_000 }).toBeGreaterThan(20_000);
  });
});
