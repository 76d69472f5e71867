import { expect, test } from 'vitest';
import { type Content, contentOf } from '#assets/res/config/balance/table';

const TYPES: Record<string, string> = {
  int: 'number',
  number: 'number',
  string: 'string',
  bool: 'boolean',
  intarray: 'number[]',
  numberarray: 'number[]',
  stringarray: 'string[]',
};

/** Some come from the servers; the client has no more than the heads of those, or nothing. */
const tables = import.meta.glob<unknown>(
  ['/assets/res/config/*.{json,ts}', '/server/config/giftPack.ts', '!**/*.test.ts'],
  { eager: true, import: 'default' },
);

/** Columns and their types; a table that holds its rows by key tells them by its first row. */
function columns(file: unknown): [string, string][] {
  const content = contentOf(file as Content);
  if (Array.isArray(content)) {
    const [types, names] = content as string[][];
    return names.map((name, i) => [name, TYPES[types[i]]]);
  }
  const first = Object.values(content as object)[0] ?? {};
  const known = Object.entries(first).map(([name, cell]): [string, string] => [name, typeof cell]);
  return known.length ? known : [['[column: string]', 'any']];
}

const quoted = (name: string) => (/^(\w+|\[.*\])$/.test(name) ? name : `'${name}'`);

test('the row types follow the heads of the tables (after a change: npm run types)', async () => {
  const lines = Object.entries(tables).map(([path, content]) => {
    const name = path.replace(/^.*\/|\.\w+$/g, '');
    const fields = columns(content).map(([column, type]) => `${quoted(column)}: ${type}`);
    return `  ${name}: { ${fields.join('; ')} };\n`;
  });
  const text = `// Made from the heads of the tables; after a change: npm run types
export interface Rows {
${lines.sort().join('')}}
`;
  await expect(text).toMatchFileSnapshot('./rows.ts');
});
