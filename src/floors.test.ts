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

const files = import.meta.glob<string>(
  ['/src/*/**/*.ts', '/assets/**/*.ts', '/server/**/*.ts', '!**/*.test.ts', '!**/test*.ts'],
  { query: '?raw', import: 'default', eager: true },
);
const texts = new Map(Object.entries(files).map(([path, text]) => [path.slice(1), text]));

const IMPORTS = /(?:^|\n)(?:import|export)\s([^;]*?)from '([^']+)'|\bimport\(?\s*'([^']+)'/g;
/** Only names of types follow: nothing of it is left when it runs. */
const isType = (names = '') => /^type\b|^\{(\s*type [^,}]+,?)+\s*\}\s*$/.test(names);

/** The files of ours, or the packages, that a file is made of. */
function imports(path: string, running = false): string[] {
  const found = [...texts.get(path)!.matchAll(IMPORTS)].filter(([, names]) => !running || !isType(names));
  return found.map(([, , from, alone]) => {
    const name = from ?? alone;
    if (name.startsWith('.')) return new URL(`${name}.ts`, `file:///${path}`).pathname.slice(1);
    if (name.startsWith('#')) return name.replace(/^#(?=assets|server)/, '').replace(/^#/, 'src/') + '.ts';
    return name;
  });
}

const areaOf = (path: string) => (path.startsWith('src/') ? path.split('/')[1] : path.split('/')[0]);
const height = (path: string): number => FLOORS.findIndex((floor) => floor.includes(areaOf(path)));
const within = (folder: string) => [...texts.keys()].filter((path) => path.startsWith(`${folder}/`));
const client = [...within('src'), ...within('assets')];

test('imports run downwards only: what a lower floor has to ask goes through a register', () => {
  const faults = client.flatMap((path) =>
    imports(path)
      .filter((one) => one.startsWith('server/') || (texts.has(one) && height(one) > height(path)))
      .map((one) => `${path} imports ${one}`),
  );
  expect(faults).toEqual([]);
});

test('every folder stands on a floor, and only the renderer knows PixiJS', () => {
  expect(client.filter((path) => height(path) < 0)).toEqual([]);
  const drawing = client.filter((path) => imports(path).some((name) => name.startsWith('pixi.js')));
  expect(drawing.filter((path) => !path.startsWith('src/engine/render/'))).toEqual([]);
});

test('the servers run without the engine, and their base without what stands on it', () => {
  const needed = new Set(within('server'));
  for (const path of needed) for (const one of imports(path, true)) if (texts.has(one)) needed.add(one);
  expect([...needed].filter((path) => /^src\/(engine|art|ui)\//.test(path))).toEqual([]);
  const above = within('server/base').flatMap((path) =>
    imports(path, true)
      .filter((one) => one.startsWith('server/') && !one.startsWith('server/base/'))
      .map((one) => `${path} imports ${one}`),
  );
  expect(above).toEqual([]);
});
