import type { Table } from '#data/tables';

type Cell = unknown;
type Cells = Record<string, Cell>;

/** Gives the text that a number in a text cell stands for, or nothing. */
export type TextOf = (id: number) => string | undefined;

/**
 * Rows by their key from a columnar file: types, names, then a list of cells for each row. The key column is the one
 * given, else a first column named `id`; without one, rows are keyed by position. Any other content stays as it is.
 */
export function readColumns(content: unknown, key = '', textOf?: TextOf): Table<Cells> {
  if (!Array.isArray(content) || !content.length) return content as Table<Cells>;
  const [types, names, firstRow] = content as [string[], string[], Cell[]?];
  if (!firstRow) return {};
  const keyed = key || /^(id|ID|Id)$/.test(names[0]);
  const at = key ? names.indexOf(key) : 0;
  const plain = keyed ? [0, at] : [1];
  const texts = textOf ? names.flatMap((_, i) => (/^string/.test(types[i]) && !plain.includes(i) ? [i] : [])) : [];
  const table: Table<Cells> = {};
  // Copying a finished row is much quicker than growing an empty one.
  const first = Object.fromEntries(names.map((name, i) => [name, firstRow[i]]));
  for (let n = 2; n < content.length; n++) {
    const cells: Cell[] = content[n];
    const id = keyed ? cells[at] : n - 2;
    if (id === null || id === undefined) continue;
    const row: Cells = { ...first };
    for (let i = 0; i < names.length; i++) row[names[i]] = cells[i];
    for (const i of texts) if (cells[i]) row[names[i]] = withTexts(cells[i], textOf!);
    table[id as string] = row;
  }
  return table;
}

function withTexts(cell: Cell, textOf: TextOf): Cell {
  if (Array.isArray(cell)) return cell.map((one) => withTexts(one, textOf));
  // Most cells begin with a letter: no number.
  if (typeof cell === 'string' && cell.charCodeAt(0) > 57) return cell;
  const id = Number(cell);
  return (id && textOf(id)) || cell;
}
