import { expect, test } from 'vitest';
import { clearNote } from '#data/tools/clearnote';
import type { Definition } from '#net/link/definition';

const files = import.meta.glob<string>('/assets/res/protocol/*.txt', { query: '?raw', import: 'default', eager: true });
const { csdef, ...texts } = Object.fromEntries(
  Object.entries(files).map(([path, text]) => [path.replace(/^.*\/|\.txt$/g, ''), text]),
);

const HEAD = `// Made from the protocol texts; after a change: npm run types
// biome-ignore-all format: made
// biome-ignore-all lint/suspicious/noExplicitAny: messages that nobody has described yet
import type { Drop } from '#ui/goods/goods';
`;
const TYPES: Record<string, string> = {
  int: 'number',
  'int?': 'number',
  string: 'string',
  array: 'readonly unknown[]',
};

/** Some fields are described in words. */
const identifier = (field: string) =>
  field.replace(/[^\w ].*/, '').replace(/ (\w)/g, (_, letter) => letter.toUpperCase());

/** Remarks that begin with "=" are types: on lines of their own, or behind the entry that they describe. */
const declared = (text: string) =>
  [...text.matchAll(/^\s*\/\/=( .*)?$/gm)].map(
    ([, line = '']) => `${line.slice(1).replace(/^type /, 'export type ')}\n`,
  );
const described = (text: string) =>
  new Map([...text.matchAll(/^\s*\["(\w+)".*\/\/= (.*)/gm)].map(([, name, type]) => [name, type]));

const members = (lines: Set<string>) => (lines.size ? `{\n${[...lines].join('')}  }` : 'object');

test('the types of requests and messages follow the protocol texts (after a change: npm run types)', async () => {
  const requests: string[] = [];
  const messages: string[] = [];
  for (const [module, text] of Object.entries(texts)) {
    const { serverDef, clientDef }: Definition = JSON.parse(clearNote(text));
    const types = described(text);
    // A name may stand at two positions.
    const asked = serverDef.map(([name, ...fields]) => {
      const known = new Map(
        (types.get(name) ?? '').split(/,\s*(?=\w+:)/).map((one) => one.split(/:\s*(.*)/)) as [string, string][],
      );
      const parameters = fields.map(([field, type], i) => {
        const parameter = identifier(field ?? `value${i}`);
        return `${parameter}${type?.endsWith('?') ? '?' : ''}: ${known.get(parameter) ?? TYPES[type] ?? 'unknown'}`;
      });
      return `    ${name}(${parameters.join(', ')}): boolean;\n`;
    });
    const told = clientDef.map(([name, ...fields]) => {
      const record = fields.map(([field, type]) => `${field}: ${types.get(name) ?? TYPES[type] ?? 'any'}`);
      return `    ${name}: ${record.length ? `{ ${record.join('; ')} }` : 'object'};\n`;
    });
    requests.push(`  ${module}: ${members(new Set(asked))};\n`);
    messages.push(`  ${module}: ${members(new Set(told))};\n`);
  }
  const text = `${HEAD}
${Object.values(texts)
  .map(declared)
  .map((lines) => (lines.length ? `${lines.join('')}\n` : ''))
  .join('')}/** What the client may ask, by server module. False: there is no link to ask by. */
export interface Requests {
${requests.join('')}}

/** What the servers tell. */
export interface Messages {
${messages.join('')}}
`;
  await expect(text).toMatchFileSnapshot('./protocol.ts');
});

test('every protocol text has a number of its own in csdef.txt', () => {
  const numbers: Record<string, number> = JSON.parse(clearNote(csdef));
  expect(Object.keys(numbers).sort()).toEqual(Object.keys(texts).sort());
  expect(new Set(Object.values(numbers)).size).toBe(Object.keys(texts).length);
});
