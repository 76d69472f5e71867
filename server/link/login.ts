import type { Account } from '#server/base/accounts';
import { Refusal } from '#server/base/refusal';
import type { World } from '#server/base/world';
import { NOTICES, SERVERS } from '#server/link/servers';
import { takePayment } from '#server/modules/Topup';

interface Address {
  host: string;
  port: number;
}

/** The login server's answer to a GET; nothing for an unknown address. */
export function answerGet(world: World, url: URL, { host, port }: Address): object | undefined {
  const base = `http://${host}:${port}`;
  switch (url.pathname) {
    case '/world/update':
    case '/world/update2':
      if (world.inMaintenance) return { code: 'common_game_maintain', time: world.now() + 3600 };
      return { code: 'success', data: { worldInfo: `${base}/world/info` } };
    case '/world/info':
      return {
        code: 'success',
        gameServerList: SERVERS.map((server) => ({ ...server, host, port })),
        userProtoList: [],
        data: {
          isRegister: 1,
          isOpenPay: Number(world.sells),
          noticeList: { notice_url: `${base}/notices` },
          chatSvrList: { chat_svr_url: `ws://${host}:${port}/chat` },
        },
      };
    case '/notices':
      return { code: 'success', data: JSON.stringify(NOTICES) };
    case '/Account/Login':
      return answerAccount(world, url.searchParams.get('params'));
    case '/Pay':
      return refusing(() => takePayment(world, url.searchParams.get('order') ?? ''));
    default:
      return undefined;
  }
}

function refusing(act: () => object): object {
  try {
    return act();
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return { code: error.code };
  }
}

function answerAccount(world: World, params: string | null): object {
  return refusing(() => {
    const { act, aname, passwd, password2 } = readParams(params);
    if (world.inMaintenance) throw new Refusal('common_game_maintain');
    if (act !== 'register')
      return { code: 'success', data: accountRecord(world, world.accounts.login(aname, passwd, world.now())) };
    if (passwd !== password2) throw new Refusal('player_register_passwd');
    world.accounts.register(aname, passwd);
    return { code: 'success', message: '注册成功，请登录' };
  });
}

function readParams(params: string | null): Record<'act' | 'aname' | 'passwd' | 'password2', string> {
  try {
    const { act, aname = '', passwd = '', password2 = '' } = JSON.parse(params ?? '');
    // In a registration each value is URI-encoded on its own.
    const read = (value: unknown) => (act === 'register' ? decodeURI(String(value)) : String(value));
    return { act, aname: read(aname), passwd: read(passwd), password2: read(password2) };
  } catch {
    throw new Refusal('login_args_error');
  }
}

function accountRecord(world: World, account: Account): object {
  return {
    aUUID: account.uuid,
    time: account.time,
    loginToken: account.token,
    loginTrack: account.servers,
    role_list: world.rolesOf(account),
  };
}
