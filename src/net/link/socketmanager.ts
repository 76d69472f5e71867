import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { type Question, questions } from '#data/questions';
import { text } from '#data/text';
import { wallTime } from '#engine/time/scheduler';
import { logindata } from '#net/account/logindata';
import { channel, PATIENCE, type Socket } from '#net/channel';
import { csdefmanager } from '#net/link/csdefmanager';
import { dialogs } from '#net/link/dialogs';
import { linkwatch } from '#net/link/linkwatch';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { showAtRest } from '#ui/views/showatrest';

/** Logged in to the game server; also the status before the first socket. */
export const kSocketNetStatusOk = 0;
export const kSocketNetStatusClose = 1;
export const kSocketNetStatusError = 2;
/** Greeted, not logged in. */
export const kSocketNetStatusConnet = 3;

export const kSocketMsgType = { Heart: 1, Sys: 2, User: 3 } as const;
const sys = { hello: 1, reconnect: 2, loginGameServer: 3, heart: 4, error: 5 } as const;

/** Texts of the refusals of the login frame: full, check failed, login invalid, wrong parameters, no new players. */
const REFUSALS: Readonly<Record<number, number>> = { 1: 204016, 2: 204017, 3: 204018, 4: 204019, 5: 203421 };

/** Seconds before each new attempt; after the last one the player is asked. */
const RETRIES = [0, 1, 2, 4, 8];
/** A link that lives so long was a good one: its end starts the attempts anew. */
const STEADY = 30;
/** After so many seconds without an answer the server is asked whether it has heard. */
const SLOW = PATIENCE / 2;

const isAwaited = () => questions.waiting.length > 0;

interface Frame {
  MSG_TYPE?: unknown;
  CLIENT_ID?: number;
  MSG_DATA?: unknown;
  /** Server time in seconds. */
  TIME?: unknown;
  /** Of an answer that is told again after each login until a heart has confirmed it. */
  NUMBER?: number;
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    LOGIN_ENTER_GAME: [{ isSuccess: boolean }];
  }
}

/** The one link to the game server. A drop is repaired silently; the player is asked when that fails. */
export class socketmanager {
  static readonly instance = new socketmanager();

  netStatus = kSocketNetStatusOk;

