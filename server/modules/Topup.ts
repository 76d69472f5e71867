import { DIAMOND, PAID_DIAMOND } from '#data/goods';
import type { TopupCredit } from '#net/link/protocol';
import { activityOf } from '#server/activitykinds/calendar';
import { assure } from '#server/base/answers';
import { happen } from '#server/base/happenings';
import type { Goods, Role } from '#server/base/role';
import { demand, rowOf } from '#server/base/rules';
import type { World } from '#server/base/world';
import { wake } from '#server/modules/day';
import type { ServerModule } from '#server/modules/module';
import { holdsCard, vip } from '#server/player/vip';

/** How gift packs are sold, by their number in `topup_giftpack`; the modules fill this register. */
export const sellers = new Map<number, (role: Role) => Goods[]>();

/** VIP experience for each yuan. */
const VIP_EXP = 10;

const tierOf = (topupID: number) => rowOf('topup', { ID: topupID }, 'topup_illegal_topupid');

function newOrder(role: Role, topupID: number, isPaid = false): string {
  const { orders } = role.world;
  const orderID = `${role.world.now()}-${orders.size + 1}`;
  orders.set(orderID, { role, topupID, isPaid });
  return orderID;
}

/** Called when the channel has received the money for an order. It may report that several times. */
export function takePayment(world: World, orderID: string): object {
  const order = world.orders.get(orderID);
  demand(order, 'topup_illegal_topupid');
  if (!order.isPaid) {
    order.isPaid = true;
    wake(order.role);
    deliver(order.role, order.topupID, orderID);
  }
  return { code: 'success' };
}

/** Notes a purchase. Returns whether it is the role's first of this kind. */
function noteFirst(role: Role, topupID: number): boolean {
  const { first } = vip.of(role);
  if (first.includes(topupID)) return false;
  vip.change(role, { first: [...first, topupID] });
  return true;
}

/** Each yuan also brings a paid diamond, for gift packs. */
function deliver(role: Role, topupID: number, orderID: string): void {
  const { cost, circlrReward, firstReward } = tierOf(topupID);
  vip.change(role, { vipExp: vip.of(role).vipExp + cost * VIP_EXP });
  const dropData = role.give([
    [DIAMOND, circlrReward + (noteFirst(role, topupID) ? firstReward : 0)],
    [PAID_DIAMOND, cost],
  ]);
  happen('paid', role, cost);
  assure(role, 'Topup', 'onQueryTopup', { topupID, orderID, dropData } satisfies TopupCredit);
}

function handOver(role: Role, topupID: number, actID: number, packageID: number): Goods[] {
  if (actID) {
    const { sells } = activityOf(role, actID);
    demand(sells, 'topup_illegal_topupid');
    return sells(role, packageID, topupID);
  }
  const seller = sellers.get(topupID);
  demand(seller, 'topup_illegal_topupid');
  return seller(role);
}

/** The privilege card. */
function card(remainDay: number) {
  return (role: Role): Goods[] => {
    demand(!holdsCard(role), 'topup_month_card_dup');
    vip.change(role, { privilege: { remainDay, buyDay: role.world.now() } });
    return [];
  };
}

export default {
  sells: { 5200030: card(30), 5200098: card(-1) },

  newDay(role) {
    if (vip.of(role).privilege?.remainDay && !holdsCard(role)) vip.change(role, { privilege: {} });
  },

  requests: {
    queryOrderID(role, topupID: number) {
      demand(role.world.sells, 'topup_closed');
      const { ID } = tierOf(topupID);
      return { topupID: ID, orderID: newOrder(role, ID) };
    },

    usePaidCurrencyToBuy(role, topupID: number, actID: number, packageID: number) {
      const { cost } = rowOf('topup_giftpack', { ID: topupID }, 'topup_illegal_topupid');
      demand(role.count(PAID_DIAMOND) >= cost, 'shop_currency');
      const goods = handOver(role, topupID, actID, packageID);
      role.pay([[PAID_DIAMOND, cost]]);
      noteFirst(role, topupID);
      return { topupID, orderID: newOrder(role, topupID, true), dropData: role.give(goods) };
    },
  },
} satisfies ServerModule<'Topup'>;
