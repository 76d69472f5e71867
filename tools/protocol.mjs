// What the protocol texts say, as code reads it: the types of requests and messages, and the list of the modules'
// numbers that clients and servers load. Made whenever Vite starts or a text changes, and by `npm run check`.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const TEXTS = fileURLToPath(new URL('../assets/res/protocol/', import.meta.url));
const TYPES = fileURLToPath(new URL('../src/net/link/protocol.ts', import.meta.url));
const LIST = 'csdef.txt';

const HEAD = `// Made from the protocol texts by tools/protocol.mjs
import type { Drop } from '#ui/goods/goods';
`;
const NAMES = { int: 'number', 'int?': 'number', string: 'string', array: 'readonly unknown[]' };

/** As `src/data/tools/clearnote.ts` does it. */
const clearNote = (text) => text.replace(/\/\*[\s\S]*?\*\/|(^|[^:])\/\/.*/g, '$1\n');
/** Some fields are described in words. */
const identifier = (field) => field.replace(/[^\w ].*/, '').replace(/ (\w)/g, (_, letter) => letter.toUpperCase());
/** Remarks that begin with "=" are types: on lines of their own, or behind the entry that they describe. */
const declared = (text) =>
  [...text.matchAll(/^\s*\/\/=( .*)?$/gm)].map(
    ([, line = '']) => `${line.slice(1).replace(/^type /, 'export type ')}\n`,
  );
const described = (text) =>
  new Map([...text.matchAll(/^\s*\["(\w+)".*\/\/= (.*)/gm)].map(([, name, type]) => [name, type]));
const members = (lines) => (lines.length ? `{\n${[...new Set(lines)].join('')}  }` : 'object');

function request(types, [name, ...fields]) {
  const known = new Map((types.get(name) ?? '').split(/,\s*(?=\w+:)/).map((one) => one.split(/:\s*(.*)/)));
  const parameters = fields.map(([field, type], i) => {
    const parameter = identifier(field ?? `value${i}`);
    return `${parameter}${type?.endsWith('?') ? '?' : ''}: ${known.get(parameter) ?? NAMES[type] ?? 'unknown'}`;
  });
  return `    ${name}(${parameters.join(', ')}): boolean;\n`;
}

function message(types, [name, ...fields]) {
  const record = fields.map(([field, type]) => `${field}: ${types.get(name) ?? NAMES[type] ?? 'any'}`);
  return `    ${name}: ${record.length ? `{ ${record.join('; ')} }` : 'object'};\n`;
}

function write(file, text) {
  if (!existsSync(file) || readFileSync(file, 'utf8') !== text) writeFileSync(file, text);
}

export function makeProtocol() {
  const modules = readdirSync(TEXTS)
    .filter((file) => file.endsWith('.txt') && file !== LIST)
    .sort()
    .map((file) => {
      const text = readFileSync(TEXTS + file, 'utf8');
      const name = file.slice(0, -4);
      const number = Number(/^\/\/ Server module (\d+)$/m.exec(text)?.[1]);
      try {
        return { name, number, text, types: described(text), ...JSON.parse(clearNote(text)) };
      } catch (cause) {
        throw new Error(`assets/res/protocol/${file} can't be read: ${cause.message}`, { cause });
      }
    });
  const next = Math.max(...modules.map(({ number }) => number || 0)) + 1;
  for (const { name, number } of modules) {
    const same = modules.find((one) => one.number === number && one.name !== name);
    if (!number) throw new Error(`${name}.txt needs a number: // Server module ${next}`);
    if (same) throw new Error(`${name} and ${same.name} are both server module ${number}; ${next} is free`);
  }
  const byNumber = [...modules].sort((a, b) => a.number - b.number);
  write(TEXTS + LIST, `{\n${byNumber.map(({ name, number }) => `\t"${name}": ${number}`).join(',\n')}\n}\n`);
  const types = modules.map(({ text }) => declared(text)).map((lines) => (lines.length ? `${lines.join('')}\n` : ''));
  const requests = modules.map(
    ({ name, types, serverDef }) => `  ${name}: ${members(serverDef.map((entry) => request(types, entry)))};\n`,
  );
  const messages = modules.map(
    ({ name, types, clientDef }) => `  ${name}: ${members(clientDef.map((entry) => message(types, entry)))};\n`,
  );
  write(
    TYPES,
    `${HEAD}
${types.join('')}/** What the client may ask, by server module. False: there is no link to ask by. */
export interface Requests {
${requests.join('')}}

/** What the servers tell. */
export interface Messages {
${messages.join('')}}
`,
  );
}

/** Makes them as Vite starts, and anew when a text changes. */
export const protocol = () => ({
  name: 'protocol',
  config: makeProtocol,
  configureServer({ watcher, config }) {
    const follow = (file) => {
      if (!file.startsWith(TEXTS) || file.endsWith(LIST)) return;
      try {
        makeProtocol();
      } catch (error) {
        config.logger.error(error.message);
      }
    };
    for (const event of ['add', 'change', 'unlink']) watcher.on(event, follow);
  },
});

if (process.argv[1] === fileURLToPath(import.meta.url)) makeProtocol();
