// Draws every picture on one page and photographs it: node tools/run.mjs tools/gallery.ts [part of a path]
import { mkdirSync, writeFileSync } from 'node:fs';
import outlines from 'virtual:icons';
import { drawPicture, picturePaths } from '#art/picture';
import { startBrowser } from './page.mjs';

const part = process.argv[3] ?? '';
const own = import.meta.glob<Record<string, string>>(['/src/*/**/pictures.ts', '!/src/engine/**'], {
  eager: true,
  import: 'pictures',
});
const names = Object.keys(outlines);
const paths = [
  ...picturePaths,
  ...Object.values(own).flatMap(Object.values<string>),
  ...names.map((name) => `icon/item/${name}`),
  ...names.slice(0, 8).map((name, i) => `plate/${name}@${i + 1}`),
  ...names.slice(0, 12).map((name, i) => `figure/${name}@${['steel', 'green', 'rose', 'gold'][i % 4]}`),
];

const cells = paths
  .filter((path) => path.includes(part))
  .map((path) => {
    const picture = drawPicture(path);
    if (!picture) return `<figure>missing<figcaption>${path}</figcaption></figure>`;
    const width = Math.min(picture.width, 360);
    const data = Buffer.from(picture.svg).toString('base64');
    return `<figure><img width="${width}" src="data:image/svg+xml;base64,${data}"><figcaption>${path}<br>${picture.width}×${picture.height}</figcaption></figure>`;
  });

mkdirSync('shots', { recursive: true });
writeFileSync(
  'shots/gallery.html',
  `<style>body{margin:12px;background:linear-gradient(90deg,#2b4a58,#efe3c8);font:11px sans-serif;color:#fff;text-shadow:0 0 3px #000}
figure{display:inline-block;margin:8px;text-align:center;vertical-align:top}</style>${cells.join('')}`,
);
const browser = await startBrowser();
const page = await browser.newPage({ viewport: { width: 1400, height: 900 } });
await page.goto(`file://${process.cwd()}/shots/gallery.html`);
await page.screenshot({ path: 'shots/gallery.png', fullPage: true });
await browser.close();
console.log(`${cells.length} pictures in shots/gallery.png`);
