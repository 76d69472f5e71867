// Living figures beside the hero, at one moment, or with --film in the moments of their animations:
// node tools/zoo.mjs out.png model/enemy/toad model/boss/howler [--film] [--scale 2] [--high 110] [--width 1800] [--dpr 2]
import { parseArgs } from 'node:util';
import { serve, startBrowser } from './page.mjs';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    film: { type: 'boolean' },
    scale: { type: 'string', default: '1' },
    high: { type: 'string', default: '95' },
    width: { type: 'string', default: '1280' },
    dpr: { type: 'string', default: '1' },
  },
});
const [out, ...names] = positionals;
const [scale, high, width] = [values.scale, values.high, values.width].map(Number);
const server = await serve('zoo');
const browser = await startBrowser();
try {
  const rows = values.film ? names.length : Math.ceil(names.length / (Math.floor(width / (high * 1.1)) - 1));
  const height = high * Math.max(2, rows) + 20;
  const page = await browser.newPage({
    viewport: { width, height: Math.max(1280, height) },
    deviceScaleFactor: Number(values.dpr),
  });
  page.on('console', (line) => ['error', 'warning'].includes(line.type()) && console.log(line.text()));
  page.on('pageerror', (error) => console.log(`fault: ${error.stack ?? error}`));
  await page.goto(`${server.url}e2e/empty.html`);
  await page.addStyleTag({ content: 'html, body { height: 100%; margin: 0 }' });
  await page.evaluate(
    async ([view, ...options]) => (await import(/* @vite-ignore */ '/tools/zoopage.ts'))[view](...options),
    [values.film ? 'film' : 'crowd', names.map((name) => `${name}/${name.split('/').pop()}`), scale, high],
  );
  await page.waitForTimeout(1500);
  await page.screenshot({ path: out, clip: { x: 0, y: 0, width, height } });
} finally {
  await browser.close();
  await server.close();
}
