// The game's tables, the same files that the client reads.

import { type Content, contentOf } from '#assets/res/config/balance/table';
import type { Rows, Setting } from '#data/tables/rows';

const files = import.meta.glob<unknown[][] | object>(
  ['/assets/res/config/*.{json,ts}', '!/assets/res/config/*textnode.*', '!/assets/res/config/*.test.ts'],
  { import: 'default' },
);
/** Tables that only the servers have; the client is sent them when it enters the game. */
const own = import.meta.glob<unknown[][]>('/server/config/*.{json,ts}', { import: 'default', eager: true });
const tables = new Map<string, unknown[]>();

const nameOf = (path: string) => path.replace(/^.*\/|\.\w+$/g, '');

export async function loadTables(): Promise<void> {
  if (tables.size > 0) return;
  const read = Object.entries(files).map(async ([path, load]) => [nameOf(path), readRows(await load())] as const);
  for (const [name, rows] of await Promise.all(read)) tables.set(name, rows);
  for (const [path, content] of Object.entries(own)) tables.set(nameOf(path), readRows(content));
}

/** The tables that the client is sent, by name; their rows by the first column. */
export function sentTables(): Record<string, object> {
  const byKey = (name: string) => tables.get(name)!.map((row) => [Object.values(row as object)[0], row]);
  return Object.fromEntries(Object.keys(own).map((path) => [nameOf(path), Object.fromEntries(byKey(nameOf(path)))]));
}

/** A table is a list of types, names and rows, or an object that holds its rows by key. */
function readRows(file: Content | object): unknown[] {
  const content = contentOf(file as Content);
  if (!Array.isArray(content)) return Object.values(content);
  const [, columns, ...rows] = content as [unknown, string[], ...unknown[][]];
  return rows.map((cells) => Object.fromEntries(columns.map((column: string, i: number) => [column, cells[i]])));
}

export function rows<Name extends keyof Rows>(table: Name): Rows[Name][] {
  return (tables.get(table) ?? []) as Rows[Name][];
}

const indices = new Map<string, Map<unknown, unknown>>();

/** The row whose first column is this id. */
export function find<Name extends keyof Rows>(table: Name, id: number): Rows[Name] | undefined {
  const index = indices.get(table) ?? new Map(rows(table).map((row) => [Object.values(row)[0], row]));
  indices.set(table, index);
  return index.get(id) as Rows[Name] | undefined;
}

/** A number of the table `control`. */
export function setting(name: Setting): number {
  return Number(rows('control').find((row) => row.name === name)?.value ?? 0);
}

/** A list of numbers from the table `control`, like the levels that open one socket after another. */
export function settings(name: Setting): number[] {
  const value = rows('control').find((row) => row.name === name)?.value ?? '';
  return value.split(';').map(Number);
}
