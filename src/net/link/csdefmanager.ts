import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { requests } from '#data/requests';
import { clearNote } from '#data/tools/clearnote';
import { report } from '#engine/report';
import { complete, type Shape } from '#net/link/complete';
import { answerOf, type Definition, type Entry } from '#net/link/definition';
import type { Messages, Requests } from '#net/link/protocol';
import { resmanager } from '#startup/resmanager';

/**
 * Sends requests to the game server: `Server.Equip.enhance(slot)`. The answer comes as a separate message. Returns
 * false if there is no connection: then no answer will come. Requests that must not be lost are sent with `insist`.
 */
export const Server = {} as Requests;

/** Listeners by server module and message. */
type Handlers = {
  [Name in keyof Messages]?: {
    [Key in keyof Messages[Name]]?: (this: void, message: Messages[Name][Key] & { CLIENT_ID?: number }) => void;
  };
};

type Told = { [Module in keyof Messages]: `${Module}.${keyof Messages[Module] & string}` }[keyof Messages];
type MessageEvents = {
  [Name in Told]: Name extends `${infer Module extends keyof Messages}.${infer Message}`
    ? [message: Messages[Module][Message & keyof Messages[Module]]]
    : never;
};

declare module '#data/events/eventmanager' {
  /** Each message is an event, too: `this.addEvt('Equip.onEnhance', ({ data }) => ...)`. */
  interface EventArguments extends MessageEvents {}
}

const listeners = new Map<string, ((message: object) => void)[]>();

/** Adds listeners for messages: `handle({ Equip: { onEnhance({ data }) { ... } } })`. A message can have several. */
export function handle(handlers: Handlers): void {
  for (const [module, messages] of Object.entries(handlers)) {
    for (const [name, listener] of Object.entries(messages)) {
      const key = `${module}.${name}`;
      listeners.set(key, [...(listeners.get(key) ?? []), listener as (message: object) => void]);
    }
  }
}

/** Reads the protocol's definition texts, makes the functions of `Server` and passes messages to their listeners. */
export class csdefmanager {
  static readonly instance = new csdefmanager();

  /** Set by `socketmanager`. Returns false if there is no connection. */
  send: (data: unknown[], isAnswered: boolean) => boolean = () => false;
  /** Called after the listeners of each valid message; `message` is "Module.name". */
  readonly heard = new Set<(message: string, record: { data?: unknown }) => void>();

  #modules = new Map<unknown, { name: string; messages: readonly Entry[] }>();
  /** Shapes of the fields, by message and field. */
  #shapes: Record<string, Record<string, Shape>> = {};

  /** Reads the loaded definition texts. False when the list of modules is missing. */
  loadData(): boolean {
    const numbers = this.#read<Record<string, number>>('csdef');
    if (!numbers) return false;
    this.#modules.clear();
    this.#shapes = this.#read('shapes') ?? {};
    for (const [name, number] of Object.entries(numbers)) {
      const definition = this.#read<Definition>(name);
      if (!definition) continue;
      this.#modules.set(number, { name, messages: definition.clientDef });
      const senders = definition.serverDef.map(([request], index) => [
        request,
        (...values: unknown[]) => {
          const answer = answerOf(name, request, definition, values[0]);
          const send = () => this.send([number, index, ...values], !!answer);
          if (!answer) return send();
          const isSent = requests.ask(`${name}.${request} ${JSON.stringify(values)}`, `${name}.${answer}`, send);
          if (!isSent) eventmanager.getInstance().emit(UI_EVT.REQUEST_DROPPED);
          return isSent;
        },
      ]);
      Object.assign(Server, { [name]: Object.fromEntries(senders) });
    }
    return true;
  }

  /**
   * Passes a user frame to its listeners, or only to `instead`. Drops frames that don't fit their definition or have an
   * empty value, so that listeners always get complete records.
   */
  parseResponse(
    frame: { MSG_DATA: readonly unknown[]; CLIENT_ID?: number; NUMBER?: number },
    instead?: (message: object) => void,
  ): void {
    const [number, index, ...values] = frame.MSG_DATA;
    const module = this.#modules.get(number);
    const entry = typeof index === 'number' ? module?.messages[index] : undefined;
    if (!module || !entry) return;
    const [name, ...fields] = entry;
    const key = `${module.name}.${name}`;
    requests.answered(key, !!frame.NUMBER, () => {
      if (values.length > fields.length || !values.every(Boolean)) return;
      const shapes = this.#shapes[key] ?? {};
      const record = Object.fromEntries(fields.map(([field], i) => [field, complete(values[i], shapes[field])]));
      for (const listener of instead ? [instead] : (listeners.get(key) ?? [])) {
        try {
          listener({ ...record, CLIENT_ID: frame.CLIENT_ID });
        } catch (error) {
          report(error);
        }
      }
      if (!instead) eventmanager.getInstance().emit(key as Told, record as never);
      for (const hear of this.heard) hear(key, record);
    });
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
