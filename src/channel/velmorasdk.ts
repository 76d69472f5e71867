import { CommonBridge } from '#channel/commonbridge';
import { DIAMONDS, INGOTS, nativesdk, type Order } from '#channel/nativesdk';
import { reported } from '#channel/reported';
import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import { configEnum } from '#startup/urlconfig';

interface Login {
  token: string;
  userid: string;
  username: string;
  appId: string;
}

const { LOGIN, CREATE, LEVELUP } = commondefine.EVENT_ROLE;
const EVENTS: Record<number, string> = { [LOGIN]: 'enterServer', [CREATE]: 'createRole', [LEVELUP]: 'levelUp' };

/** The Android channels of Velmora. */
export class velmorasdk extends nativesdk {
  #login: Partial<Login> = {};

  /** All settings are part of the build. */
  override checkIsRomte(): void {
    this.settled(undefined, configEnum.getGameConfig()?.isCloseLog);
  }

  override login(): void {
    CommonBridge.gameLogin();
  }

  override sdkLoginBack(login: Partial<Login>): void {
    const isKnown = login.userid === this.#login.userid;
    this.#login = login;
    this.enter(isKnown);
  }

  override getLoginData(): object {
    const { username, userid, token, appId } = this.#login;
    const about = { channel: configEnum.getChannel(), channelStr: appId, appID: appId };
    return { aname: username, userId: userid, session: token, idfa: null, idfv: null, ...about };
  }

  override pay({ orderID, type }: Order, { ID, name, cost }: Row<'topup'>): void {
    const { id: sid, name: sname } = reported.server();
    const goods = { goodId: ID, goodName: type === DIAMONDS ? INGOTS : name, object: orderID, money: cost };
    CommonBridge.sdkPay({ ...goods, sid, sname, payType: 0, noLogin: 0 });
  }

  override uprole(event: number): void {
    const { roleID, name, level, vipLevel, registerTime } = reported.role();
    const { id: sid, name: sname } = reported.server();
    const role = { roleId: roleID, roleName: name, roleLevel: level, vipLevel, createrTime: registerTime };
    CommonBridge.upLoadRole({ tagType: EVENTS[event], sid, sname, ...role });
  }
}
