import { WebSocket } from 'ws';
import { calendar } from '#server/activitykinds/calendar';
import type { Role } from '#server/base/role';
import { World } from '#server/base/world';
import type { Servers } from '#server/main';

const texts = import.meta.glob<string>('/assets/res/protocol/*.txt', { query: '?raw', import: 'default', eager: true });

/** A module's requests or messages in order, with their fields' types; read without the servers' own parser. */
function entries(module: string, side: 'serverDef' | 'clientDef'): { name: string; types: string[] }[] {
  const text = texts[`/assets/res/protocol/${module}.txt`].split(`"${side}": [`)[1].split('\n\t]')[0];
  return [...text.matchAll(/^\t\t\["(\w+)"(.*)/gm)].map(([, name, fields]) => ({
    name,
    types: [...fields.matchAll(/\["\w+", "(\w+)/g)].map(([, type]) => type),
  }));
}
const define = (module: string, side: 'serverDef' | 'clientDef') => entries(module, side).map(({ name }) => name);
export const numbers = Object.fromEntries(
  [...texts['/assets/res/protocol/csdef.txt'].matchAll(/"(\w+)": (\d+)/g)].map(([, name, number]) => [name, +number]),
);

export const allRequests = () =>
  Object.keys(numbers).flatMap((module) => entries(module, 'serverDef').map((entry) => ({ module, ...entry })));

export interface Message {
  name: string;
  data: unknown;
  time: number;
}

/** The data of the newest message with this name, like `Arena.onChallenge`. */
export const dataOf = <T>(messages: readonly Message[], name: string): T =>
  messages.findLast((one) => one.name === name)?.data as T;

/** The simplest client: it sends frames and keeps all messages. */
export class PlainClient {
  readonly messages: Message[] = [];
  readonly sys: unknown[][] = [];
  readonly closed: Promise<unknown>;
  /** The login token. */
  token = '';

  constructor(readonly socket: WebSocket) {
    this.closed = new Promise((resolve) => socket.on('close', resolve));
    socket.on('message', (text) => {
      const { MSG_TYPE, MSG_DATA, TIME } = JSON.parse(String(text));
      if (MSG_TYPE === 2) this.sys.push(MSG_DATA);
      if (MSG_TYPE !== 3) return;
      const module = Object.keys(numbers).find((name) => numbers[name] === MSG_DATA[0]) ?? '';
      const name = `${module}.${define(module, 'clientDef')[MSG_DATA[1]]}`;
      this.messages.push({ name, data: MSG_DATA[2], time: TIME });
    });
  }

  /** Logs a new or known account in and enters the game. */
  static async enter(servers: Servers, name: string, server = 12): Promise<PlainClient> {
    const client = await PlainClient.open(servers.gameUrl);
    await client.login((await askAccount(servers, 'login', name, 'secret')).data, server);
    await client.ask('Player', 'enterGame', '', server);
    // The first heartbeat means that its screens are loaded.
    client.send(2, [4]);
    await client.settle();
    return client;
  }

  static async open(url: string): Promise<PlainClient> {
    const client = new PlainClient(new WebSocket(url));
    await new Promise((resolve) => client.socket.on('open', resolve));
    return client;
  }

  async login(account: Account, server = 12, greeting = 1): Promise<unknown[] | undefined> {
    this.token = account.loginToken;
    this.send(2, [greeting]);
    this.send(2, [3, account.aUUID, account.time, account.loginToken, server, '']);
    await this.settle();
    return this.sys.find(([code]) => code === 3 || code === 5);
  }

  send(type: number, data: unknown[]): void {
    this.socket.send(JSON.stringify({ MSG_TYPE: type, MSG_DATA: data }));
  }

  /** Sends a request and gives the messages that it brought. */
  async ask(module: string, request: string, ...values: unknown[]): Promise<Message[]> {
    const before = this.messages.length;
    this.send(3, [numbers[module], define(module, 'serverDef').indexOf(request), ...values]);
    await this.settle();
    return this.messages.slice(before);
  }

  told<T>(name: string): T {
    return dataOf(this.messages, name);
  }

  async settle(): Promise<void> {
    await settled(this.socket);
  }
}

/** A new player, who may lose his link and come back; `module`: where his requests go. */
export class PlainPlayer {
  client!: PlainClient;
  id = 0;

  constructor(
    readonly servers: Servers,
    readonly module: string,
    readonly name: string,
  ) {}

  async create(): Promise<this> {
    await this.back();
    await this.client.ask('Player', 'roleCreate', this.name, 1, 1, '');
    this.id = this.client.told<{ roleID: number }>('Player.onSetRoleDB').roleID;
    return this;
  }

  /** The last message that a request brought: its answer, or the code of a refusal. */
  async ask<T>(request: string, ...values: unknown[]): Promise<T> {
    return (await this.client.ask(this.module, request, ...values)).at(-1)?.data as T;
  }

  /** The newest message of this name. */
  async told<T>(name: string): Promise<T> {
    await this.client.settle();
    return this.client.told(name);
  }

  async cut(): Promise<void> {
    this.client.socket.terminate();
    await this.client.closed;
  }
  async back(): Promise<void> {
    this.client = await PlainClient.enter(this.servers, this.name);
  }
}

/** A player without a client. */
export const newRole = (world = new World(), name = 'lin'): Role =>
  world.role(world.accounts.register(name, 'secret'), 12);

interface ChatFrame {
  code: string;
  data: { msgType: number; senderID: number; senderNick: string; message: string; time: number };
}

/** A player's link to the chat server. */
export class TestChat {
  readonly heard: ChatFrame[] = [];

  private constructor(
    readonly socket: WebSocket,
    readonly roleID: number,
  ) {
    socket.on('message', (text) => this.heard.push(JSON.parse(String(text))));
  }

  static async join(servers: Servers, roleID: number, token: string): Promise<TestChat> {
    const chat = new TestChat(new WebSocket(servers.chatUrl), roleID);
    await new Promise((resolve) => chat.socket.on('open', resolve));
    await chat.send(100, '', roleID, token);
    return chat;
  }

  /** Lines, or error codes, received since the last call. */
  async news(): Promise<string[]> {
    await settled(this.socket);
    return this.heard.splice(0).flatMap(({ code, data }) => (code !== 'success' ? code : (data.message ?? []) || []));
  }

  async send(msgType: number, message: string, senderID = this.roleID, sign = ''): Promise<void> {
    this.socket.send(JSON.stringify({ senderID, recvID: 0, msgType, message, time: 0, sign }));
    await settled(this.socket);
  }
}

let pings = 0;

/** Resolves once the server has answered all that was sent before: links keep the order. */
export const settled = (socket: WebSocket) =>
  new Promise<void>((resolve) => {
    const own = String(++pings);
    const hear = (answer: Buffer) => {
      if (answer.toString() !== own) return;
      socket.off('pong', hear);
      resolve();
    };
    socket.on('pong', hear);
    socket.ping(own);
  });

export interface Account {
  aUUID: string;
  time: number;
  loginToken: string;
  role_list: Record<string, { level: number }>;
  loginTrack: number[];
}

/** Sends a login or registration to the login server. */
export async function askAccount(servers: Servers, act: string, aname: string, passwd: string, more = {}) {
  const values = Object.entries({ aname, passwd, ...more }).map(([key, value]) => [
    key,
    act === 'register' ? encodeURI(String(value)) : value,
  ]);
  const params = encodeURIComponent(JSON.stringify({ ...Object.fromEntries(values), mod: 'Login', act }));
  return (await fetch(`${servers.httpUrl}Account/Login?params=${params}&uuid=&token=&tm=1&ver=1.0.0`)).json();
}

/** For tests: these activities run from the first day on, round after round. */
export function runAlways(...ids: readonly number[]): void {
  for (const one of calendar) {
    if (ids.includes(one.control.activity)) Object.assign(one, { from: 1, every: one.days });
  }
}
