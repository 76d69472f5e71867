// Lists what players see first; the built client fetches and draws it before anything else: node tools/firstsight.mjs
import { existsSync, writeFileSync } from 'node:fs';
import { serve, startBrowser } from './page.mjs';

/** At the login, new to the game, and at home in several chapters. */
const PLAYERS = ['', 'play=new', 'play=a&level=10&stage=4', 'play=b&level=30&stage=12', 'play=c&level=60&stage=25'];
/** Seconds from the first picture to the idle map, and a little more. */
const VISIT = 8;

/** Runs in the page: the drawing floor tells what it is asked for. */
const listen = `Promise.all([
  import('/@id/__x00__virtual:icons'),
  import('/src/engine/engine.ts'),
  import('/src/engine/render/glyphs.ts'),
  import('/src/engine/render/pictures.ts'),
  import('/src/data/tables/tablestore.ts'),
]).then(([{ default: outlines }, { engine }, { Glyphs, Letters }, { Pictures }, { tablestore }]) => {
  const seen = { icons: [], pictures: [], letters: {}, tables: [] };
  const { getData } = tablestore.prototype;
  tablestore.prototype.getData = function (name) {
    seen.tables.push(name);
    return getData.call(this, name);
  };
  for (const [name, shape] of Object.entries(outlines)) {
    Object.defineProperty(outlines, name, {
      get() {
        seen.icons.push(name);
        return shape;
      },
    });
  }
  const { get } = Pictures.prototype;
  Pictures.prototype.get = function (frame, stretch, node) {
    if (stretch > 0.5 && stretch <= 1.4) seen.pictures.push(frame.path);
    return get.call(this, frame, stretch, node);
  };
  const { letters } = Glyphs.prototype;
  Glyphs.prototype.letters = function (family, bold, size, outline) {
    const found = letters.call(this, family, bold, size, outline);
    found.look = [family, family !== 'title' && bold ? 700 : 400, size, outline].join(' ');
    return found;
  };
  const { get: write } = Letters.prototype;
  Letters.prototype.get = function (char) {
    seen.letters[this.look] = (seen.letters[this.look] ?? '') + char.trim();
    return write.call(this, char);
  };
  // What is made in advance isn't seen yet.
  Object.defineProperties(engine, { prepare: { value: null }, fetchRest: { value: null } });
  globalThis.seen = seen;
})`;

const server = await serve('firstsight');
const browser = await startBrowser();
const visits = [];
for (const player of PLAYERS) {
  const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
  await page.goto(`${server.url}?${player}`, { waitUntil: 'commit' });
  await page.evaluate(listen);
  await page.waitForSelector('canvas[data-shown]', { state: 'attached' });
  await page.waitForTimeout(VISIT * 1000);
  visits.push(await page.evaluate('seen'));
  await page.close();
}
await browser.close();
await server.close();

const sorted = (all) => [...new Set(all)].sort();
const icons = sorted(visits.flatMap((visit) => visit.icons));
// Those that most have seen.
const often = (path) => visits.filter((visit) => visit.pictures.includes(path)).length > visits.length / 2;
const pictures = sorted(visits.flatMap((visit) => visit.pictures)).filter(often);
// Only those that are reckoned take time.
const tables = sorted(visits.flatMap((visit) => visit.tables)).filter((name) =>
  existsSync(`assets/res/config/${name.toLowerCase()}.ts`),
);
const looks = sorted(visits.flatMap((visit) => Object.keys(visit.letters)));
const letters = Object.fromEntries(
  looks.map((look) => [look, sorted(visits.flatMap((visit) => [...(visit.letters[look] ?? '')])).join('')]),
);
writeFileSync(
  'src/channel/login/firstsight.json',
  `${JSON.stringify({ icons, pictures, tables, letters }, null, 2)}\n`,
);
