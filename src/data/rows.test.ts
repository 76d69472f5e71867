import { expect, test } from 'vitest';
import types from './rows.ts?raw';

const tables = import.meta.glob<unknown>(['/assets/res/config/*.{json,ts}', '!**/*.test.ts'], {
  eager: true,
  import: 'default',
});

test('the row types know every column (if not: npm run rows)', () => {
  const lines = new Map(types.split('\n').map((line) => [line.trim().split(':')[0], line]));
  const unknown = Object.entries(tables).flatMap(([path, content]) => {
    const name = path.replace(/^.*\/|\.\w+$/g, '');
    const columns = Array.isArray(content) ? (content[1] as string[]) : [];
    return columns
      .filter((column) => !new RegExp(`[ ']${column}'?: `).test(lines.get(name) ?? ''))
      .map((column) => `${name}.${column}`);
  });
  expect(unknown).toEqual([]);
});
