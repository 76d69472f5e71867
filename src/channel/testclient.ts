import { afterAll } from 'vitest';
import { WebSocket } from 'ws';
import { sdkmanager } from '#channel/sdkmanager';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { endRole } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { beginOf, dayOf, HOUR, weekdayOf } from '#data/tools/calendar';
import { loadsSettled } from '#engine/bundle';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { storage } from '#engine/platform/storage';
import { press } from '#engine/testing';
import { wallTime } from '#engine/time/scheduler';
import { httpproxy } from '#net/account/httpproxy';
import { logindata } from '#net/account/logindata';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import { dialogs, type Question } from '#net/link/dialogs';
import { socketmanager } from '#net/link/socketmanager';
import { loadresmanager } from '#net/loading/loadresmanager';
import { type Servers, startServers } from '#server/main';
import { settled } from '#server/testclient';
import '#startup/bundles';
import { resmanager } from '#startup/resmanager';
import { countOf } from '#ui/icons/recordof';
import { openTip } from '#ui/popups/opentip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { scenemanager } from '#ui/views/scenemanager';

/** Milliseconds that something may take on a busy machine. */
const PATIENCE = 30_000;
/** Seconds between an answer and the changed records, with `tellsLate`. */
const LATE = 0.3;
/** Seconds; no battle takes longer. */
const BATTLE = 600;

class Socket extends WebSocket {
  /** The newest connection to the game server. */
  static last: Socket;

  constructor(url: string) {
    super(url);
    if (!url.endsWith('/chat')) Socket.last = this;
  }
}

/** The client without its screens, against stand-in servers of its own. */
export class TestClient {
  /** Messages and questions that the player has seen, the newest last. */
  readonly says: string[] = [];
  readonly questions: Question[] = [];
  /** Popups by path, with their parameters. */
  readonly popups: [path: string, params: unknown][] = [];
  scene = 'loginscene';
  /** Changed records come some time after the answer, as other servers may send them. */
  tellsLate = false;
  /** Name of the player in the game. */
  player = '';
  #guests = 0;

  constructor(readonly servers: Servers) {
    dialogs.ask = (question) => this.questions.push(question);
    Object.assign(tipsmanager.instance, {
      flyMsg: (text: string) => this.says.push(text),
      showTip: (path: string, params: unknown) => this.popups.push([path, params]),
    });
    const protocol = csdefmanager.instance;
    const hear = protocol.parseResponse.bind(protocol);
    protocol.parseResponse = (frame, instead) => {
      // Only answers have a number.
      if (this.tellsLate && !frame.NUMBER) wallTime.after(LATE, () => hear(frame));
      else hear(frame, instead);
    };
    scenemanager.instance.replaceScene = (name) => {
      this.scene = name;
      if (name === 'loginscene') endRole();
    };
    eventmanager.getInstance().on(
      UI_EVT.LOGIN_ENTER_GAME,
      ({ isSuccess }) => {
        if (!isSuccess || this.scene !== 'loginscene') return;
        this.scene = 'loading';
        loadresmanager.instance.loadAllRes();
      },
      this,
    );
  }

  /** Waits until `find` finds something. Wall time moves in small steps, so that a slow machine causes no timeout. */
  async until<Found>(find: () => Found): Promise<NonNullable<Found>> {
    for (const end = performance.now() + PATIENCE; ; wallTime.advance(0.01)) {
      const found = find();
      if (found) return found;
      if (performance.now() > end) throw new Error(`still waiting until ${find}`);
      await new Promise((resolve) => setTimeout(resolve, 2));
    }
  }

  /** Sends the account name and the password. */
  login(name: string, password = 'secret'): void {
    logindata.instance.useAccount(name, password);
    httpproxy.instance.loginLoginServer();
  }

  /** Starts the game on a server. */
  start(server = 12): void {
    logindata.instance.setGameServerID(server);
    socketmanager.instance.connect();
  }

  async loggedIn(name: string, password?: string): Promise<void> {
    logindata.instance.myData = null;
    this.login(name, password);
    await this.until(() => logindata.instance.myData && logindata.instance.getGameServerList().length);
  }

  /** Logs in and enters the main scene, as a new player without a name. The current player leaves first. */
  async enter(name = `guest${++this.#guests}`, server = 12, password?: string): Promise<void> {
    if (this.scene !== 'loginscene') sdkmanager.instance.resetLogin();
    this.player = name;
    await this.loggedIn(name, password);
    this.start(server);
    await this.until(() => this.scene === 'scene/mainscene');
  }

  /** Sends requests and waits for everything that they cause; returns the messages that the player saw meanwhile. */
  async ask(send: () => void): Promise<string[]> {
    const before = this.says.length;
    send();
    await settled(Socket.last);
    // Requests that the client has sent because of the answers.
    await settled(Socket.last);
    return this.says.slice(before);
  }

