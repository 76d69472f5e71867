import { report } from '#engine/report';
import { clearNote, type Definition, type Entry } from '#net/link/definition';
import type { Messages, Requests } from '#net/link/protocol';
import { resmanager } from '#startup/resmanager';

type Module = keyof Requests & keyof Messages;
type Handler = Record<string, ((message: object) => void) | undefined>;

/** What the game server can be asked: `Server.Equip.enhance(slot)`. Nothing is awaited; the answer is a message. */
export const Server = {} as Requests;

/** A handler class has a method for each message it hears; one named `on...` must bear the name of a message. */
type Checked<Name, Class> = {
  [Key in keyof Class]: Key extends `on${string}`
    ? Name extends Module
      ? Key extends keyof Messages[Name]
        ? Messages[Name][Key]
        : never
      : never
    : Class[Key];
};
type HandlerClasses<Classes> = {
  [Name in keyof Classes]: Classes[Name] extends new () => infer Class ? new () => Checked<Name, Class> : never;
};

const classes = new Map<string, new () => object>();

/** Registers handler classes under the names of their server modules: `handle({ Equip, Item })`. */
export function handle<Classes extends { [Name in Module]?: new () => object }>(
  handlers: Classes & HandlerClasses<Classes>,
): void {
  for (const [name, type] of Object.entries(handlers)) classes.set(name, type);
}

/** Knows the protocol's definition texts: makes the senders of `Server` and takes messages to their handlers. */
export class csdefmanager {
  static readonly instance = new csdefmanager();

  /** The game link puts its road for requests here. */
  send: (data: unknown[]) => void = () => {};
  /** Hears every message that fits the definitions, after its handler: module and name, joined by a dot. */
  heard: ((message: string) => void) | undefined;

  #modules = new Map<unknown, { name: string; messages: readonly Entry[]; handler: Handler }>();

  /** Reads the loaded definition texts. False when the list of modules is missing. */
  loadData(): boolean {
    const numbers = this.#read<Record<string, number>>('csdef');
    if (!numbers) return false;
    this.#modules.clear();
    for (const [name, number] of Object.entries(numbers)) {
      const definition = this.#read<Definition>(name);
      if (!definition) continue;
      const type = classes.get(name);
      const handler = (type ? new type() : {}) as Handler;
      this.#modules.set(number, { name, messages: definition.clientDef, handler });
      const senders = definition.serverDef.map(([request], index) => [
        request,
        (...values: unknown[]) => this.send([number, index, ...values]),
      ]);
      Object.assign(Server, { [name]: Object.fromEntries(senders) });
    }
    return true;
  }

  /**
   * Takes a user frame to its handler. A frame that doesn't fit its definition, or has an empty value, is dropped:
   * handlers never meet an absent record.
   */
  parseResponse(frame: { MSG_DATA: readonly unknown[]; CLIENT_ID?: number }): void {
    const [number, index, ...values] = frame.MSG_DATA;
    const module = this.#modules.get(number);
    const entry = module?.messages[index as number];
    if (!module || !entry) return;
    const [name, ...fields] = entry;
    if (values.length > fields.length || !values.every(Boolean)) return;
    const record = Object.fromEntries(values.map((value, i) => [fields[i][0], value]));
    try {
      module.handler[name]?.({ ...record, CLIENT_ID: frame.CLIENT_ID });
    } catch (error) {
      report(error);
    }
    this.heard?.(`${module.name}.${name}`);
  }

  #read<T>(name: string): T | undefined {
    const path = `protocol/${name}`;
    const text = resmanager.instance.getResources('TextAsset', path)?.data;
    try {
      if (typeof text === 'string') return JSON.parse(clearNote(text));
      console.error(`${path} is missing`);
    } catch (error) {
      console.error(`${path} can't be read: ${error}`);
    }
    return undefined;
  }
}
