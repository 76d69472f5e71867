import { basesdk } from '#channel/basesdk';
import { reported } from '#channel/reported';
import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import { storage } from '#engine/platform/storage';
import { logindata } from '#net/account/logindata';
import type { TopupOrder } from '#net/link/protocol';
import { configEnum } from '#startup/urlconfig';

/** Calls a function of the page around the client, if the page has it. */
function callPage(name: string, record?: object): void {
  const operation = (globalThis as unknown as Record<string, ((record?: object) => void) | undefined>)[name];
  if (operation) operation(record);
  else console.warn(`the page has no ${name}`);
}

/** A platform of web games that embeds the client in its page. */
export class brisklib_web extends basesdk {
  override readonly shares = [600];

  override init(): void {
    Object.assign(globalThis, { brisklibsdk: this });
  }

  /** The page around the client has stored the player's id and session. */
  override getLoginData(): object {
    const member = { userId: storage.get('mem_id'), session: storage.get('user_token') };
    const about = { channel: configEnum.getChannel(), idfa: null, idfv: null };
    return { aname: logindata.instance.nowid, ...member, ...about };
  }

  override logout(): void {
    callPage('brisklib_Logout');
  }

  override pay({ orderID }: TopupOrder, tier: Row<'topup'>): void {
    callPage('brisklib_Pay', {
      'order-currency': 'CNY',
      'order-cp_order_id': orderID,
      'order-product_price': tier.cost,
      'order-product_id': tier.productCode,
      'order-product_name': tier.name,
      'order-product_desc': tier.desc,
      'order-ext': tier.productCode2,
      'role-event': 5,
      ...this.#role,
    });
  }

  override uprole(event: number): void {
    callPage('brisklib_Uprole', { 'role-event': event === commondefine.EVENT_ROLE.CREATE ? 2 : 1, ...this.#role });
  }

  get #role(): object {
    const { roleID, name, level, vipLevel } = reported.role();
    const server = reported.server();
    return {
      'role-server_id': server.id,
      'role-server_name': server.name,
      'role-role_id': roleID,
      'role-role_name': name,
      'role-role_level': level,
      'role-role_vip': vipLevel,
    };
  }

  override subscribeWechat(): void {
    callPage('brisklib_SubscribeWechat');
  }
  override share(): void {
    callPage('brisklib_Share');
  }
}
