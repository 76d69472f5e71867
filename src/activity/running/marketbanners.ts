import { activitymamanager } from '#activity/running/activitymamanager';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import type { MarketBanner } from '#main/features';

const activities = activitymamanager.instance;

/** The banner of gift packs ends with the oldest pack; without packs there is none. */
export function marketBanners(): MarketBanner[] {
  return activities.getShowMarketList().flatMap((one) => {
    if (one.tp !== commondefine.ACTIVITY_TP.Activity_23) {
      return { ...one, endsAt: one.time_type ? commontool.instance.getActivityTime(one.podium_deadline) : 0 };
    }
    const [oldest] = activities.getLimitedDB().sort((a, b) => a.time - b.time);
    const { stayTimes } = (oldest && clientdb.instance.getGiftRewardByGiftPack(oldest.id)) ?? {};
    return oldest ? { ...one, endsAt: stayTimes ? oldest.time + stayTimes : 0 } : [];
  });
}
