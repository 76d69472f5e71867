// Lists what players see first, and what the views show that they open next. The built client fetches and draws this
// before anything else: node tools/firstsight.mjs
import { existsSync, writeFileSync } from 'node:fs';
import { serve, startBrowser } from './page.mjs';

/** At the login, new to the game, and at home in several chapters. */
const PLAYERS = ['', 'play=new', 'play=a&level=10&stage=4', 'play=b&level=30&stage=12', 'play=c&level=60&stage=25'];
/** Views that are opened often, the heaviest first. */
const DOORS = ['RISK', 'TEAM', 'FAQI', 'MARKET_MAIN_VIEW', 'PET_LIST', 'EVERYDAY', 'GUILD'];
/** Seconds from the first picture to the idle map, with some reserve, and seconds for a view. */
const [VISIT, LOOK] = [10, 7];

/** Runs in the page: notes all icons, pictures, tables and letters that are asked for. */
const listen = `Promise.all([
  import('/@id/__x00__virtual:icons'),
  import('/src/engine/engine.ts'),
  import('/src/engine/render/glyphs.ts'),
  import('/src/engine/render/pictures.ts'),
  import('/src/data/tables/tablestore.ts'),
]).then(([{ default: outlines }, { engine }, { Glyphs, Letters }, { Pictures }, { tablestore }]) => {
  let seen;
  const forget = () => (seen = { icons: [], pictures: [], letters: {}, tables: [] });
  forget();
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
  // What is made in advance isn't seen yet; the page may offer it only later.
  const nothing = { get: () => null, set() {} };
  Object.defineProperties(engine, { prepare: nothing, fetchRest: nothing });
  globalThis.look = () => {
    const all = seen;
    forget();
    return all;
  };
})`;

/** Runs in the page: opens a view and returns its prefab. */
const open = async (name) => {
  const { scenemanager } = await import('/src/ui/views/scenemanager.ts');
  const { systemmanager } = await import('/src/ui/systems/systemmanager.ts');
  const { SYS_VIEW_ENUM } = await import('/src/ui/systems/systems.ts');
  const id = SYS_VIEW_ENUM[name];
  scenemanager.instance.changeViewBySysID(id);
  return systemmanager.instance.getSysByID(id).rootPrefab;
};

/** Runs in a page that has opened nothing yet: which of a view's pictures can be drawn once its prefab is loaded. */
const knownOf = async ([prefab, pictures]) => {
  const { hasPicture } = await import('/src/engine/picture/spriteframe.ts');
  const { AssetType, resmanager } = await import('/src/startup/resmanager.ts');
  await new Promise((done) => resmanager.instance.preloadResource(AssetType.Prefab, prefab, done));
  return pictures.filter(hasPicture);
};

const server = await serve('firstsight');
const browser = await startBrowser();
const visits = [];
/** What each of these views shows, by its prefab: to a player of a middle level and to one of a higher level. */
const doors = {};
for (const player of PLAYERS) {
  const page = await browser.newPage({ viewport: { width: 360, height: 640 } });
  await page.goto(`${server.url}?${player}`, { waitUntil: 'commit' });
  await page.evaluate(listen);
  await page.waitForSelector('canvas[data-shown]', { state: 'attached' });
  await page.waitForTimeout(VISIT * 1000);
  visits.push(await page.evaluate('look()'));
  for (const name of PLAYERS.indexOf(player) < PLAYERS.length - 2 ? [] : DOORS) {
    const prefab = await page.evaluate(open, name);
    await page.waitForTimeout(LOOK * 1000);
    doors[prefab] = [...(doors[prefab] ?? []), await page.evaluate('look()')];
  }
  await page.close();
}

const sorted = (all) => [...new Set(all)].sort();
const lettersOf = (sights) => {
  const texts = {};
  for (const { letters } of sights)
    for (const [look, text] of Object.entries(letters)) texts[look] = (texts[look] ?? '') + text;
  // Numbers change: a text with one digit may need all of them.
  const whole = (text) => sorted(/\d/.test(text) ? `${text}0123456789` : text).join('');
  return Object.fromEntries(sorted(Object.keys(texts)).map((look) => [look, whole(texts[look])]));
};
const write = (file, content) => writeFileSync(file, `${JSON.stringify(content, null, 2)}\n`);

const icons = sorted(visits.flatMap((visit) => visit.icons));
// Those that more than half of the visits have shown.
const often = (path) => visits.filter((visit) => visit.pictures.includes(path)).length > visits.length / 2;
const pictures = sorted(visits.flatMap((visit) => visit.pictures)).filter(often);
// Only tables that are calculated take time.
const tables = sorted(visits.flatMap((visit) => visit.tables)).filter((name) =>
  existsSync(`assets/res/config/${name.toLowerCase()}.ts`),
);
write('src/channel/login/firstsight.json', { icons, pictures, tables, letters: lettersOf(visits) });

const home = await browser.newPage();
await home.goto(`${server.url}?${PLAYERS.at(-1)}`);
await home.waitForSelector('canvas[data-shown]', { state: 'attached' });
// In the order in which they appear: what both players have seen, and no view before.
const drawn = new Set(pictures);
const next = {};
for (const [prefab, [one, other]] of Object.entries(doors)) {
  const own = [...new Set(one.pictures)].filter((path) => !drawn.has(path) && other.pictures.includes(path));
  next[prefab] = { pictures: await home.evaluate(knownOf, [prefab, own]), letters: lettersOf([one]) };
  for (const path of next[prefab].pictures) drawn.add(path);
}
write('src/main/scene/nextsight.json', next);
await browser.close();
await server.close();
