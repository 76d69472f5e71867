import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { device } from '#engine/platform/device';
import { logindata } from '#net/account/logindata';
import type { AccountRecord, NoticeRecord, Reply, WorldInfo } from '#net/account/loginreplies';
import { channel } from '#net/channel';
import { refusalText } from '#net/link/errorcodedef';
import { configEnum } from '#startup/urlconfig';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    login_cancelled: [];
    notices_come: [];
  }
}

const SUCCESS = 'success';

/** Requests to the login server: first the server list with its settings, then login or registration. */
export class httpproxy {
  static readonly instance = new httpproxy();

  /** Number of the newest login; answers to older ones are ignored. */
  #newest = 0;

  /** Requests the server list, the settings, the notices and the address of the chat server. */
  loginEnterFunc(): void {
    const update = channel.getIsHttps() ? 'world/update2?' : 'world/update?';
    const about = {
      ver: configEnum.getGameVer(),
      channel: configEnum.getChannel(),
      platform: device.miniGame ? 'mini_game' : device.native ? 'native' : 'browser',
      systemOS: device.android ? 'android' : device.ios ? 'ios' : 'other',
    };
    channel.request<Reply<{ worldInfo: string }>>(channel.getURL_STR() + update + values(about), (reply) => {
      const address = reply.data?.worldInfo;
      if (reply.code === SUCCESS && /^https?:/.test(address ?? '')) channel.request(address!, this.#takeWorld);
      else this.#refused(reply);
    });
  }

  /** Sends the waiting registration, or logs the account in if there is none. */
  loginLoginServer(): void {
    const login = logindata.instance;
    const form = login.register_param;
    login.register_param = null;
    const record = form
      ? { ...encoded(form), mod: 'register', act: 'register' }
      : { ...channel.getLoginData(), mod: 'Login', act: 'login' };
    const params = encodeURIComponent(JSON.stringify(record));
    const trailing = values({ uuid: '', token: '', tm: Date.now(), ver: configEnum.getGameVer() });
    const url = `${channel.getURL_STR()}Account/Login?params=${params}${trailing}`;
    const number = ++this.#newest;
    const take = (reply: Reply<AccountRecord>) => {
      if (form) say(reply);
      else if (number === this.#newest) this.#takeAccount(reply);
    };
    channel.request(url, take, () => {
      if (number === this.#newest) this.cancelLogin();
    });
  }

  /** Ignores the answer to the running login: the player has cancelled it or chosen another account. */
  cancelLogin(): void {
    this.#newest++;
    eventmanager.getInstance().emit('login_cancelled');
  }

  #takeWorld = (world: WorldInfo): void => {
    const servers = Object.values(world.gameServerList ?? {}).filter((server) => server?.gameID);
    if (world.code !== SUCCESS || !servers.length) {
      this.#refused(world);
      return;
    }
    const login = logindata.instance;
    const { isRegister, isOpenPay, noticeList, chatSvrList } = world.data ?? {};
    login.isOpenRegister = isOpen(isRegister);
    login.isOpenPay = isOpen(isOpenPay);
    login.user_proto_url = world.userProtoList;
    login.chat_svr_url = chatSvrList?.chat_svr_url ?? '';
    login.setGameServerList(servers);
    if (!noticeList?.notice_url) return;
    const takeNotices = ({ data }: Reply<string>) => {
      login.updateNoticeData(data ? (JSON.parse(data) as NoticeRecord[]) : null);
      eventmanager.getInstance().emit('notices_come');
    };
    channel.request(noticeList.notice_url, takeNotices, () => {});
  };

  /** Shows the reason in a popup whose button sends the request again. */
  #refused(resp: Reply): void {
    tipsmanager.instance.showTip('prefab/login/loginerrortip', { resp, callFunc: () => this.loginEnterFunc() });
  }

  #takeAccount({ code, message, data }: Reply<AccountRecord>): void {
    // A success without an account is a failure.
    const outcome = code === SUCCESS && !data?.aUUID ? '' : code;
    if (outcome === SUCCESS) logindata.instance.initMySerData(data!);
    say({ code: outcome, message });
    if (outcome === 'platform_auth_invalid_code') channel.login(true);
  }
}

/** Shows the server's text or the error code's text; if there is neither, a general network error. */
function say({ code, message }: Reply): void {
  const refusal = code === SUCCESS ? '' : String(code ?? '');
  if (message || code !== SUCCESS) tipsmanager.instance.flyMsg(refusalText(refusal, message) || text(100073));
  if (code !== SUCCESS) eventmanager.getInstance().emit(NET_EVT.ERROR_CODE, refusal);
}

/** The login server expects the values of a registration URI-encoded. */
function encoded(form: Readonly<Record<string, string>>): object {
  return Object.fromEntries(Object.entries(form).map(([key, value]) => [key, encodeURI(value)]));
}

function values(record: object): string {
  return Object.entries(record)
    .map(([key, value]) => `&${key}=${encodeURIComponent(value)}`)
    .join('');
}

const isOpen = (value: unknown): boolean => value === undefined || Number(value) !== 0;
