import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, inject, onTestFinished, test } from 'vitest';
import { type Servers, startServers } from '#server/main';
import { findChromium, startBrowser } from '../tools/page.mjs';

/** Milliseconds: on a busy machine, what usually takes two seconds may take a minute. */
const PATIENCE = 120_000;
/** The most milliseconds for a whole test on such a machine. */
const LONGEST = 900_000;

/** `PICTURES=shots npm test -- events` saves screenshots of what the tests see. */
const { PICTURES } = process.env;

/**
 * Without a graphics chip drawing is slow: where nobody looks, only a few small frames are drawn. In between `Hand`
 * lets the game's time pass.
 */
const UNWATCHED = `
  requestAnimationFrame = (draw) => setTimeout(() => draw(performance.now()), 125);
  Object.defineProperty(globalThis, 'devicePixelRatio', { value: 0.25, writable: true });
`;

interface Look {
  width?: number;
  height?: number;
  /** Draws as for a player. */
  isWatched?: boolean;
}

interface Pages {
  /** Opens the client and waits until it shows something. */
  open(address?: string, look?: Look): Promise<Page>;
  /** An empty page that can ask for the client's modules. */
  empty(): Promise<Page>;
}

/** New pictures appear over several frames; after this many a screen is complete. */
const FRAMES = 12;

/** Keeps what a page shows in the folder that PICTURES names. */
export async function photograph(page: Page, name: string): Promise<void> {
  if (!PICTURES) return;
  await page.evaluate(async (count) => {
    for (let i = 0; i < count; i++) await new Promise(requestAnimationFrame);
  }, FRAMES);
  await page.screenshot({ path: `${PICTURES}/${name}.png` });
}

/**
 * Tests in a real browser, against stand-in servers of their own; an error in the console fails the test that caused it.
 * Without a browser they are skipped, on the build machine they fail.
 */
export function inBrowser(name: string, tests: (pages: Pages) => void): void {
  const chromium = findChromium();
  if (!chromium) {
    if (process.env.CI) test(name, () => expect.fail('no Chromium on the path or in the setting CHROMIUM'));
    else test.skip(name);
    return;
  }
  describe(name, { timeout: LONGEST }, () => {
    let servers: Servers;
    let browser: Browser;
    beforeAll(async () => {
      [servers, browser] = await Promise.all([startServers(), startBrowser(chromium)]);
    }, PATIENCE);
    afterAll(async () => {
      await browser?.close();
      await servers?.close();
    }, PATIENCE);

    const blank = async ({ width = 360, height = 640, isWatched = !!PICTURES }: Look = {}) => {
      const page = await browser.newPage({ viewport: { width, height } });
      page.setDefaultTimeout(PATIENCE);
      await page.addInitScript(
        `if (location.href.startsWith('${inject('site')}')) localStorage.loginUrl = '${servers.httpUrl}'`,
      );
      if (!isWatched) await page.addInitScript(UNWATCHED);
      const faults: string[] = [];
      page.on('console', (line) => line.type() === 'error' && faults.push(`${line.text()} (${line.location().url})`));
      page.on('pageerror', (error) => faults.push(String(error.stack ?? error)));
      onTestFinished(async ({ task }) => {
        if (task.result?.state === 'fail') {
          // Draws the page in full size first.
          await page.evaluate(`devicePixelRatio = 1; dispatchEvent(new Event('resize'))`);
          await page.waitForTimeout(1000);
          await page.screenshot({ path: `shots/failed/${task.name}.png` });
        }
        await page.close();
        expect(faults).toEqual([]);
      });
      return page;
    };

    tests({
      async open(address = '', look) {
        servers.welcome(address);
        const page = await blank(look);
        await page.goto(inject('site') + address);
        await page.waitForSelector('canvas[data-shown], #fault', { state: 'attached' });
        return page;
      },
      async empty() {
        const page = await blank({ isWatched: true });
        await page.goto(`${inject('site')}e2e/empty.html`);
        return page;
      },
    });
  });
}
