import type { Activity } from '#server/activitykinds/calendar';
import { gifts } from '#server/activitykinds/deeds';
import { endOffers, offer, sellsOffers } from '#server/activitykinds/giftoffers';
import { rows } from '#server/base/tables';
import { progress } from '#server/player/mainline';
import { vipRights } from '#server/player/vip';

/** The last stage of a chapter offers these packs; the chapter is added to their numbers. */
const [FREE, PAID] = [2400, 2420];

const name = '里程贺礼';

export default {
  control: {
    activity: 12301,
    tp: 23,
    indexType: 206,
    activity_name: name,
    desc: '一章走完，厚礼相贺',
    activity_icon: 'plate/laurels@6',
    time_type: 0,
  },
  cases: {},
  stageWon(role) {
    const won = rows('map').find(({ ID }) => ID === progress(role).last);
    const isLast = won && !rows('map').some(({ chapter, map }) => chapter === won.chapter && map > won.map);
    if (!isLast) return;
    for (const pack of vipRights(role).lv ? [FREE, PAID] : [FREE]) {
      const id = pack + won.chapter;
      if (rows('giftPack').some(({ ID }) => ID === id)) offer(role, gifts, id);
    }
  },
  newDay: (role) => endOffers(role, gifts, name),
  sells: sellsOffers(gifts),
} satisfies Activity;
