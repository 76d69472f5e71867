import { startBrowser } from '../tools/page.mjs';
import { serveBuild } from './built';
import type { Frames } from './page';

/** Times of frames in the built client, each to the end of its drawing. */
export async function drawing(): Promise<Frames> {
  const site = await serveBuild('bench/page.html');
  const browser = await startBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
    await page.goto(site.url);
    await page.waitForFunction('window.measure');
    return await page.evaluate<Frames>('measure(300)');
  } finally {
    await browser.close();
    site.close();
  }
}
