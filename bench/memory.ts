import type { CDPSession, Page } from 'playwright-core';
import { STAMINA } from '#data/goods';
import { Hand } from '../e2e/hand';
import { serve, startBrowser } from '../tools/page.mjs';

/** Battles after which everything has been loaded once. */
const KNOWN = 3;
/** Seconds of battle between two checks whether it is over, and seconds on the idle map between two battles. */
const [STEP, IDLE] = [30, 20];

/** Runs in the page: counts the bytes of all textures. */
const countTextures = `{
  const { bindTexture, texImage2D, deleteTexture } = WebGL2RenderingContext.prototype;
  const sizes = new Map();
  let bound;
  Object.assign(WebGL2RenderingContext.prototype, {
    bindTexture(target, texture) {
      bound = texture;
      return bindTexture.call(this, target, texture);
    },
    texImage2D(...given) {
      const [, , , width, height] = given;
      if (bound && given.length > 8) sizes.set(bound, 4 * width * height);
      return texImage2D.apply(this, given);
    },
    deleteTexture(texture) {
      sizes.delete(texture);
      return deleteTexture.call(this, texture);
    },
  });
  globalThis.textureBytes = () => [...sizes.values()].reduce((sum, size) => sum + size, 0);
}`;

async function megabytes(page: Page, chrome: CDPSession): Promise<number> {
  await chrome.send('HeapProfiler.collectGarbage');
  const { metrics } = await chrome.send('Performance.getMetrics');
  const heap = metrics.find(({ name }) => name === 'JSHeapUsedSize')!.value;
  return (heap + (await page.evaluate<number>('textureBytes()'))) / 1e6;
}

/** MB of objects and textures: when everything has been loaded once, and after an hour of play on a fast clock. */
export async function memory(battles: number): Promise<{ early: number; late: number }> {
  const server = await serve('memory');
  const browser = await startBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
    await page.addInitScript(countTextures);
    const chrome = await page.context().newCDPSession(page);
    await chrome.send('Performance.enable');
    await page.goto(`${server.url}?play=ann&level=60&stage=30`);
    const hand = new Hand(page);
    await hand.find('onhookview');
    let early = 0;
    for (let i = 0; i < battles; i++) {
      await page.waitForTimeout(1000 * IDLE);
      await hand.closePopups();
      if (i === KNOWN) early = await megabytes(page, chrome);
      await hand.control('give', 'ann', STAMINA, 10);
      await hand.press('node_battle');
      await hand.find('role_model');
      while (!(await hand.fight(STEP)).isOver);
      await hand.find('gameover');
      await hand.closePopups();
      await hand.find('onhookview');
    }
    return { early, late: await megabytes(page, chrome) };
  } finally {
    await browser.close();
    await server.close();
  }
}
