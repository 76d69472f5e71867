import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, onTestFinished, test } from 'vitest';
import { findChromium, serve, startBrowser } from '../tools/page.mjs';

/** Machines are busy: what takes two seconds alone may take a minute. */
const PATIENCE = 120_000;

interface Pages {
  /** Opens the client and waits until it shows something. */
  open(address?: string, size?: { width: number; height: number }): Promise<Page>;
  /** An empty page that can import the client's modules. */
  empty(): Promise<Page>;
}

/**
 * Tests in a real browser, against a server of their own; an error in the console fails the test that caused it.
 * Without a browser they are skipped, on the build machine they fail.
 */
export function inBrowser(name: string, tests: (pages: Pages) => void): void {
  const chromium = findChromium();
  if (!chromium) {
    if (process.env.CI) test(name, () => expect.fail('no Chromium on the path or in the setting CHROMIUM'));
    else {
      console.log(`Skipped "${name}": no Chromium on the path or in the setting CHROMIUM.`);
      test.skip(name);
    }
    return;
  }
  describe(name, { timeout: PATIENCE }, () => {
    let server: Awaited<ReturnType<typeof serve>>;
    let browser: Browser;
    beforeAll(async () => {
      [server, browser] = await Promise.all([serve('e2e'), startBrowser(chromium)]);
    }, PATIENCE);
    afterAll(async () => {
      await browser?.close();
      await server?.close();
    }, PATIENCE);

    const blank = async (viewport: { width: number; height: number }) => {
      const page = await browser.newPage({ viewport });
      page.setDefaultTimeout(PATIENCE);
      const faults: string[] = [];
      page.on('console', (line) => line.type() === 'error' && faults.push(`${line.text()} (${line.location().url})`));
      page.on('pageerror', (error) => faults.push(String(error.stack ?? error)));
      onTestFinished(async ({ task }) => {
        if (task.result?.state === 'fail') await page.screenshot({ path: `shots/failed/${task.name}.png` });
        await page.close();
        expect(faults).toEqual([]);
      });
      return page;
    };

    tests({
      async open(address = '', size = { width: 360, height: 640 }) {
        const page = await blank(size);
        await page.goto(server.url + address);
        await page.waitForSelector('canvas[data-shown], #fault', { state: 'attached' });
        return page;
      },
      async empty() {
        const page = await blank({ width: 360, height: 640 });
        await page.goto(`${server.url}empty`);
        return page;
      },
    });
  });
}
