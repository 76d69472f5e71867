import { device } from '#engine/platform/device';
import { storage } from '#engine/platform/storage';
import { buildSetting } from '#startup/buildsetting';
import { builtInTexts, notices } from '#startup/builtintexts';
import type { LanCode } from '#startup/lancfg';
import { askNative } from '#startup/native';

enum DEV_MODE_ENUM {
  DEBUG = 1,
  RELEASE = 2,
}

/** Channel numbers. */
enum SDK_ENUM {
  NONE = 10001,
  Brisklib = 10002,
  Android_quicksdk = 10003,
  Velmora = 10004,
  velmora_wx = 10005,
  Velmora01 = 10006,
  Velmora01_TRWK = 10007,
  VelmoraTest = 20001,
  MorvathTest = 20002,
  VelmoraTest01 = 20003,
  Business = 30001,
}

const BASE_CHANNEL = SDK_ENUM.NONE;

/** Who does the login: our account panel, the channel's SDK, or the channel's class once our login screen is open. */
export enum LoginType {
  PANEL = 0,
  SDK = 1,
  SCREEN = 2,
}

/** Settings of a distribution channel. */
export interface ChannelConfig {
  name?: string;
  /** Listed for developers, who may switch channels. */
  isAllowChange?: boolean;
  /** Default: `SDK`. */
  login_type?: LoginType;
  /** Accounts are registered in the account panel. */
  isBusiness?: boolean;
  /** Settings are read from the operator's "game.json": the first is for the mini-game platform, the second for all others. */
  isNeedGameJson?: boolean;
  isRomte?: boolean;
  remoteResUrl?: string;
  /** As reported to the login server; the hot update puts the installed one here. */
  version?: string;
  loginUrl?: string;
  isOpenUpdate?: boolean;
  isOpenAds?: boolean;
  isCloseLog?: boolean;
  isShowLogo?: boolean;
  logoResPath?: string;
  copyright?: string;
  agetip?: string;
  loginRes?: string;
  /** 1: the channel plays music and voices itself. */
  isSdkAudio?: number;
  /** Languages, the default one first. */
  lan?: LanCode[];
}

const channels: Record<number, ChannelConfig | undefined> = {
  [SDK_ENUM.NONE]: {
    name: '内网开发服',
    login_type: LoginType.PANEL,
    isAllowChange: true,
    isShowLogo: true,
    copyright: notices.a,
  },
  [SDK_ENUM.Business]: {
    name: '商务服',
    login_type: LoginType.PANEL,
    isAllowChange: true,
    isBusiness: true,
    isOpenUpdate: true,
  },
  [SDK_ENUM.velmora_wx]: {
    name: 'Velmora微信',
    login_type: LoginType.SCREEN,
    isAllowChange: true,
    version: '1.0.2',
    isNeedGameJson: true,
    remoteResUrl: `${buildSetting('CONTENT_URL')}velmorawx/`,
    copyright: notices.a,
  },
  [SDK_ENUM.VelmoraTest]: {
    name: 'Velmora-安卓测试服',
    login_type: LoginType.PANEL,
    isAllowChange: true,
    isBusiness: true,
    version: '1.1.0',
    isOpenUpdate: true,
  },
  [SDK_ENUM.Velmora]: {
    name: 'Velmora-安卓正式服',
    login_type: LoginType.SDK,
    isAllowChange: true,
    isBusiness: true,
    version: '1.1.0',
    isOpenUpdate: true,
    isCloseLog: true,
  },
  [SDK_ENUM.VelmoraTest01]: {
    name: 'Velmora-安卓-0.1测试服',
    login_type: LoginType.PANEL,
    isAllowChange: true,
    isBusiness: true,
    version: '1.0.0',
    isOpenUpdate: true,
  },
  [SDK_ENUM.Velmora01]: {
    name: 'Velmora-安卓-0.1正式服',
    login_type: LoginType.SDK,
    isAllowChange: true,
    isBusiness: true,
    version: '1.0.0',
    isOpenUpdate: true,
    isCloseLog: true,
  },
  [SDK_ENUM.Velmora01_TRWK]: {
    name: 'Velmora-安卓-0.1正式服-Tornwake',
    login_type: LoginType.SDK,
    isAllowChange: true,
    isBusiness: true,
    version: '1.0.3',
    isOpenUpdate: true,
    isCloseLog: true,
    isShowLogo: true,
    logoResPath: 'ui2/startup/logo_001',
    copyright: notices.b,
  },
  [SDK_ENUM.Brisklib]: {},
  [SDK_ENUM.Android_quicksdk]: { login_type: LoginType.SCREEN, version: '1.0.0' },
};

// A build setting for each channel, or one for all; the development server names its own login server.
for (const number in channels) {
  channels[number]!.loginUrl = buildSetting(`LOGIN_URL_${number}`) || buildSetting('LOGIN_URL');
}

let found: number | undefined;

export const configEnum = {
  DEV_MODE_ENUM,
  SDK_ENUM,
  BASE_CHANNEL,

  /** The channel of the running build; developers may choose one. */
  getChannel(): number {
    if (this.isAllowChangeUrl()) return Number(storage.get('trwk_channel') ?? BASE_CHANNEL);
    found ??= nativeChannel() ?? BASE_CHANNEL;
    return found;
  },

  /** Nothing for a channel that isn't in the table. */
  getGameConfig(): ChannelConfig | undefined {
    const config = channels[this.getChannel()];
    if (config && this.isAllowChangeUrl()) config.login_type = LoginType.PANEL;
    return config;
  },

  getGameVer(): string {
    return this.getGameConfig()?.version ?? '1.0.0';
  },

  getGameConfigList(): typeof channels {
    return channels;
  },

  /** In DEBUG, messages to the servers may be logged. */
  getDevMode(): DEV_MODE_ENUM {
    return DEV_MODE_ENUM.RELEASE;
  },

  getTextByID(id: number): string | undefined {
    return builtInTexts[id];
  },

  /** Whether this is the development server's page in a desktop browser. */
  isAllowChangeUrl(): boolean {
    return device.desktopBrowser && device.development;
  },
};

function nativeChannel(): number | undefined {
  try {
    return (device.native && Number(askNative('getChanel'))) || undefined;
  } catch {
    return undefined;
  }
}
