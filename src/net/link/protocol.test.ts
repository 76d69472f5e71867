import { expect, test } from 'vitest';
import { clearNote } from '#net/link/definition';

type Entry = [name: string, ...fields: [name: string | null, type: string, size: number][]];

const texts = import.meta.glob<string>('/assets/res/protocol/*.txt', { query: '?raw', import: 'default', eager: true });

const HEAD = `// Made from the protocol texts; after a change: npm run types
// biome-ignore-all format: made
// biome-ignore-all lint/suspicious/noExplicitAny: the handler knows its record
`;
const DATA = 'data: any';
const TYPES: Record<string, string> = { int: 'number', string: 'string', array: 'readonly unknown[]' };

/** Some fields are described in words. */
function identifier(field: string): string {
  return field.replace(/[^\w ].*/, '').replace(/ (\w)/g, (_, letter) => letter.toUpperCase());
}

/** Each module once, each of its entries once: a name may stand at two positions. */
function declare(name: string, list: 'serverDef' | 'clientDef', write: (entry: Entry) => string): string {
  const modules = Object.entries(texts).flatMap(([path, text]) => {
    const module = path.replace(/^.*\/|\.txt$/g, '');
    const entries: Entry[] | undefined = JSON.parse(clearNote(text))[list];
    if (!entries) return [];
    const lines = new Set(entries.map((entry) => `    ${write(entry)};\n`));
    return [lines.size ? `  ${module}: {\n${[...lines].join('')}  };\n` : `  ${module}: object;\n`];
  });
  return `export interface ${name} {\n${modules.join('')}}\n`;
}

test('the types of requests and messages follow the protocol texts (after a change: npm run types)', async () => {
  const requests = declare('Requests', 'serverDef', ([name, ...fields]) => {
    const parameters = fields.map(
      ([field, type], i) => `${identifier(field ?? `value${i}`)}: ${TYPES[type] ?? 'unknown'}`,
    );
    return `${name}(${parameters.join(', ')}): void`;
  });
  const messages = declare('Messages', 'clientDef', ([name, ...fields]) => {
    const members = fields.map(([field, type]) => `${field}: ${TYPES[type] ?? 'any'}`).join('; ');
    return `${name}(message: ${members === DATA ? 'Data' : `Sent & { ${members} }`}): void`;
  });
  const text = `${HEAD}
interface Sent {
  /** The client from which the server relays the message. */
  CLIENT_ID?: number;
}
interface Data extends Sent {
  ${DATA};
}

/** What the client may ask, by server module. */
${requests}
/** What the servers tell. */
${messages}`;
  await expect(text).toMatchFileSnapshot('./protocol.ts');
});
