import type { Table } from '#data/tables';

type Cell = unknown;
type Record_ = Record<string, Cell>;

/** Gives the text that a number in a text cell stands for, or nothing. */
export type TextOf = (id: number) => string | undefined;

/**
 * Rows by their key from a columnar file: types, names, then a list of cells for each row. The key column is the one
 * given, else a first column named `id`; without one, rows are keyed by position. Any other content stays as it is.
 */
export function readColumns(content: unknown, key = '', textOf?: TextOf): Table<Record_> {
  if (!Array.isArray(content) || !content.length) return content as Table<Record_>;
  const [types, names, ...rows] = content as [string[], string[], ...Cell[][]];
  const keyed = key || /^(id|ID|Id)$/.test(names[0]);
  const at = key ? names.indexOf(key) : 0;
  const plain = keyed ? [0, at] : [1];
  const texts = textOf ? names.flatMap((_, i) => (/^string/.test(types[i]) && !plain.includes(i) ? [i] : [])) : [];
  const table: Table<Record_> = {};
  rows.forEach((cells, position) => {
    const id = keyed ? cells[at] : position;
    if (id === null || id === undefined) return;
    const row: Record_ = {};
    for (let i = 0; i < cells.length; i++) row[names[i]] = cells[i];
    for (const i of texts) if (cells[i]) row[names[i]] = withTexts(cells[i], textOf!);
    table[id as string] = row;
  });
  return table;
}

function withTexts(cell: Cell, textOf: TextOf): Cell {
  if (Array.isArray(cell)) return cell.map((one) => withTexts(one, textOf));
  // Most cells begin with a letter: no number.
  if (typeof cell === 'string' && cell.charCodeAt(0) > 57) return cell;
  const id = Number(cell);
  return (id && textOf(id)) || cell;
}