  #socket: Socket | undefined;
  /** Number of the newest socket: what older ones still report is not heard. */
  #opened = 0;
  #clientID = 0;
  /** Whether the server has greeted on this socket, and whether it ever has since the player's start. */
  #isGreeted = false;
  #isKnown = false;
  /** Whether the loading gate has asked for the login, so that a new socket logs in by itself. */
  #entered = false;
  /** While a dialog of the link waits nothing is sent. */
  #asking = false;
  #attempts = 0;
  #loginAt = 0;
  #time = 0;
  #timeAt = 0;
  #stopRetry = () => {};
  /** What waits for the answers to the hearts that are on their way. */
  #hearts: (() => void)[] = [];
  /** The main scene isn't there yet. */
  #isEntering = false;
  /** Number of the last answer that has one. */
  #heard = 0;
  readonly #watch = new linkwatch(
    () => this.#beat(),
    () => this.reconnect(),
  );

  constructor() {
    csdefmanager.instance.send = (data, isAnswered) => {
      const isSent = this.send(kSocketMsgType.User, data);
      if (isSent && isAnswered) this.#await(questions.waiting.at(-1)!);
      return isSent;
    };
  }

  /** Opens the link to the selected server. */
  connect(): void {
    this.close();
    this.#asking = false;
    this.#isEntering = true;
    this.#heard = 0;
    this.#entered = false;
    this.#isKnown = false;
    this.#watch.answersHearts = false;
    this.#attempts = 0;
    this.#open();
  }

  /** The player leaves. */
  close(): void {
    this.#cut();
    questions.end(questions.waiting, 'lost');
  }

  #cut(): void {
    this.#opened++;
    this.#isGreeted = false;
    this.#hearts = [];
    this.#socket?.close();
    this.#socket = undefined;
    this.#watch.stop();
    this.#stopRetry();
  }

  /** False: the frame was dropped. Requests are, while the client is not logged in. */
  send(type: number, data: unknown[]): boolean {
    if (this.#asking || (type === kSocketMsgType.User && this.netStatus !== kSocketNetStatusOk)) return false;
    return this.#write({ MSG_TYPE: type, CLIENT_ID: this.#clientID || undefined, MSG_DATA: data });
  }

  /** Logs in to the game server: now, or as soon as it has greeted. */
  requestEnterGameServer(): void {
    this.#entered = true;
    if (this.#isGreeted) this.#login();
  }

  /** The server has to say something now, and again as long as more is awaited: silence ends the link like a drop. */
  expectAnswer(isAwaited?: () => boolean): void {
    this.#watch.expectAnswer(isAwaited);
  }

  /** Begins anew as after a drop, because the network failed elsewhere. */
  reconnect(): void {
    this.#lost(kSocketNetStatusClose);
  }

  /** The main scene opens. Calls back when all has come that waited for the player. */
  entered(done: () => void): void {
    this.#whenSaid(() => {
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

  /** Says why the player can't stay, and leads back to a fresh login. */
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
    if (Array.isArray(data)) this.#hear({ MSG_DATA: data, CLIENT_ID }, NUMBER);
    tipsmanager.instance.hideLoadingTip();
    if (typeof TIME !== 'number' || !TIME) return;
    this.#time = TIME;
    this.#timeAt = wallTime.now;
  }

  /** An answer with a number may come again, or have been meant for the last run of the app. */
  #hear(frame: { MSG_DATA: unknown[]; CLIENT_ID?: number }, number = 0): void {
    const confirm = () => this.#beat(undefined, number);
    const later = (message: { data?: { dropData?: Drop[] } }) =>
      showAtRest(() => {
        tipsmanager.instance.showGetRewardTip(message.data?.dropData);
        confirm();
      });
    const isKnown = number > 0 && number <= this.#heard;
    const isLate = number > this.#heard && this.#isEntering;
    this.#heard = Math.max(this.#heard, number);
    csdefmanager.instance.parseResponse(frame, isKnown ? () => {} : isLate ? later : undefined);
    if (number && !isLate) confirm();
  }

  #receiveSys([code, value]: unknown[]): void {
    if ((code === sys.hello || code === sys.reconnect) && !this.#isGreeted) this.#greeted();
    if (code === sys.loginGameServer) this.#loggedIn(Number(value));
    if (code === sys.heart) {
      this.#watch.answersHearts = true;
      this.#hearts.shift()?.();
    }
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
    // Whether this server answers hearts has to be known before the link dies.
    const open = questions.waiting;
    this.#whenSaid(() => this.#lose(open));
    eventmanager.getInstance().emit(UI_EVT.LOAD_ENTER_GAME);
  }

  // --- questions

  #await(question: Question): void {
    this.#watch.expectAnswer(isAwaited);
    wallTime.after(SLOW, () => {
      if (!questions.waiting.includes(question) || !this.#watch.answersHearts) return;
      // A server that answers what was said later has nothing to say to this.
      this.#beat(() => questions.end([question], 'ignored'));
    });
  }

  /** What a lost link has left open. */
  #lose(open: readonly Question[]): void {
    const isMissed = questions.waiting.some((one) => open.includes(one) && !one.isKept);
    questions.end(open, 'lost');
    if (isMissed) eventmanager.getInstance().emit(UI_EVT.REQUEST_DROPPED);
  }

  /** Servers answer in order: with the answer to a heart all has come that they had to say before. */
  #whenSaid(done: () => void): void {
    const { answersHearts } = this.#watch;
    this.#beat(answersHearts ? done : undefined);
    if (!answersHearts) done();
  }

  /** `heard`: the number of an answer. */
  #beat(done = () => {}, ...heard: number[]): void {
    if (this.send(kSocketMsgType.Sys, [sys.heart, ...heard])) this.#hearts.push(done);
  }

  #refused(code: number): void {
    this.showBackLoginTip(text(240015), text(REFUSALS[code] ?? 204019));
    eventmanager.getInstance().emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: false });
  }

  /** `isCut`: a link that had opened. */
  #lost(status: number, isCut = false): void {
    console.log(status === kSocketNetStatusClose ? 'gameSocket close' : 'gameSocket error');
    if (this.netStatus === kSocketNetStatusOk && wallTime.now - this.#loginAt > STEADY) this.#attempts = 0;
    this.#cut();
    this.netStatus = status;
    eventmanager.getInstance().emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: false });
    if (this.#asking) return;
    // Before the first greeting the player sees nothing but a waiting button: a cut link gets one more attempt, no other.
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
    if (this.#asking) return;
    this.#asking = true;
    this.#watch.stop();
    tipsmanager.instance.hideLoadingTip();
    dialogs.ask({ title, text, buttons });
  }

  #tryAgain(): void {
    this.#asking = false;
    this.#attempts = 0;
    channel.setIsAgainLogin();
    this.#open();
  }

  #backToLogin(): void {
    this.#asking = false;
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
