import { serve, startBrowser } from '../tools/page.mjs';

/** Milliseconds for a frame of 200 monsters and 500 bullets: drawn by the stage, and made of PixiJS objects alone. */
export async function drawBench(): Promise<{ stage: number; bare: number }> {
  const server = await serve('bench');
  const browser = await startBrowser();
  try {
    const page = await browser.newPage();
    await page.goto(`${server.url}empty`);
    // As text: the function would be translated for Node first.
    return await page.evaluate(`import('/bench/drawpage.ts').then((module) => module.measure(600))`);
  } finally {
    await browser.close();
    await server.close();
  }
}
