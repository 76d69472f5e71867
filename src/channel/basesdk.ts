import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { device } from '#engine/platform/device';
import { storage } from '#engine/platform/storage';
import { report } from '#engine/report';
import { wallTime } from '#engine/time/scheduler';
import { httpproxy } from '#net/account/httpproxy';
import { logindata } from '#net/account/logindata';
import { PATIENCE, type Socket } from '#net/channel';
import { dialogs } from '#net/link/dialogs';
import type { TopupOrder } from '#net/link/protocol';
import { socketmanager } from '#net/link/socketmanager';
import { configEnum } from '#startup/urlconfig';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The channel has taken no money for this order. */
    PAY_FAILED: [TopupOrder];
  }
}

/** The operator's "game.json" for a channel and version. */
interface RemoteSettings {
  svrUrl?: string;
  isIosCheck?: boolean;
  isAudit?: boolean;
  isNewAutoLogin?: boolean;
  loginRes?: string;
  isCloseLog?: boolean;
}

/** A request without an answer. */
interface Failure {
  again: () => void;
  letGo?: () => void;
}

/**
 * The distribution channel: login, requests, sockets, payment, reports, review switches. This class serves the browser
 * and every channel without a class of its own; the others replace what differs.
 */
export class basesdk {
  /** Kinds of share activities that the channel supports. */
  readonly shares: readonly number[] = [];
  protected url = '';
  protected isIosCheck = false;
  protected isAudit = false;
  protected isNewAutoLogin = false;
  protected isSdkCheckMsg = false;
  protected loginBgRes = 'ui/loginbg/startup_005';
  /** `force` of a login that waits for the settings. */
  #queued: boolean | undefined;
  #ready = false;
  #sockets = new Map<number, WebSocket>();
  /** One popup asks about all of them. */
  #failed: Failure[] = [];

  /** Turns the log off until the next start; errors are still shown. */
  set isCloseLog(close: boolean | undefined) {
    if (close) console.log = console.info = console.debug = console.warn = () => {};
  }

  // --- settings

  initData(): void {
    this.url = configEnum.getGameConfig()?.loginUrl ?? '';
    this.init();
  }

  /** Channels start their SDK here. */
  init(): void {}

  /** Determines the settings, then requests the server list and continues a login that waits for them. */
  checkIsRomte(): void {
    const config = configEnum.getGameConfig();
    if (config?.isRomte) {
      this.fetchSettings(`${config.remoteResUrl}${config.version}/game.json`);
      return;
    }
    this.#useAddress(storage.get('loginUrl'));
    this.isNewAutoLogin ||= storage.get('isNewAutoLogin') === 'true';
    this.isAudit ||= storage.get('isAudit') === 'true';
    this.settled(storage.get('loginRes') || config?.loginRes, config?.isCloseLog);
  }

  protected fetchSettings(url: string): void {
    this.request<RemoteSettings>(url, (remote) => {
      this.#useAddress(remote.svrUrl);
      if (device.ios) this.isIosCheck = !!remote.isIosCheck;
      this.isAudit = remote.isAudit ?? this.isAudit;
      this.isNewAutoLogin = remote.isNewAutoLogin ?? this.isNewAutoLogin;
      this.settled(remote.loginRes, remote.isCloseLog);
    });
  }

