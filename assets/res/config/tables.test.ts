import outlines from 'virtual:icons';
import { describe, expect, test } from 'vitest';
import { figures } from '#engine/art/living/figures';

type Row = unknown[];
interface Table {
  types: string[];
  columns: string[];
  rows: Row[];
}

const modules = import.meta.glob<unknown>(['./*.json', './*.ts', '!./*.test.ts'], { eager: true, import: 'default' });
const tables = new Map<string, Table>();
for (const [path, content] of Object.entries(modules)) {
  if (!Array.isArray(content)) continue; // rows by key, as they are
  const [types, columns, ...rows] = content as [string[], string[], ...Row[]];
  tables.set(path.slice(2, path.lastIndexOf('.')), { types, columns, rows });
}

const isList = (cell: unknown, type: string) => Array.isArray(cell) && cell.every((entry) => typeof entry === type);
const fits: Record<string, (cell: unknown) => boolean> = {
  int: Number.isInteger,
  number: Number.isFinite,
  string: (cell) => typeof cell === 'string',
  bool: (cell) => typeof cell === 'boolean',
  intarray: (cell) => isList(cell, 'number') && (cell as number[]).every(Number.isInteger),
  numberarray: (cell) => isList(cell, 'number'),
  stringarray: (cell) => isList(cell, 'string'),
};

const keyColumns = /^(id|lv|level|name|itemid|teamid|attrlvid|petnumber)$/i;
const keys = (name: string) => new Set(tables.get(name)!.rows.map((row) => row[0]));

/** Every cell of the columns that `wanted` picks, lists cell by cell, as [where, value]. */
function* cells(wanted: (table: string, column: string) => boolean): Generator<[string, unknown]> {
  for (const [name, { columns, rows }] of tables) {
    for (const [i, column] of columns.entries()) {
      if (!wanted(name, column)) continue;
      for (const row of rows) for (const value of [row[i]].flat()) yield [`${name} ${row[0]} ${column}`, value];
    }
  }
}

const missing = (found: Iterable<[string, unknown]>, exists: (value: unknown) => boolean) =>
  [...found].filter(([, value]) => !exists(value)).map(([where, value]) => `${where}: ${value}`);

test.each([...tables])('%s is well formed', (_, { types, columns, rows }) => {
  expect(types.filter((type) => !fits[type])).toEqual([]);
  expect(types).toHaveLength(columns.length);
  expect(new Set(columns).size).toBe(columns.length);
  expect(rows.filter((row) => row.length !== columns.length)).toEqual([]);
  const wrong = rows.flatMap((row) =>
    row.flatMap((cell, i) => (fits[types[i]!]!(cell) ? [] : [`${row[0]} ${columns[i]}: ${JSON.stringify(cell)}`])),
  );
  expect(wrong).toEqual([]);
  if (keyColumns.test(columns[0]!)) expect(new Set(rows.map((row) => row[0])).size).toBe(rows.length);
});

describe('what a cell refers to exists', () => {
  test('configuration texts, which no plain number hits by chance', () => {
    const texts = keys('configtextnode');
    const plain = new Set(['control', 'defaultnickname', 'effect', 'textnode', 'configtextnode']);
    const wrong: string[] = [];
    for (const [name, { types, columns, rows }] of tables) {
      for (const row of rows) {
        for (const [i, cell] of row.entries()) {
          if (!types[i]!.startsWith('string')) continue;
          for (const text of [cell].flat()) {
            if (/^[1-9]\d*$/.test(text as string) && texts.has(Number(text)) === plain.has(name)) {
              wrong.push(`${name} ${row[0]} ${columns[i]}: ${text}`);
            }
          }
        }
      }
    }
    expect(wrong).toEqual([]);
  });

  test('objects that are given, shown or paid', () => {
    const owners: Record<number, string> = { 1: 'pet', 3: 'equip', 4: 'item', 6: 'equipstone', 9: 'artifact' };
    Object.assign(owners, { 17: 'treasure', 18: 'treasurechip', 19: 'fashion', 23: 'faqi' });
    const records = Object.fromEntries(Object.values(owners).map((name) => [name, keys(name)]));
    const objectColumn =
      /^((first|pack|box|circle|rare|special|clean|task|boss|quality|star)?reward(item|id|preview)?\d*|awardItem\d|cost(Id|Item)\d*|previewShowIcon|showItemID\d|successItem|itemId)$/i;
    const exists = (id: unknown) => {
      const owner = owners[Math.floor((id as number) / 10000)];
      return !owner || records[owner]!.has(id);
    };
    expect(
      missing(
        cells((_, column) => objectColumn.test(column)),
        exists,
      ),
    ).toEqual([]);
    const control = tables.get('control')!.rows.filter(([name]) => /item(\d|_id)?$/i.test(name as string));
    expect(control.filter(([, value]) => (value as string).split(';').some((id) => !exists(Number(id))))).toEqual([]);
  });

  test('obtain ways', () => {
    const ways = keys('obtainway');
    const wayColumn = /^(wayNum|useWay|fragmentWayNum|obtainWay\d*|obtainWayID)$/;
    const found = cells((_, column) => wayColumn.test(column));
    expect(missing(found, (id) => id === 0 || ways.has(id))).toEqual([]);
  });

  test('drawings', () => {
    const drawn =
      /^((item|obtainway|equipstone|wuxue\w+) code|face face|(fashion|pet|animal) code1|(equip|faqi) icon)$/;
    const found = cells((table, column) => drawn.test(`${table} ${column}`));
    expect(missing(found, (icon) => (icon as string).replace(/@\w+$/, '') in outlines)).toEqual([]);
  });

  test('living figures', () => {
    const found = cells((table, column) => /^((map|monster) code|animal code2)$/.test(`${table} ${column}`));
    expect(missing(found, (code) => (code as string) in figures)).toEqual([]);
  });
});
