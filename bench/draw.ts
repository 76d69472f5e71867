import { serve, startBrowser } from '../tools/page.mjs';

/** A frame of 200 monsters and 500 bullets drawn by the engine, as a multiple of the same one made of PixiJS objects alone. */
export async function drawing(): Promise<number> {
  const server = await serve('bench');
  const browser = await startBrowser();
  try {
    const page = await browser.newPage();
    await page.goto(`${server.url}empty`);
    // As text: the function would be translated for Node first.
    const times = await page.evaluate<{ engine: number; bare: number }>(
      `import('/bench/drawpage.ts').then((module) => module.measure(600))`,
    );
    return times.engine / times.bare;
  } finally {
    await browser.close();
    await server.close();
  }
}
