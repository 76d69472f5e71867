import type { Rows } from '#data/tables/rows';

/** Values of the cells that a row leaves out, by the column's type. */
const EMPTY = { int: 0, number: 0, string: '', intarray: [], numberarray: [], stringarray: [] };
type Type = keyof typeof EMPTY;

/** The content of a table's file: types, names, rows. Calculated tables are only made when they are read. */
export type Content =
  unknown[][] | ((() => unknown[][]) & { /** Calculates it in advance for the next reader. */ prepare?(): void });

export const contentOf = (file: Content): unknown[][] => (typeof file === 'function' ? file() : file);

/**
 * Makes a calculated table. `columns` lists the names by type, separated by spaces; `cost1..3` stands for `cost1 cost2
 * cost3`. `tools/rows.ts` reads the types of rows from these words.
 */
export function table(columns: Partial<Record<Type, string>>, rows: () => Record<string, unknown>[]): Content {
  let ready: unknown[][] | undefined;
  const make = () => {
    const content = ready ?? cellsOf(columns, rows());
    ready = undefined;
    return content;
  };
  const prepare = () => {
    ready ??= cellsOf(columns, rows());
  };
  return Object.assign(make, { prepare });
}

function cellsOf(columns: Partial<Record<Type, string>>, rows: Record<string, unknown>[]): unknown[][] {
  const heads = headsOf(columns);
  const known = new Set(heads.map(([, name]) => name));
  const empty = heads.map(([type]) => EMPTY[type as Type]);
  const names = heads.map(([, name]) => name);
  return [
    heads.map(([type]) => type),
    names,
    ...rows.map((row) => {
      for (const name in row) if (!known.has(name)) throw new Error(`no column "${name}"`);
      return names.map((name, i) => row[name] ?? empty[i]);
    }),
  ];
}

/** Type and name of each column. */
export const headsOf = (columns: Partial<Record<Type, string>>) =>
  Object.entries(columns).flatMap(([type, names]) => expand(names).map((name) => [type, name] as const));

const expand = (names: string) =>
  names.split(/\s+/).flatMap((name) => {
    const [, word, first, last] = /^(\D+)(\d+)\.\.(\d+)$/.exec(name) ?? [];
    return word ? range(Number(last), Number(first)).map((number) => word + number) : [name];
  });

/** 1, 2, 3 ... or from another number on. */
export const range = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** Cells of numbered columns: `numbered('cost', [5, 8])` is `{ cost1: 5, cost2: 8 }`. */
export function numbered<T>(name: string, list: readonly T[], cell: (one: T, i: number) => unknown = (one) => one) {
  return Object.fromEntries(list.map((one, i) => [`${name}${i + 1}`, cell(one, i)]));
}

/** Throws an error if two of a kind have the same number; the message names a free one. */
export function noneTwice(kind: string, numbers: readonly number[]): void {
  const twice = numbers.find((number, i) => numbers.indexOf(number) < i);
  if (twice === undefined) return;
  let free = twice;
  while (numbers.includes(free)) free++;
  throw new Error(`two ${kind} have the number ${twice}; ${free} is free`);
}

/** The rows of another table's file. */
export function rowsOf<Name extends keyof Rows>(_: Name, file: unknown): Rows[Name][] {
  const [, names, ...rows] = contentOf(file as Content) as [string[], string[], ...unknown[][]];
  return rows.map((cells) => Object.fromEntries(names.map((name, i) => [name, cells[i]])) as Rows[Name]);
}
