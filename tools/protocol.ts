import { readdirSync, readFileSync } from 'node:fs';
import { clearNote } from '../src/data/tools/clearnote.ts';
import { shapesOf } from './shapes.ts';

const TEXTS = 'assets/res/protocol/';
/** Files that are made from the others. */
const [LIST, SHAPES] = ['csdef.txt', 'shapes.txt'];

const HEAD = `// Made from the protocol texts by tools/protocol.ts
import type { Drop } from '#ui/goods/goods';
`;
const NAMES: Record<string, string> = {
  int: 'number',
  'int?': 'number',
  id: 'number | string',
  string: 'string',
  array: 'readonly unknown[]',
};

/** A request or a message: its name, then names and types of what it carries. */
type Entry = [name: string, ...fields: [name?: string, type?: string][]];
/** The types in the remarks behind entries, by the entries' names. */
type Described = Map<string, string>;
/** The parameter's name: some fields are described in words. */
const identifier = (field: string) =>
  field.replace(/[^\w ].*/, '').replace(/ (\w)/g, (_, letter: string) => letter.toUpperCase());
/** Remarks that begin with "=" are types: on lines of their own, or behind the entry that they describe. */
const declared = (text: string) =>
  [...text.matchAll(/^\s*\/\/=( .*)?$/gm)].map(
    ([, line = '']) => `${line.slice(1).replace(/^type /, 'export type ')}\n`,
  );
const described = (text: string): Described =>
  new Map([...text.matchAll(/^\s*\["(\w+)".*\/\/= (.*)/gm)].map(([, name, type]) => [name, type]));
const members = (lines: string[]) => (lines.length ? `{\n${[...new Set(lines)].join('')}  }` : 'object');

function request(types: Described, [name, ...fields]: Entry): string {
  const known = new Map(
    (types.get(name) ?? '').split(/,\s*(?=\w+:)/).map((one) => one.split(/:\s*(.*)/) as [string, string]),
  );
  const parameters = fields.map(([field, type], i) => {
    const parameter = identifier(field ?? `value${i}`);
    return `${parameter}${type?.endsWith('?') ? '?' : ''}: ${known.get(parameter) ?? NAMES[type!] ?? 'unknown'}`;
  });
  return `    ${name}(${parameters.join(', ')}): boolean;\n`;
}

function message(types: Described, [name, ...fields]: Entry): string {
  const record = fields.map(([field, type]) => `${field}: ${types.get(name) ?? NAMES[type!] ?? 'any'}`);
  return `    ${name}: ${record.length ? `{ ${record.join('; ')} }` : 'object'};\n`;
}

/** Types for the compiler; for the client the modules' numbers, and the fields that messages always have. */
export function protocolFiles(): Record<string, string> {
  const modules = readdirSync(TEXTS)
    .filter((file) => file.endsWith('.txt') && ![LIST, SHAPES].includes(file))
    .sort()
    .map((file) => {
      const text = readFileSync(TEXTS + file, 'utf8');
      const name = file.slice(0, -4);
      const number = Number(/^\/\/ Server module (\d+)$/m.exec(text)?.[1]);
      try {
        const { serverDef, clientDef } = JSON.parse(clearNote(text)) as Record<'serverDef' | 'clientDef', Entry[]>;
        return { name, number, text, types: described(text), serverDef, clientDef };
      } catch (cause) {
        throw new Error(`${TEXTS + file} can't be read: ${cause}`, { cause });
      }
    });
  const next = Math.max(...modules.map(({ number }) => number || 0)) + 1;
  for (const { name, number } of modules) {
    const same = modules.find((one) => one.number === number && one.name !== name);
    if (!number) throw new Error(`${name}.txt needs a number: // Server module ${next}`);
    if (same) throw new Error(`${name} and ${same.name} are both server module ${number}; ${next} is free`);
  }
  const byNumber = [...modules].sort((a, b) => a.number - b.number);
  const types = modules
    .map(({ text }) => declared(text))
    .map((lines: string[]) => (lines.length ? `${lines.join('')}\n` : ''));
  const requests = modules.map(
    ({ name, types, serverDef }) => `  ${name}: ${members(serverDef.map((entry) => request(types, entry)))};\n`,
  );
  const messages = modules.map(
    ({ name, types, clientDef }) => `  ${name}: ${members(clientDef.map((entry) => message(types, entry)))};\n`,
  );
  const protocol = `${HEAD}
${types.join('')}/** What the client may ask, by server module. False: there is no link to ask by. */
export interface Requests {
${requests.join('')}}

/** What the servers tell. */
export interface Messages {
${messages.join('')}}
`;
  return {
    [TEXTS + LIST]: `{\n${byNumber.map(({ name, number }) => `\t"${name}": ${number}`).join(',\n')}\n}\n`,
    'src/net/link/protocol.ts': protocol,
    [TEXTS + SHAPES]: shapesOf(protocol),
  };
}
