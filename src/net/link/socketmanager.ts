import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { type PendingRequest, requests } from '#data/requests';
import { text } from '#data/text';
import { wallTime } from '#engine/time/scheduler';
import { logindata } from '#net/account/logindata';
import { channel, type Socket } from '#net/channel';
import { csdefmanager } from '#net/link/csdefmanager';
import { dialogs, type Question } from '#net/link/dialogs';
import { linkwatch } from '#net/link/linkwatch';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { showAtRest } from '#ui/views/showatrest';

/** Logged in to the game server; also the status before the first socket. */
export const kSocketNetStatusOk = 0;
export const kSocketNetStatusClose = 1;
export const kSocketNetStatusError = 2;
/** Greeted by the server, not logged in. */
export const kSocketNetStatusConnet = 3;

export const kSocketMsgType = { Heart: 1, Sys: 2, User: 3 } as const;
const sys = { hello: 1, reconnect: 2, loginGameServer: 3, heart: 4, error: 5 } as const;

/** Texts for the error codes of the login: full, check failed, login invalid, wrong parameters, no new players. */
const REFUSALS: Readonly<Record<number, number>> = { 1: 204016, 2: 204017, 3: 204018, 4: 204019, 5: 203421 };

/** Seconds before each new attempt; after the last one the player is asked. */
const RETRIES = [0, 1, 2, 4, 8];
/** Seconds. If a connection has lasted longer, the attempts start anew after its end. */
const STEADY = 30;

interface Frame {
  MSG_TYPE?: unknown;
  CLIENT_ID?: number;
  MSG_DATA?: unknown;
  /** Server time in seconds. */
  TIME?: unknown;
  /** Number of an answer that the server repeats after each login until a heartbeat confirms it. */
  NUMBER?: number;
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    LOGIN_ENTER_GAME: [{ isSuccess: boolean }];
  }
}

/** The connection to the game server. It reconnects by itself; only when that fails the player is asked. */
export class socketmanager {
  static readonly instance = new socketmanager();

  netStatus = kSocketNetStatusOk;
  /** The account that has started the game; '' after it has left. */
  account = '';

