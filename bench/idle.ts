import type { CDPSession, Page } from 'playwright-core';
import { Hand } from '../e2e/hand';
import { serve, startBrowser } from '../tools/page.mjs';

const SECONDS = 10;

/** Runs in the page: counts the frames that are drawn. */
const countPictures = `{
  const { drawElements } = WebGL2RenderingContext.prototype;
  globalThis.pictures = 0;
  let isDrawing = false;
  WebGL2RenderingContext.prototype.drawElements = function (...given) {
    if (!isDrawing) {
      pictures++;
      isDrawing = true;
      queueMicrotask(() => (isDrawing = false));
    }
    return drawElements.apply(this, given);
  };
}`;

export interface Idle {
  /** Drawn frames per minute. */
  pictures: number;
  /** Milliseconds of processor time for each, in all processes of the browser. */
  work: number;
}

async function look(page: Page, chrome: CDPSession): Promise<Idle> {
  const now = async () => {
    const { processInfo } = await chrome.send('SystemInfo.getProcessInfo');
    const busy = processInfo.reduce((sum, { cpuTime }) => sum + cpuTime, 0);
    return { busy, pictures: await page.evaluate<number>('pictures') };
  };
  const before = await now();
  await page.waitForTimeout(1000 * SECONDS);
  const after = await now();
  const pictures = after.pictures - before.pictures;
  return { pictures: (60 / SECONDS) * pictures, work: (1000 * (after.busy - before.busy)) / pictures };
}

/** The work for the idle map, and for a popup above it, while nobody touches them. */
export async function idle(): Promise<{ map: Idle; popup: Idle }> {
  const server = await serve('idle');
  const browser = await startBrowser();
  try {
    const chrome = await browser.newBrowserCDPSession();
    const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
    await page.addInitScript(countPictures);
    await page.goto(`${server.url}?play=idle&level=30&stage=12`);
    const hand = new Hand(page);
    await hand.find('onhookview');
    await hand.closePopups();
    // Until then the client fetches and draws what the next screens need.
    await page.waitForTimeout(20_000);
    const map = await look(page, chrome);
    await hand.ask('samples', `showSample('ksttips')`);
    await page.waitForTimeout(3000);
    return { map, popup: await look(page, chrome) };
  } finally {
    await browser.close();
    await server.close();
  }
}
