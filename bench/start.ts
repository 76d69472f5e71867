import { Hand } from '../e2e/hand';
import { serve, startBrowser } from '../tools/page.mjs';
import { median } from './measure';

/** Seconds from the page's load to the main scene, with a login on the way: the median of three. */
export async function startTime(): Promise<number> {
  const server = await serve('bench');
  const browser = await startBrowser();
  try {
    const times: number[] = [];
    for (const name of ['zero', 'one', 'two', 'three']) {
      const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
      const hand = new Hand(page);
      const from = performance.now();
      await page.goto(server.url);
      await hand.type('edit_name', name);
      await hand.type('edit_password', 'secret');
      await hand.press('btn_login');
      await hand.press('btn_start');
      await hand.find('mainscene');
      times.push((performance.now() - from) / 1000);
      await page.close();
    }
    // For the first one the server still prepared the modules.
    return median(times.slice(1));
  } finally {
    await browser.close();
    await server.close();
  }
}
