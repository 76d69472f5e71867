// Activities that sell gift packs.
import type { ActivityRows } from '#net/link/protocol';
import type { Activity } from '#server/activitykinds/calendar';
import { purchases } from '#server/activitykinds/deeds';
import { demand, demandLevel, price, rowOf } from '#server/base/rules';

/** A row of `giftPack`, how often it can be bought in a round, and further columns, like the level that it needs. */
type Offer = readonly [giftId: number, buyCount: number, fields?: object];

export function packs({
  offers,
  ...activity
}: Omit<Activity, 'cases' | 'sells'> & { offers: readonly Offer[] }): Activity {
  const { activity: id } = activity.control;
  const cases: ActivityRows = Object.fromEntries(
    offers.map(([giftId, buyCount, fields], i) => [
      i + 1,
      { number_1: i + 1, giftId, buyCount, sort: i, quality: i + 2, ...fields },
    ]),
  );
  return {
    ...activity,
    cases,
    sells(role, packageID, topupID) {
      const row = cases[packageID];
      demand(row, 'common_game_praram');
      demandLevel(role, row.userLv ?? 0);
      const gift = rowOf('giftPack', { ID: row.giftId, cost: topupID }, 'topup_illegal_topupid');
      const bought = purchases.get(role, id).package;
      const count = bought[packageID] ?? 0;
      demand(count < row.buyCount, 'activity_package_exist');
      purchases.change(role, id, { package: { ...bought, [packageID]: count + 1 } });
      return price(gift, 'item#', 'num#');
    },
  };
}
