import { expect, test } from 'vitest';

/** From the ground up; folders in one entry share a floor. `assets` are the game's tables. */
const FLOORS = [
  ['engine'],
  ['art'],
  ['startup', 'data'],
  ['assets'],
  ['ui'],
  ['net', 'channel'],
  ['main'],
  ['heroes'],
  ['battle'],
  ['equipment'],
  ['growth'],
  ['shop'],
  ['activity'],
  ['modes'],
  ['social'],
];

/** The servers' floors; `config` are tables that they alone have. */
const SERVERS = [
  ['config'],
  ['base'],
  ['player'],
  ['growth'],
  ['heroes'],
  ['cast'],
  ['social', 'rankings'],
  ['battles'],
  ['activitykinds'],
  ['activities', 'shop'],
  ['modules'],
  ['link'],
  ['main.ts'],
];

const files = import.meta.glob<string>(
  ['/src/*/**/*.ts', '/assets/**/*.ts', '/server/**/*.ts', '!**/*.test.ts', '!**/test*.ts'],
  { query: '?raw', import: 'default', eager: true },
);
const texts = new Map(Object.entries(files).map(([path, text]) => [path.slice(1), text]));

const IMPORTS = /(?:^|\n)(?:import|export)\s([^;]*?)from '([^']+)'|\bimport\(?\s*'([^']+)'/g;
/** An import of types only: it doesn't exist at runtime. */
const isType = (names = '') => /^type\b|^\{(\s*type [^,}]+,?)+\s*\}\s*$/.test(names);

/** The project's files and the packages that a file imports; `running`: without imports of types. */
function imports(path: string, running = false): string[] {
  const found = [...texts.get(path)!.matchAll(IMPORTS)].filter(([, names]) => !running || !isType(names));
  return found.map(([, , from, alone]) => {
    const name = from ?? alone;
    if (name.startsWith('.')) return new URL(`${name}.ts`, `file:///${path}`).pathname.slice(1);
    if (name.startsWith('#')) return name.replace(/^#(?=assets|server)/, '').replace(/^#/, 'src/') + '.ts';
    return name;
  });
}

const areaOf = (path: string) => (path.startsWith('assets/') ? 'assets' : path.split('/')[1]);
const heightOn = (floors: string[][]) => (path: string) => floors.findIndex((floor) => floor.includes(areaOf(path)));
const within = (folder: string) => [...texts.keys()].filter((path) => path.startsWith(`${folder}/`));
const client = [...within('src'), ...within('assets')];
const server = within('server');

test.each([
  ['client', client, heightOn(FLOORS)],
  ['servers', server, heightOn(SERVERS)],
])('in the %s every folder stands on a floor, and imports run downwards only', (_, house, height) => {
  expect(house.filter((path) => height(path) < 0)).toEqual([]);
  const upwards = house.flatMap((path) =>
    imports(path)
      .filter((one) => house.includes(one) && height(one) > height(path))
      .map((one) => `${path} imports ${one}`),
  );
  expect(upwards).toEqual([]);
});

test('only the renderer knows PixiJS, and nothing of the client the servers', () => {
  const drawing = client.filter((path) => imports(path).some((name) => name.startsWith('pixi.js')));
  expect(drawing.filter((path) => !path.startsWith('src/engine/render/'))).toEqual([]);
  expect(client.filter((path) => imports(path).some((name) => name.startsWith('server/')))).toEqual([]);
});

test('the servers run without the engine', () => {
  const needed = new Set(server);
  for (const path of needed) for (const one of imports(path, true)) if (texts.has(one)) needed.add(one);
  expect([...needed].filter((path) => /^src\/(engine|art|ui)\//.test(path))).toEqual([]);
});
