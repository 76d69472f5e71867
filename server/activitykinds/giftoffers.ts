// Activities that offer gift packs for a while.
import type { GiftRecord } from '#net/link/protocol';
import type { Activity } from '#server/activitykinds/calendar';
import { sendLeft } from '#server/activitykinds/goals';
import type { Belongings } from '#server/base/belongings';
import type { Goods, Role } from '#server/base/role';
import { demand, price, rowOf } from '#server/base/rules';

export const offer = (role: Role, offers: Belongings<GiftRecord>, giftId: number, time = role.world.now()): void =>
  offers.put(role, giftId, { num: 1, time });

const rowFor = (ID: number) => rowOf('giftPack', { ID }, 'topup_illegal_topupid');
const goodsOf = (ID: number): Goods[] => price(rowFor(ID), 'item#', 'num#');

const isOver = (role: Role, giftId: number, { time }: GiftRecord) =>
  role.world.now() >= time + rowFor(giftId).stayTimes;

/** Sells the packs that are on offer now. */
export const sellsOffers =
  (offers: Belongings<GiftRecord>): Activity['sells'] =>
  (role, giftId, topupID) => {
    const gift = offers.get(role, giftId, 'activity_close');
    demand(rowFor(giftId).cost === topupID, 'topup_illegal_topupid');
    demand(gift.num > 0, 'activity_package_exist');
    demand(!isOver(role, giftId, gift), 'activity_close');
    offers.change(role, giftId, { num: gift.num - 1 });
    return goodsOf(giftId);
  };

/** Removes offers whose time is up. Packs that cost nothing are sent by letter. */
export function endOffers(role: Role, offers: Belongings<GiftRecord>, name: string): void {
  const over = Object.entries(offers.of(role)).filter(([id, gift]) => isOver(role, Number(id), gift));
  for (const [id] of over) offers.remove(role, Number(id));
  const free = over.filter(([id, { num }]) => num > 0 && !priceOf(Number(id)));
  sendLeft(
    role,
    name,
    free.flatMap(([id]) => goodsOf(Number(id))),
  );
}

const priceOf = (giftId: number) => rowOf('topup_giftpack', { ID: rowFor(giftId).cost }, 'common_game_config').cost;
