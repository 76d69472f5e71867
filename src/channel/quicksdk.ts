import { callApp, DIAMONDS, INGOTS, nativesdk, type Order } from '#channel/nativesdk';
import { reported } from '#channel/reported';
import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import { logindata } from '#net/account/logindata';
import { buildSetting } from '#startup/buildsetting';
import { configEnum } from '#startup/urlconfig';

/** Separates the member's id and token. */
const BETWEEN = '**';

/** An aggregator of Android channels. */
export class quicksdk extends nativesdk {
  #member = '';
  #token = '';

  /** The app calls `sdkLoginBack` by this name. */
  override init(): void {
    super.init();
    Object.assign(globalThis, { quicksdk: this });
  }

  override checkIsRomte(): void {
    this.fetchSettings(`${buildSetting('QUICK_SETTINGS_URL')}/release/game.json`);
  }

  override login(): void {
    callApp('SDK_login');
  }

  override sdkLoginBack(answer: string): void {
    const last = this.#member;
    [this.#member, this.#token = ''] = answer.split(BETWEEN);
    this.enter(this.#member === last);
  }

  override getLoginData(): object {
    const member = { aname: logindata.instance.nowid, userId: this.#member, session: this.#token };
    return { ...member, channel: configEnum.getChannel(), idfa: null, idfv: null };
  }

  override pay({ orderID, type }: Order, { id, name, desc, cost, circlrReward }: Row<'topup'>): void {
    const goods = type === DIAMONDS ? { name: INGOTS, count: circlrReward } : { name, count: 1 };
    callApp('SDK_Pay', { id, ...goods, desc, orderID, cost, ...this.#role, partyName: reported.guild() });
  }

  override uprole(event: number): void {
    const tagType = event === commondefine.EVENT_ROLE.LOGIN ? 2 : 1;
    callApp('SDK_setRoleData', { tagType, ...this.#role, partyName: reported.guild() || '无' });
  }

  get #role(): object {
    const { roleID, name, level, vipLevel, diamonds } = reported.role();
    const { id: serverId, name: serverName } = reported.server();
    const role = { roleId: roleID, roleName: name, roleLevel: level, vipLevel, nowdiamond: diamonds };
    return { serverId, serverName, ...role };
  }
}
