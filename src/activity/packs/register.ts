import type { PackRow } from '#activity/packs/giftpack';
import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities, type Waits } from '#activity/running/kinds';
import { isActivityPrizeByActID } from '#activity/running/waits';
import { clientdb } from '#data/tables/clientdb';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { isRowOpen } from '#ui/rewards/rowgate';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const activities = activitymamanager.instance;

/** The daily gifts of the recharge screen: their kind, their activity, and their tab there. */
const [GIFTS, DAILY, TAB] = [16, 230001, 3];

/** There is a free pack that the page shows, or no record of packs yet. */
const waits: Waits = (id) => {
  const bought = activities.getTopupDB()[id];
  return (
    !bought ||
    Object.entries<PackRow>(activities.getActivityCaseConfig(id)).some(([key, row]) => {
      const topupID = clientdb.instance.getGiftRewardByGiftPack(row.giftId)?.cost ?? 0;
      const isFree = clientdb.instance.getData('topupgiftpack')?.[topupID]?.cost === 0;
      return isFree && !bought.package?.[key] && isRowOpen(row, id === DAILY ? 'open' : 'kind');
    })
  );
};

systemmanager.instance.addRedPoint(
  SYS_VIEW_ENUM.RECHARGE,
  ({ page }) =>
    (!page || page === TAB) && !!activities.getActivityConfigByID(DAILY) && isActivityPrizeByActID(GIFTS, DAILY),
);

addActivities({
  16: { page: 'activity16', waits },
  21: { page: 'activity16', waits },
  22: { page: 'activity16', waits },
  27: { page: 'activity27', opens: tipsmanager.instance.showDiscountsGiftTip },
});
