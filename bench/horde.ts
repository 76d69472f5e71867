import { serve, startBrowser } from '../tools/page.mjs';
import type { HordeTimes } from './hordepage';

/** The fullest moment of a battle in a browser, its processor slowed so many times. */
export async function horde(slowed: number): Promise<HordeTimes> {
  const server = await serve('bench');
  const browser = await startBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
    await page.goto(`${server.url}empty`);
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: slowed });
    // As text: the function would be translated for Node first.
    return await page.evaluate<HordeTimes>(`import('/bench/hordepage.ts').then((module) => module.measure(600))`);
  } finally {
    await browser.close();
    await server.close();
  }
}
