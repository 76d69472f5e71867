import type { Activity } from '#server/activitykinds/calendar';
import { purchases } from '#server/activitykinds/deeds';
import { demand, price, rowOf } from '#server/base/rules';
import { ownsFashion } from '#server/growth/fashions';

/** A pack with a fashion, for a week from this day of a role's life on, unless the role owns the fashion. */
export const heroGift = (activity: number, from: number, giftId: number, name: string): Activity => ({
  control: {
    activity,
    tp: 20,
    indexType: 208,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: name,
    desc: '一身新装，与君同行',
    activity_icon: 'plate/cloak@7',
    ui_id: 1,
  },
  isFor: (role) => !ownsFashion(role, rowOf('giftPack', { ID: giftId }, 'common_game_config').item2),
  from,
  days: 7,
  cases: { 1: { giftId } },
  fresh: () => ({}),
  sells(role, _, topupID) {
    const gift = rowOf('giftPack', { ID: giftId, cost: topupID }, 'topup_illegal_topupid');
    demand(!purchases.get(role, activity).package[1], 'activity_package_exist');
    purchases.change(role, activity, { package: { 1: 1 } });
    return price(gift, 'item#', 'num#');
  },
});
