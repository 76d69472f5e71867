import { DIAMOND } from '#data/goods';
import type { Activity, Deed } from '#server/activitykinds/calendar';
import { purchases } from '#server/activitykinds/deeds';
import { rows } from '#server/activitykinds/goals';
import type { Goods } from '#server/base/role';
import { demand, price } from '#server/base/rules';

const ID = 13601;
/** Heroes, and the jades that call them. */
const heroes = [10035, 10036, 10037, 10038];
const jades = [47005, 47006, 47007, 47008];
/** All packs at once, for less. */
const ALL = 5300098;

/** Each one also holds `num3` jades of the hero whom the player has chosen; together they are enough to call him. */
const packs = rows(
  [
    [{ id: 1, name: '初识之礼', cost: 5300006, num3: 3 }, [DIAMOND, 60]],
    [{ id: 2, name: '相知之礼', cost: 5300030, num3: 12 }, [DIAMOND, 300]],
    [{ id: 3, name: '同行之礼', cost: 5300068, num3: 25 }, [DIAMOND, 680]],
  ],
  ['item#', 'num#'],
);

export default {
  control: {
    activity: ID,
    tp: 36,
    indexType: 102,
    bianhao: 8,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '择友特惠',
    desc: '选定一位道友，魂玉随礼而至',
    activity_icon: 'activity/activity_2036',
    picture_resources: 'activity/activity_1036',
  },
  from: 29,
  days: 7,
  every: 28,
  cases: { 1: { option_pet: heroes, option_item: jades, cost: ALL } },
  extras: packs,
  store: purchases,
  /** `discount` 0: all packs can still be bought at once. */
  fresh: () => ({ discount: 0, chooseID: 0, data: [] }),

  requests: {
    superSaleChoosePet(role, _, hero) {
      demand(!hero || heroes.includes(hero), 'common_game_praram');
      purchases.change(role, ID, { chooseID: hero || 0 });
      return {};
    },
  },

  sells(role, packageID, topupID) {
    const { discount, chooseID, data } = purchases.get(role, ID);
    const sold: Deed[] = Object.values(packs).filter(({ id }: Deed) => !packageID || id === packageID);
    demand(topupID === (packageID ? sold[0]?.cost : ALL), 'topup_illegal_topupid');
    const isGone = packageID ? data.some((one: Deed) => one.ID === packageID) : discount;
    demand(!isGone, 'activity_package_exist');
    purchases.change(role, ID, { discount: 1, data: [...data, ...sold.map(({ id }) => ({ ID: id, state: 1 }))] });
    const item3 = jades[Math.max(0, heroes.indexOf(chooseID))];
    return sold.flatMap((pack): Goods[] => price({ ...pack, item3 }, 'item#', 'num#'));
  },
} satisfies Activity;
