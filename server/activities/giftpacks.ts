import type { ActivityRows } from '#net/link/protocol';
import type { Activity } from '#server/activities';
import { purchases } from '#server/deeds';
import { demand, price, rowOf } from '#server/rules';

/** Packs of each day, in `giftPack`, and how often each can be bought. */
const packs = [
  [2300, 1],
  [2301, 1],
  [2302, 2],
  [2303, 2],
  [2304, 1],
];

const ID = 11601;
const cases: ActivityRows = Object.fromEntries(
  packs.map(([giftId, buyCount], i) => [i + 1, { number_1: i + 1, giftId, buyCount, sort: i, quality: i + 2 }]),
);

export default {
  control: {
    activity: ID,
    tp: 16,
    indexType: 102,
    needLevel: 4,
    activity_name: '每日特惠',
    desc: '每日更新，先到先得',
    activity_icon: 'activity/activity_2002',
    picture_resources: 'activity/activity_1002',
    time_type: 0,
  },
  days: 1,
  every: 1,
  cases,

  sells(role, packageID, topupID) {
    const row = cases[packageID];
    demand(row, 'common_game_praram');
    const gift = rowOf('giftPack', { ID: row.giftId, cost: topupID }, 'topup_illegal_topupid');
    const bought = purchases.get(role, ID).package;
    const count = bought[packageID] ?? 0;
    demand(count < row.buyCount, 'activity_package_exist');
    purchases.change(role, ID, { package: { ...bought, [packageID]: count + 1 } });
    return price(gift, 'item#', 'num#');
  },
} satisfies Activity;