  /** Sends requests over a slow link: their answers come when all loads are done. */
  async askSlowly(send: () => void): Promise<void> {
    Socket.last.pause();
    send();
    await this.settle();
    Socket.last.resume();
    await this.ask(() => {});
    await this.settle();
  }

  /** Sends requests that reach the servers; the connection breaks before their answers reach the client. */
  async loseAnswer(send: () => void): Promise<void> {
    Socket.last.onmessage = null;
    send();
    await settled(Socket.last);
    socketmanager.instance.reconnect();
  }

  /** Cuts the connection, and waits until the servers have answered all requests that `insist` repeats. */
  async cutLink(): Promise<void> {
    this.servers.control.dropLinks();
    await this.until(() => {
      // After many cuts the player is asked whether to try again.
      this.press(0);
      return !storage.get(`insisted ${logindata.instance.aUUID} ${logindata.instance.getGameServerID()}`);
    });
  }

  /** From now on popups open; before, `popups` only lists them. */
  openPopups(): void {
    Object.assign(tipsmanager.instance, { showTip: openTip });
  }

  /** Moves the servers' clock forward. */
  pass(seconds: number): Promise<string[]> {
    return this.ask(() => this.servers.control.moveClock(seconds));
  }

  /** Moves the clock to an hour of the next day, or of the next such weekday. */
  goOn(hour: number, weekday?: number): Promise<string[]> {
    const now = socketmanager.instance.getNowServerTime();
    const days = weekday ? ((weekday - weekdayOf(now) + 6) % 7) + 1 : 1;
    return this.pass(beginOf(dayOf(now) + days) + Math.round(HOUR * hour) - now);
  }

  /** Gives goods to the player. */
  give(id: number, count = 1): Promise<string[]> {
    return this.ask(() => this.servers.control.give(this.player, id, count));
  }

  /** Raises the player to a level, with all stages won up to `stage` and some of everything that he could own. */
  grow(level: number, stage: number): Promise<string[]> {
    return this.ask(() => this.servers.control.outfit(this.player, level, stage));
  }

  /** Tells only the client this count; the servers' own count stays. */
  believe(id: number, count: number): Promise<string[]> {
    return this.ask(() => this.servers.control.push(this.player, 'Item', 'onUpdateItemDB', { [id]: count }));
  }

  /** Raises the player's goods to these counts; nothing can be taken away. */
  async stock(counts: Record<number, number>): Promise<void> {
    for (const [id, count] of Object.entries(counts))
      await this.give(Number(id), Math.max(0, count - countOf(Number(id))));
    await this.settle();
  }

  /** Presses buttons one right after the other and waits for the results; returns the messages that the player saw. */
  tap(...names: string[]): Promise<string[]> {
    return this.tapIn(undefined, ...names);
  }
  /** The same with buttons of a part of the screen. */
  async tapIn(part: Node | undefined, ...names: string[]): Promise<string[]> {
    const says = await this.ask(() => {
      for (const name of names) press(name, part);
    });
    await this.settle();
    return says;
  }

  /** Wins a stage like a battle does; returns the messages at its end. */
  async win(stage = 1): Promise<string[]> {
    await this.ask(() => Server.MainLine.callStart(stage));
    this.servers.control.playOn(BATTLE);
    return this.ask(() => Server.MainLine.callSettlement(stage, 10_000, 1, 99));
  }

  /** Waits for all loads, then lets some seconds pass. */
  async settle(seconds = 0.5): Promise<void> {
    await loadsSettled();
    play(seconds);
  }

  /** Presses a button of the last question; 0 is the first one. */
  press(button: number): void {
    this.questions.pop()?.buttons[button].press();
  }

  async end(): Promise<void> {
    sdkmanager.instance.resetLogin();
    await this.servers.close();
    // Code that is still loading needs the test's environment.
    await loadsSettled();
  }
}

export async function openClient(): Promise<TestClient> {
  Object.assign(globalThis, { WebSocket: Socket });
  resmanager.instance.loadBundle('res', () => resmanager.instance.loadResource('JsonAsset', 'config/textnode'));
  await loadsSettled();
  clientdb.instance.loadTextNode();
  clientdb.instance.initConfigCache();
  const client = new TestClient(await startServers());
  storage.set('loginUrl', client.servers.httpUrl);
  sdkmanager.instance.init();
  return client;
}

/** For a whole file of tests, which end it: `const client = await startClient();` */
export async function startClient(): Promise<TestClient> {
  const client = await openClient();
  afterAll(() => client.end());
  return client;
}

/** A client with a player in the game: a new one, or one of this level with all stages won up to `stage`. */
export async function startPlayer(name: string, level = 0, stage = 0): Promise<TestClient> {
  const client = await startClient();
  await client.enter(name);
  if (level) await client.grow(level, stage);
  return client;
}
