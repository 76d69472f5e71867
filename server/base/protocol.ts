// The protocol definitions, read from the same texts that the client reads.
import { clearNote } from '#data/tools/clearnote';
import { answerOf, type Definition } from '#net/link/definition';
import type { Messages, Requests } from '#net/link/protocol';

export type ModuleName = keyof Messages & keyof Requests;

/** The data of a message. */
export type Told<Name extends ModuleName, Message> = Message extends keyof Messages[Name]
  ? Messages[Name][Message] extends { data: infer Data }
    ? Data
    : Messages[Name][Message][keyof Messages[Name][Message]]
  : unknown;

const texts = import.meta.glob<string>('/assets/res/protocol/*.txt', { query: '?raw', import: 'default', eager: true });

function read<T>(name: string): T {
  return JSON.parse(clearNote(texts[`/assets/res/protocol/${name}.txt`]));
}

const numbers = read<Record<string, number>>('csdef');
const names = new Map(Object.entries(numbers).map(([name, number]) => [number, name]));
const definitions = new Map(Object.keys(numbers).map((name) => [name, read<Definition>(name)]));

export interface Request {
  module: string;
  name: string;
  arguments: unknown[];
  /** Why the arguments don't fit the definition. */
  fault?: string;
}

/** Checks a value by its type in the definition. Values of other types only have to be there. */
const FITS: Record<string, (value: unknown) => boolean> = {
  int: Number.isSafeInteger,
  /** May be left out. */
  'int?': (value) => value === undefined || Number.isSafeInteger(value),
  /** A number that may come as text. */
  id: (value) => Number.isSafeInteger(Number(value)),
  string: (value) => typeof value === 'string',
  array: Array.isArray,
};
const isThere = (value: unknown) => value !== undefined && value !== null;

/** The request in the data of a user frame; undefined if there is no such request. */
export function readRequest(data: unknown[]): Request | undefined {
  const [number, position, ...values] = data;
  const module = names.get(number as number);
  const entry = module && definitions.get(module)?.serverDef[position as number];
  if (!entry) return undefined;
  const [name, ...fields] = entry;
  const wrong = fields.findIndex(([, type], i) => !(FITS[type] ?? isThere)(values[i]));
  const [field, type] = fields[wrong] ?? [];
  const fault = field ? `${field} is no ${type}: ${JSON.stringify(values[wrong])}` : undefined;
  return { module, name, arguments: values.slice(0, fields.length), fault };
}

export function hasRequest(module: string, name: string): boolean {
  return !!definitions.get(module)?.serverDef.some(([request]) => request === name);
}

/** The message that answers a request, if there is one. */
export const answerTo = ({ module, name }: Request): string | undefined =>
  answerOf(module, name, definitions.get(module)!);

/** The data of the frame that carries a message to the client. */
export function messageData(module: string, message: string, data: unknown): unknown[] {
  const position = definitions.get(module)?.clientDef.findIndex(([name]) => name === message) ?? -1;
  if (position < 0) throw new Error(`No message ${module}.${message}`);
  return [numbers[module], position, data];
}
