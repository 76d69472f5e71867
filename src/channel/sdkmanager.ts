import { basesdk } from '#channel/basesdk';
import { brisklib_web } from '#channel/brisklib_web';
import { developmentsdk } from '#channel/developmentsdk';
import { quicksdk } from '#channel/quicksdk';
import { velmora_wx } from '#channel/velmora_wx';
import { velmorasdk } from '#channel/velmorasdk';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { device } from '#engine/platform/device';
import { logindata } from '#net/account/logindata';
import { type Channel, useChannel } from '#net/channel';
import { socketmanager } from '#net/link/socketmanager';
import { loadresmanager } from '#net/loading/loadresmanager';
import { configEnum, LoginType } from '#startup/urlconfig';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Functions that are forwarded to the channel object, with their names there. */
const FORWARDED = {
  getURL_STR: 'getURL',
  getLoginBgRes: 'getLoginBgRes',
  getLoginData: 'getLoginData',
  getLauncherData: 'getLauncherData',
  getIsOpenAd: 'isOpenAds',
  getIsIosCheck: 'iosCheck',
  getIsAudit: 'getIsAudit',
  getIsMsgCheck: 'getIsMsgCheck',
  checkMsgBySdk: 'checkMsgBySdk',
  checkSensitiveWordsInClient: 'checkSensitiveWordsInClient',
  setClipboardData: 'setClipboardData',
  request: 'request',
  initSocket: 'initSocket',
  sendSocketMsg: 'sendSocketMsg',
  logout: 'logout',
  exitGame: 'exitGame',
  requestPermissions: 'requestPermissions',
  sdkPay: 'pay',
  sdkUprole: 'uprole',
  sdkReportBoss: 'reportBoss',
  sdkSubscribeWechat: 'subscribeWechat',
  sdkShare: 'share',
  shareAPPToFriend: 'sendAppToFriend',
  getFriendList: 'getFriendList',
  collectGame: 'collectGame',
  joinGroup: 'joinGroup',
  playBgMusic: 'playBgMusic',
  setMusicVolume: 'setMusicVolume',
  resumeBgMusic: 'resumeBgMusic',
  stopBgMusic: 'stopBgMusic',
  pauseBgMusic: 'pauseBgMusic',
  playPetSay: 'playPetSay',
  stopPetSay: 'stopPetSay',
} as const satisfies Record<string, keyof basesdk>;
type Forwarded = { readonly [Name in keyof typeof FORWARDED]: basesdk[(typeof FORWARDED)[Name]] };

function createChannel(): basesdk {
  const { SDK_ENUM } = configEnum;
  if (device.development) return new developmentsdk();
  switch (configEnum.getChannel()) {
    case SDK_ENUM.Brisklib:
      return new brisklib_web();
    case SDK_ENUM.velmora_wx:
      return new velmora_wx();
    case SDK_ENUM.Android_quicksdk:
      return new quicksdk();
    case SDK_ENUM.Velmora:
    case SDK_ENUM.Velmora01:
    case SDK_ENUM.Velmora01_TRWK:
      return new velmorasdk();
    default:
      return new basesdk();
  }
}

class Forwarder {
  /** The channel object. */
  readonly sdk = createChannel();

  constructor() {
    for (const [name, operation] of Object.entries(FORWARDED)) {
      Object.assign(this, {
        [name]: (...values: never[]) => (this.sdk[operation] as (...of: never[]) => unknown)(...values),
      });
    }
  }
}

/** The only access to the distribution channel. Starts the login in the way that the channel's settings ask for. */
export class sdkmanager extends (Forwarder as new () => Forwarder & Forwarded) implements Channel {
  static readonly instance = new sdkmanager();

  /** Closed when the player returns to the login scene; the chat adds its connection. */
  readonly links: { close(): void }[] = [socketmanager.instance, loadresmanager.instance];

  #againLogin = false;

  constructor() {
    super();
    useChannel(this);
    if (this.getIsSDKAudio()) audiomanager.instance.channel = this;
    logindata.instance.onComplete = () => this.loginsuccess();
  }

  /** Called at each start of the login scene. */
  init(): void {
    this.sdk.initData();
    this.sdk.checkIsRomte();
  }

  // --- settings

  getLoginType(): LoginType {
    return configEnum.getGameConfig()?.login_type ?? LoginType.SDK;
  }
  getIsHttps(): boolean {
    return this.getURL_STR().includes('https://');
  }
  getIsSDKAudio(): boolean {
    return configEnum.getGameConfig()?.isSdkAudio === 1;
  }
  getIsBusiness(): boolean {
    return !!configEnum.getGameConfig()?.isBusiness;
  }
  /** Whether the player must accept the agreement before logging in. */
  getNeedXy(): boolean {
    return configEnum.getChannel() === configEnum.SDK_ENUM.Android_quicksdk;
  }

  // --- login

  login(force = false): void {
    if (this.getLoginType() === LoginType.SDK) this.sdk.beforeLogin(force);
    else scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOGIN);
  }

  sdkClassLogin(): void {
    this.sdk.beforeLogin();
  }

  /** Called when both the account and the server list are here. */
  loginsuccess(): void {
    const isLed = this.getLoginType() === LoginType.SDK;
    if (isLed && socketmanager.instance.account === logindata.instance.aUUID) return;
    if (isLed && this.getIsNewAutoLogin()) {
      this.#enterNewest();
      return;
    }
    if (isLed) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOGIN);
    eventmanager.getInstance().emit('show_startentergame');
  }

  #enterNewest(): void {
    const login = logindata.instance;
    const newest = login.getUpToDateGameSvrID();
    if (!login.isOpenRegister) tipsmanager.instance.flyMsg(text(203011));
    if (!login.isOpenRegister || !newest) {
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOGIN);
      return;
    }
    login.setGameServerID(newest);
    socketmanager.instance.connect();
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOAD);
  }

  getIsNewAutoLogin(): boolean {
    return !this.#againLogin && this.sdk.getIsNewAutoLogin();
  }

  setIsAgainLogin(): void {
    this.#againLogin = true;
  }

  resetLogin(): void {
    for (const link of this.links) link.close();
    scenemanager.instance.replaceScene('loginscene');
  }

  /** Starts the whole client again. */
  resetGame(): void {
    scenemanager.instance.reset();
    device.restart();
  }
}
