import { beginOf } from '#data/tools/calendar';
import { type Activity, firstDayOf } from '#server/activitykinds/calendar';
import { onceGifts } from '#server/activitykinds/deeds';
import { offer, sellsOffers } from '#server/activitykinds/giftoffers';
import { rows } from '#server/activitykinds/goals';

const PACKS = [2371, 2372, 2373];

/** Packs after a role's first three months, offered only once. */
const season: Activity = {
  control: {
    activity: 13401,
    tp: 34,
    indexType: 208,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '一季同行',
    desc: '同行一季，礼轻情重',
    activity_icon: 'plate/present@7',
  },
  from: 92,
  days: 7,
  cases: rows(PACKS.map((giftId) => [{ giftId }])),
  fresh(role) {
    for (const id of PACKS) offer(role, onceGifts, id, beginOf(firstDayOf(role, season)));
    return {};
  },
  ended(role) {
    for (const id of PACKS) onceGifts.remove(role, id);
  },
  sells: sellsOffers(onceGifts),
};
export default season;
