import { expect, test } from 'vitest';

/** From the ground up; folders in one entry share a floor. */
const FLOORS = [
  ['engine'],
  ['art'],
  ['startup', 'data'],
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

const files = import.meta.glob<string>(['/src/*/**/*.ts', '!**/*.test.ts', '!**/test*.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
});
const texts = new Map(Object.entries(files).map(([path, text]) => [path.slice(1), text]));

/** The files of ours, or the packages, that a file is made of. */
function imports(path: string): string[] {
  const found = texts.get(path)!.matchAll(/(?:^|\n)(?:import|export)\s[^;]*?from '([^']+)'|\bimport\(?\s*'([^']+)'/g);
  return [...found].map(([, from, alone]) => {
    const name = from ?? alone;
    if (name.startsWith('.')) return new URL(`${name}.ts`, `file:///${path}`).pathname.slice(1);
    if (name.startsWith('#')) return name.replace(/^#(?=assets|server)/, '').replace(/^#/, 'src/') + '.ts';
    return name;
  });
}

const height = (path: string): number => FLOORS.findIndex((floor) => floor.includes(path.split('/')[1]));

test('imports run downwards only: what a lower floor has to ask goes through a register', () => {
  const faults = [...texts.keys()].flatMap((path) =>
    imports(path)
      .filter((one) => one.startsWith('server/') || (texts.has(one) && height(one) > height(path)))
      .map((one) => `${path} imports ${one}`),
  );
  expect(faults).toEqual([]);
});

test('every folder of src stands on a floor, and only the renderer knows PixiJS', () => {
  const paths = [...texts.keys()];
  expect(paths.filter((path) => height(path) < 0)).toEqual([]);
  const drawing = paths.filter((path) => imports(path).some((name) => name.startsWith('pixi.js')));
  expect(drawing.filter((path) => !path.startsWith('src/engine/render/'))).toEqual([]);
});
