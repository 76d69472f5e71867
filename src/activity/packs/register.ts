import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities, type Waits } from '#activity/running/kinds';
import { clientdb } from '#data/tables/clientdb';
import { tipsmanager } from '#ui/popups/tipsmanager';

const activities = activitymamanager.instance;

/** Something free, or packs that the player has never looked at. */
const waits: Waits = (id) => {
  const bought = activities.getTopupDB()[id];
  return (
    !bought ||
    Object.entries(activities.getActivityCaseConfig(id)).some(([key, { giftId }]) => {
      const topupID = clientdb.instance.getGiftRewardByGiftPack(giftId)?.cost ?? 0;
      return clientdb.instance.getData('topupgiftpack')?.[topupID]?.cost === 0 && !bought.package?.[key];
    })
  );
};

addActivities({
  16: { page: 'activity16', waits },
  21: { page: 'activity16', waits },
  22: { page: 'activity16', waits },
  27: { page: 'activity27', opens: tipsmanager.instance.showDiscountsGiftTip },
});
