import { readdirSync, readFileSync } from 'node:fs';
import { runInThisContext } from 'node:vm';
import { headsOf } from '../assets/res/config/balance/table.ts';

const TABLES = 'assets/res/config/';
/** Some tables come from the servers: of these the client has only the heads, or nothing. */
const FOLDERS = [TABLES, 'server/config/'];

const TYPES: Record<string, string> = {
  int: 'number',
  number: 'number',
  string: 'string',
  bool: 'boolean',
  intarray: 'number[]',
  numberarray: 'number[]',
  stringarray: 'string[]',
};

/** Types and names of a table's columns. A module is only read as text: running it could take long. */
function heads(file: string): (readonly [type: string, name: string])[] {
  const text = readFileSync(file, 'utf8');
  try {
    if (file.endsWith('.json')) {
      const [types, names] = JSON.parse(text) as string[][];
      return names.map((name, i) => [types[i], name]);
    }
    const columns = /^export default table\(\s*(\{[^}]*\})/m.exec(text)?.[1];
    if (!columns) throw new Error("its columns aren't written out: export default table({ int: 'ID' }, ");
    return headsOf(runInThisContext(`(${columns})`));
  } catch (cause) {
    throw new Error(`${file} can't be read: ${cause}`, { cause });
  }
}

const nameOf = (file: string) => file.replace(/^.*\/|\.\w+$/g, '');

function settings(): string[] {
  const [, , ...rows] = JSON.parse(readFileSync(`${TABLES}control.json`, 'utf8')) as string[][];
  return rows.map(([name]) => `  | '${name}'\n`);
}

/** The types of all tables' rows, the names of the client's tables, and the names in `control`. */
export function rowFiles(): Record<string, string> {
  const files = FOLDERS.flatMap((folder) => readdirSync(folder).map((name) => folder + name));
  const tables = files.filter((file) => /\.(json|ts)$/.test(file) && !file.endsWith('.test.ts'));
  const lines = tables.map((file) => {
    const fields = heads(file).map(([type, name]) => `${name}: ${TYPES[type]}`);
    return `  ${nameOf(file)}: { ${fields.join('; ')} };\n`;
  });
  const names = tables.filter((file) => file.startsWith(TABLES)).map((file) => `  '${nameOf(file)}',\n`);
  return {
    'src/data/tables/rows.ts': `// Made from the heads of the tables by tools/rows.ts
export interface Rows {
${[...new Set(lines)].sort().join('')}}

/** A name in the table \`control\`; one that is put together says so: \`as Setting\`. */
export type Setting =
${settings().join('')};

export const tableFiles = [
${names.join('')}] as const;
`,
  };
}