  #socket: Socket | undefined;
  /** Number of the newest socket; events of older ones are ignored. */
  #opened = 0;
  #clientID = 0;
  /** Whether the server has greeted on this socket, and whether on any socket since `connect`. */
  #isGreeted = false;
  #isKnown = false;
  /** Whether `requestEnterGameServer` was called: then a new socket logs in by itself. */
  #entered = false;
  /** The open question to the player; nothing is sent until he answers. */
  #question: Question | undefined;
  #attempts = 0;
  #loginAt = 0;
  #time = 0;
  #timeAt = 0;
  #stopRetry = () => {};
  /** True from `connect` until the main scene opens. */
  #isEntering = false;
  /** Highest number of an answer so far. */
  #heard = 0;
  readonly #watch = new linkwatch(
    (heard) => this.send(kSocketMsgType.Sys, heard ? [sys.heart, heard] : [sys.heart]),
    () => this.reconnect(),
  );

  constructor() {
    csdefmanager.instance.send = (data, isAnswered) => {
      const isSent = this.send(kSocketMsgType.User, data);
      if (isSent && isAnswered) this.#watch.watch(requests.waiting.at(-1)!);
      return isSent;
    };
  }

  /** Connects to the selected server. */
  connect(): void {
    this.close();
    this.account = logindata.instance.aUUID;
    this.#isEntering = true;
    this.#heard = 0;
    this.#entered = false;
    this.#isKnown = false;
    this.#watch.answersHearts = false;
    this.#attempts = 0;
    this.#open();
  }

  /** Called when the player leaves the game. */
  close(): void {
    if (this.#question) dialogs.takeBack(this.#question);
    this.#question = undefined;
    this.account = '';
    this.#cut();
    requests.end(requests.waiting, 'lost');
  }

  #cut(): void {
    this.#opened++;
    this.#isGreeted = false;
    this.#socket?.close();
    this.#socket = undefined;
    this.#watch.stop();
    this.#stopRetry();
  }

  /** Returns false if the frame was dropped. Requests are dropped while the client isn't logged in. */
  send(type: number, data: unknown[]): boolean {
    if (this.#question || (type === kSocketMsgType.User && this.netStatus !== kSocketNetStatusOk)) return false;
    return this.#write({ MSG_TYPE: type, CLIENT_ID: this.#clientID || undefined, MSG_DATA: data });
  }

  /** Logs in to the game server: now, or as soon as it has greeted. */
  requestEnterGameServer(): void {
    this.#entered = true;
    if (this.#isGreeted) this.#login();
  }

  /** The server has to send something soon, and again while `isAwaited` returns true; else the client reconnects. */
  expectAnswer(isAwaited?: () => boolean): void {
    this.#watch.expectAnswer(isAwaited);
  }

  /** Reconnects, for instance because a file could not be loaded. */
  reconnect(): void {
    this.#lost(kSocketNetStatusClose);
  }

  /** Called when the main scene opens. Calls `done` after all messages that were waiting for the player. */
  entered(done: () => void): void {
    this.#watch.whenSaid(() => {
      this.#isEntering = false;
      done();
    });
  }

  /** Seconds since 1970. */
  getNowServerTime(): number {
    return Math.floor(this.#time + wallTime.now - this.#timeAt);
  }

  getClientID(): number {
    return this.#clientID;
  }

  /** Tells the player why he can't stay in the game; the button leads back to the login. */
  showBackLoginTip(title: string, reason: string): void {
    const press = () => {
      logindata.instance.myData = null;
      this.#backToLogin();
    };
    this.#ask(title, reason, [{ label: text(101295), press }]);
  }

  #open(): void {
    this.#cut();
    const server = logindata.instance.getGameServerData();
    if (!server) return;
    this.#clientID = 0;
    const url = `${channel.getIsHttps() ? 'wss' : 'ws'}://${server.host}:${server.port}`;
    console.log(`=== socket connect : ${url}`);
    const number = this.#opened;
    const newest =
      <T extends unknown[]>(hear: (...values: T) => void) =>
      (...values: T) => {
        if (number === this.#opened) hear(...values);
      };
    let isOpen = false;
    this.expectAnswer();
    this.#socket = channel.initSocket(
      url,
      newest(() => {
        isOpen = true;
        this.#greet();
      }),
      newest((event) => this.#watch.hear(() => this.#receive(event.data))),
      newest(() => this.#lost(kSocketNetStatusClose, isOpen)),
      newest(() => this.#lost(kSocketNetStatusError, isOpen)),
      commondefine.SOCKET_TYPE.NORMAL,
    );
  }

  #greet(): void {
    const first = this.netStatus === kSocketNetStatusOk;
    if (first) this.netStatus = kSocketNetStatusConnet;
    this.#sendSys(first ? sys.hello : sys.reconnect);
  }

  #login(): void {
    const login = logindata.instance;
    const { aUUID, time, loginToken } = login.myData ?? {};
    this.#sendSys(sys.loginGameServer, aUUID, time, loginToken, login.getGameServerID(), '');
    this.expectAnswer();
  }

  #receive(text: string): void {
    const frame = parse(text);
    if (frame?.MSG_TYPE === kSocketMsgType.Sys && Array.isArray(frame.MSG_DATA)) this.#receiveSys(frame.MSG_DATA);
    if (frame?.MSG_TYPE === kSocketMsgType.User) this.#receiveUser(frame);
  }

  #receiveUser({ MSG_DATA: data, CLIENT_ID, TIME, NUMBER }: Frame): void {
    this.#watch.beat();
    if (Array.isArray(data)) this.#hear({ MSG_DATA: data, CLIENT_ID, NUMBER });
    tipsmanager.instance.hideLoadingTip();
    if (typeof TIME !== 'number' || !TIME) return;
    this.#time = TIME;
    this.#timeAt = wallTime.now;
  }

  /** A numbered answer can come twice, or only after a restart of the app: then just its rewards are shown. */
  #hear(frame: { MSG_DATA: unknown[]; CLIENT_ID?: number; NUMBER?: number }): void {
    const { NUMBER: number = 0 } = frame;
    const isNew = number > this.#heard;
    this.#heard = Math.max(this.#heard, number);
    const confirm = () => this.#watch.ask(undefined, number);
    const showLater = ({ data }: { data?: { dropData?: Drop[] } }) =>
      showAtRest(() => {
        if (data?.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
        confirm();
      });
    const protocol = csdefmanager.instance;
    if (!number) protocol.parseResponse(frame);
    else if (isNew && this.#isEntering) protocol.parseResponse(frame, showLater);
    else {
      protocol.parseResponse(frame, isNew ? undefined : () => {});
      confirm();
    }
  }

  #receiveSys([code, value]: unknown[]): void {
    if ((code === sys.hello || code === sys.reconnect) && !this.#isGreeted) this.#greeted();
    if (code === sys.loginGameServer) this.#loggedIn(Number(value));
    if (code === sys.heart) this.#watch.answered();
    if (code === sys.error) this.#refused(Number(value));
  }

  #greeted(): void {
    this.netStatus = kSocketNetStatusConnet;
    this.#isGreeted = true;
    this.#isKnown = true;
    if (this.#entered) this.#login();
    eventmanager.getInstance().emit(UI_EVT.CANCAL_DISCONNECT);
    eventmanager.getInstance().emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: true });
  }

  #loggedIn(clientID: number): void {
    this.#clientID = clientID;
    this.#loginAt = wallTime.now;
    this.netStatus = kSocketNetStatusOk;
    logindata.instance.markEntered();
    console.log('游戏服务器登录成功！！！');
    this.#watch.beat();
    const open = requests.waiting;
    for (const one of open) one.isCut = true;
    this.#watch.whenSaid(() => this.#lose(open));
    eventmanager.getInstance().emit(UI_EVT.LOAD_ENTER_GAME);
  }

  /** Ends requests of the last connection that are still unanswered. Warns the player unless they are sent again. */
  #lose(open: readonly PendingRequest[]): void {
    const isMissed = requests.waiting.some((one) => open.includes(one) && !one.isKept);
    requests.end(open, 'lost');
    if (isMissed) eventmanager.getInstance().emit(UI_EVT.REQUEST_DROPPED);
  }

  #refused(code: number): void {
    this.showBackLoginTip(text(240015), text(REFUSALS[code] ?? 204019));
    eventmanager.getInstance().emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: false });
  }

  /** `isCut`: the socket was open before. */
  #lost(status: number, isCut = false): void {
    console.log(status === kSocketNetStatusClose ? 'gameSocket close' : 'gameSocket error');
    if (this.netStatus === kSocketNetStatusOk && wallTime.now - this.#loginAt > STEADY) this.#attempts = 0;
    this.#cut();
    this.netStatus = status;
    eventmanager.getInstance().emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: false });
    if (this.#question) return;
    // Before the first greeting the player only sees a waiting button: one more attempt, if the socket was open.
    const mayTry = this.#isKnown || (isCut && !this.#attempts);
    const delay = mayTry ? RETRIES[this.#attempts++] : undefined;
    if (delay === undefined) this.#askAgain();
    else if (delay === 0) this.#open();
    else this.#stopRetry = wallTime.after(delay, () => this.#open());
  }

  #askAgain(): void {
    this.#ask(text(108008), text(200187), [
      { label: text(200110), press: () => this.#tryAgain() },
      { label: text(200111), press: () => this.#backToLogin() },
    ]);
  }

  #ask(title: string, text: string, buttons: { label: string; press: () => void }[]): void {
    if (this.#question) return;
    this.#question = { title, text, buttons };
    this.#watch.stop();
    tipsmanager.instance.hideLoadingTip();
    dialogs.ask(this.#question);
  }

  #tryAgain(): void {
    this.#question = undefined;
    this.#attempts = 0;
    channel.setIsAgainLogin();
    this.#open();
  }

  #backToLogin(): void {
    channel.setIsAgainLogin();
    channel.resetLogin();
  }

  #sendSys(...data: unknown[]): void {
    this.#write({ MSG_TYPE: kSocketMsgType.Sys, MSG_DATA: data });
  }

  #write(frame: Frame): boolean {
    return channel.sendSocketMsg(frame, commondefine.SOCKET_TYPE.NORMAL);
  }
}

function parse(text: string): Frame | null {
  try {
    return JSON.parse(text);
  } catch {
    console.warn('gameSocket: a frame is no JSON');
    return null;
  }
}
