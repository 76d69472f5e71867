import type { Table } from '#data/tables/tables';

type Cell = unknown;
type Cells = Record<string, Cell>;

/** Returns the text with this id, if there is one. */
export type TextOf = (id: number) => string | undefined;

/**
 * Converts a table file: types, column names (blanks around them are ignored), then a list of cells for each row. Rows
 * are stored by the column `key`, else by a first column named `id`, else by position. The file may also be a function
 * that returns this content. Content that is no list stays as it is.
 */
export function readColumns(file: unknown, key = '', textOf?: TextOf): Table<Cells> {
  const content = typeof file === 'function' ? file() : file;
  if (!Array.isArray(content) || !content.length) return content as Table<Cells>;
  const [types, heads] = content as [string[], string[]];
  const names = heads.map((name) => name.trim());
  const keyed = key || /^(id|ID|Id)$/.test(names[0]);
  const at = key ? names.indexOf(key) : 0;
  const plain = keyed ? [0, at] : [1];
  const withText = names.map((_, i) => textOf !== undefined && types[i].startsWith('string') && !plain.includes(i));
  const table: Table<Cells> = {};
  for (let n = 2; n < content.length; n++) {
    const cells: Cell[] = content[n];
    const id = keyed ? cells[at] : n - 2;
    if (id === null || id === undefined) continue;
    const row: Cells = {};
    for (let i = 0; i < names.length; i++) row[names[i]] = withText[i] ? withTexts(cells[i], textOf!) : cells[i];
    table[id as string] = row;
  }
  return table;
}

function withTexts(cell: Cell, textOf: TextOf): Cell {
  if (Array.isArray(cell)) return cell.map((one) => withTexts(one, textOf));
  // Saves time: most cells begin with a letter, so they are no text id.
  if (typeof cell === 'string' && cell.charCodeAt(0) > 57) return cell;
  const id = Number(cell);
  return (id && textOf(id)) || cell;
}
