import { startBrowser } from '../tools/page.mjs';
import { serveBuild } from './built';
import type { Frames, Overhead } from './page';

/** Times of frames in the built client. `slowed`: on a processor that is four times slower. */
export async function drawing(): Promise<Frames & Overhead & { slowed: number }> {
  const site = await serveBuild('bench/page.html');
  const browser = await startBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
    await page.goto(site.url);
    await page.waitForFunction('window.begin');
    await page.evaluate('begin()');
    const frames = await page.evaluate<Frames>('fullBattle(300)');
    const phone = await page.context().newCDPSession(page);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const { slowest: slowed } = await page.evaluate<Frames>('fullBattle(300)');
    await phone.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return { ...frames, slowed, ...(await page.evaluate<Overhead>('overhead(300)')) };
  } finally {
    await browser.close();
    site.close();
  }
}