  /** A login address from outside the build must be https: the player's password is sent there. */
  #useAddress(address: string | null | undefined): void {
    if (!address) return;
    if (device.development || address.startsWith('https://')) this.url = address;
    else console.warn('the login address is ignored: it is not https');
  }

  protected settled(background: string | undefined, closeLog: boolean | undefined): void {
    this.loginBgRes = background || this.loginBgRes;
    httpproxy.instance.loginEnterFunc();
    eventmanager.getInstance().emit(UI_EVT.GET_REMOTE_CONFIG);
    this.isCloseLog = closeLog;
    this.#ready = true;
    const force = this.#queued;
    this.#queued = undefined;
    if (force !== undefined) this.login(force);
  }

  getURL(): string {
    return this.url;
  }

  getLoginBgRes(): string {
    return this.loginBgRes;
  }

  iosCheck(): boolean {
    return this.isIosCheck;
  }

  getIsAudit(): boolean {
    return this.isAudit;
  }

  isOpenAds(): boolean {
    return configEnum.getGameConfig()?.isOpenAds ?? false;
  }

  getLauncherData(): object | undefined {
    return undefined;
  }

  // --- login

  /** Logs in, or waits with it until the settings are here. */
  beforeLogin(force = false): void {
    if (this.#ready) this.login(force);
    else this.#queued = force;
  }

  /** `force`: the login server has just refused the stored login data, so they aren't sent again. */
  login(force: boolean): void {
    if (!force) httpproxy.instance.loginLoginServer();
  }

  sdkLoginBack(_result: object | string): void {}

  getLoginData(): object {
    const { nowid, password } = logindata.instance;
    return { aname: nowid, passwd: password, idfa: null, idfv: null };
  }

  /** Whether an account that is new to the listed servers enters the newest one automatically. */
  getIsNewAutoLogin(): boolean {
    const login = logindata.instance;
    return !this.isAudit && this.isNewAutoLogin && !login.getGameServerData(login.getLoginTrack()[0] ?? 0);
  }

  logout(): void {}
  exitGame(_force: string): void {}
  requestPermissions(): void {}

  // --- requests and sockets

  /** GET request for a JSON record. If it fails, a popup offers to try again or, with `letGo`, to go on without it. */
  request<Answer>(url: string, callback: (answer: Answer) => void, letGo?: () => void): void {
    const abort = new AbortController();
    const stop = wallTime.after(PATIENCE, () => abort.abort());
    // Not cached, because the address may contain a password.
    fetch(url, { signal: abort.signal, cache: 'no-store' })
      .then((response) => (response.status < 400 ? response.json() : Promise.reject(response.status)))
      .then((answer) => (typeof answer === 'object' && answer ? answer : Promise.reject(answer)))
      .finally(stop)
      .then(callback, () => this.#askAgain(() => this.request(url, callback, letGo), letGo))
      .catch(report);
  }

  /** During the game no popup asks about requests with `letGo`, like the login's notices. */
  protected doesWithout(letGo?: () => void): boolean {
    if (!letGo || !socketmanager.instance.account) return false;
    letGo();
    return true;
  }

  #askAgain(again: () => void, letGo?: () => void): void {
    if (this.doesWithout(letGo)) return;
    if (this.#failed.push({ again, letGo }) > 1) return;
    const answer = (act: (one: Failure) => void) => () => this.#failed.splice(0).forEach(act);
    const buttons = [{ label: text(200110), press: answer((one) => one.again()) }];
    if (letGo) buttons.push({ label: text(101294), press: answer((one) => (one.letGo ?? one.again)()) });
    dialogs.ask({ title: text(108008), text: text(200187), buttons });
  }

  /** Keeps the newest socket of each kind; the owner closes it. */
  initSocket(
    url: string,
    onOpen: () => void,
    onMessage: (event: { data: string }) => void,
    onClose: () => void,
    onError: () => void,
    kind: number,
  ): Socket | undefined {
    const socket = new WebSocket(url);
    socket.onopen = onOpen;
    socket.onmessage = onMessage;
    socket.onclose = onClose;
    socket.onerror = onError;
    this.#sockets.set(socketKind(kind), socket);
    return socket;
  }

  /** Returns whether the frame was sent. */
  sendSocketMsg(frame: object, kind: number): boolean {
    const socket = this.#sockets.get(socketKind(kind));
    if (!socket || socket.readyState !== WebSocket.OPEN) return false;
    socket.send(JSON.stringify(frame));
    return true;
  }

  // --- sound, for channels that play it themselves

  playBgMusic(_clip: unknown): void {}
  setMusicVolume(_volume: number): void {}
  resumeBgMusic(_clip: unknown): void {}
  stopBgMusic(): void {}
  pauseBgMusic(): void {}
  playPetSay(_clip: unknown): void {}
  stopPetSay(): void {}

  // --- payment, reports, sharing

  /**
   * Charges the player for an order. The channel tells the game server about the payment, or calls `onPayFailed` if
   * there was none.
   */
  pay(order: TopupOrder, _tier?: Row<'topup'>): void {
    tipsmanager.instance.flyMsg(text(190005));
    this.onPayFailed(order);
  }
  /** Reports an `EVENT_ROLE`, like a new level. */
  uprole(_event: number): void {}
  reportBoss(_report: object): void {}
  subscribeWechat(): void {}
  /** Calls `onShareCallback` when it is done. Favourites and the desktop have callbacks like this, too. */
  share(_record?: object): void {}
  sendAppToFriend(_record: object): void {}
  getFriendList(): void {}
  /** With 1 it asks to add the game to the phone's desktop. */
  collectGame(_record?: unknown): void {}
  joinGroup(_group: string): void {}

  onPayFailed(order: TopupOrder): void {
    eventmanager.getInstance().emit('PAY_FAILED', order);
  }

  onShareCallback(): void {
    eventmanager.getInstance().emit(UI_EVT.UI_SHARE_CALLBACK);
  }

  onAddToFavoriteCallback(): void {
    eventmanager.getInstance().emit(UI_EVT.UI_ADDFAVORITE_CALLBACK);
  }

  onAddToDesktopCallback(): void {
    eventmanager.getInstance().emit(UI_EVT.UI_ADDDESK_CALLBACK);
  }

  // --- texts

  getIsMsgCheck(): boolean {
    return this.isSdkCheckMsg;
  }

  /** Whether the channel allows a text that the player typed. */
  checkMsgBySdk(_text: string, callback: (allowed: boolean) => void): void {
    callback(true);
  }

  checkSensitiveWordsInClient(): boolean {
    return true;
  }

  setClipboardData(text: string, callback?: (copied: boolean) => void): void {
    callback?.(device.copy(text));
  }
}

/** Unknown kinds count as the game's. */
export function socketKind(kind: number): number {
  const { NORMAL, CHAT, CORSSGAME } = commondefine.SOCKET_TYPE;
  return kind === CHAT || kind === CORSSGAME ? kind : NORMAL;
}
