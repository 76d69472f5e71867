/** What a cell holds when its row doesn't say, by the column's type. */
const EMPTY = { int: 0, number: 0, string: '', intarray: [], stringarray: [] };
type Type = keyof typeof EMPTY;

/**
 * A table like those written by hand: types, names, rows. Its columns are listed by type, apart by blanks;
 * `cost1..3` stands for `cost1 cost2 cost3`.
 */
export function table(columns: Partial<Record<Type, string>>, rows: Record<string, unknown>[]): unknown[][] {
  const heads = Object.entries(columns).flatMap(([type, names]) => expand(names).map((name) => [type, name] as const));
  const known = new Set(heads.map(([, name]) => name));
  return [
    heads.map(([type]) => type),
    heads.map(([, name]) => name),
    ...rows.map((row) => {
      const stray = Object.keys(row).find((name) => !known.has(name));
      if (stray) throw new Error(`no column "${stray}"`);
      return heads.map(([type, name]) => row[name] ?? EMPTY[type as Type]);
    }),
  ];
}

const expand = (names: string) =>
  names.split(/\s+/).flatMap((name) => {
    const [, word, first, last] = /^(\D+)(\d+)\.\.(\d+)$/.exec(name) ?? [];
    return word ? range(Number(last), Number(first)).map((number) => word + number) : [name];
  });

/** 1, 2, 3 ... or from another number on. */
export const range = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** Cells of numbered columns: `numbered('cost', [5, 8])` is `{ cost1: 5, cost2: 8 }`. */
export const numbered = (name: string, cells: readonly unknown[], first = 1) =>
  Object.fromEntries(cells.map((cell, i) => [name + (first + i), cell]));
