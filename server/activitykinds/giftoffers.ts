// Activities that offer gift packs for a while.
import type { GiftRecord } from '#net/link/protocol';
import type { Activity } from '#server/activitykinds/calendar';
import type { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { demand, price, rowOf } from '#server/base/rules';

export const offer = (role: Role, offers: Belongings<GiftRecord>, giftId: number): void =>
  offers.put(role, giftId, { num: 1, time: role.world.now() });

/** Sells what is offered there, as long as it is. */
export const sellsOffers =
  (offers: Belongings<GiftRecord>): Activity['sells'] =>
  (role, giftId, topupID) => {
    const { num, time } = offers.get(role, giftId, 'activity_package_exist');
    const gift = rowOf('giftPack', { ID: giftId, cost: topupID }, 'topup_illegal_topupid');
    demand(num > 0, 'activity_package_exist');
    demand(!gift.stayTimes || role.world.now() < time + gift.stayTimes, 'activity_close');
    offers.change(role, giftId, { num: num - 1 });
    return price(gift, 'item#', 'num#');
  };
