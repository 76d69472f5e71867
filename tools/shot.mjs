// A picture of one prefab: node tools/shot.mjs prefab/common/confirmtip out.png [width height] [--dpr 2] [--wait 0.5] [--url http://localhost:5173/]
import { parseArgs } from 'node:util';
import { serve, startBrowser } from './page.mjs';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    dpr: { type: 'string', default: '1' },
    wait: { type: 'string', default: '0.5' },
    url: { type: 'string' },
  },
});
const [prefab, out = 'shots/shot.png', width = '720', height = '1280'] = positionals;
const server = values.url ? undefined : await serve('shot');
const browser = await startBrowser();
try {
  const page = await browser.newPage({
    viewport: { width: Number(width), height: Number(height) },
    deviceScaleFactor: Number(values.dpr),
  });
  page.on('console', (line) => {
    if (line.type() === 'error' || line.type() === 'warning')
      console.log(`${line.type()}: ${line.text()} (${line.location().url})`);
  });
  page.on('pageerror', (error) => console.log(`fault: ${error.stack ?? error}`));
  const address = new URL(values.url ?? server.url);
  if (prefab) address.searchParams.set('prefab', prefab);
  await page.goto(address.href);
  const shown = page.waitForSelector('canvas[data-shown], #fault', { state: 'attached', timeout: 60000 });
  await Promise.race([shown, page.waitForEvent('pageerror', { timeout: 0 })]);
  await page.waitForTimeout(Number(values.wait) * 1000);
  await page.screenshot({ path: out });
} finally {
  await browser.close();
  await server?.close();
}
