import { activitymamanager } from '#activity/running/activitymamanager';
import { toRewardCoupons } from '#activity/running/coupons';
import { addActivities } from '#activity/running/kinds';
import { marketBanners } from '#activity/running/marketbanners';
import { isActivityPrize, isActivityPrizeByActID } from '#activity/running/waits';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { commontool } from '#data/tools/commontool';
import { faqimanager } from '#growth/instruments/faqimanager';
import { features } from '#main/features';
import { guidemanager } from '#main/guide/guidemanager';
import { playerdata } from '#main/player/playerdata';
import { csdefmanager } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { gems } from '#shop/summon/gempool';
import { vipmanager } from '#shop/vip/vipmanager';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const activities = activitymamanager.instance;
const systems = systemmanager.instance;
const { FAQI_DRAW, DrawItem } = commondefine.ACTIVITY_TP;

// Activities that other screens show, or none.
addActivities({
  100: {
    waits: (id) => {
      const rows: { vip: number }[] = Object.values(activities.getActivityCaseConfig(id));
      const taken = activities.getActVipDB()?.vipDaily;
      const level = playerdata.instance.getMyVipLevel();
      return taken !== undefined && taken !== level && rows.some(({ vip }) => vip === level);
    },
  },
  112: { opens: () => {} },
  307: { opens: () => {} },
});

systems.addRedPoint(SYS_VIEW_ENUM.DAILY_ACTIVITY, ({ index }) => isActivityPrize(index));
// Every message about activities can change red points.
csdefmanager.instance.heard.add((message) => {
  if (/^(Activity|ThemeAct|Flop)/.test(message)) systems.dispathRedPoint();
});

/** The end of the activity; after that the end of the time for claims. */
const nextEnd = ({ to_end_time, podium_deadline }: ActivityControlRecord) =>
  [to_end_time, podium_deadline]
    .map((end) => commontool.instance.getActivityTime(end))
    .find((end) => end > ask.serverTime());

features.activities = (row) =>
  activities.getMainIcon(row).map((one) => ({ ...one, endsAt: one.time_type ? nextEnd(one) : undefined }));
features.activityWaits = ({ tp, activity }) => isActivityPrizeByActID(tp, activity);
features.activityName = (id) => activities.getActivityConfigByID(id)?.activity_name ?? '';
features.marketBanners = marketBanners;
features.hasMonthCard = () => activities.isActiveMonth();
features.entered.push(toRewardCoupons);
eventmanager.getInstance().on(NET_EVT.SDK_ONSHOW, toRewardCoupons, activities);
features.offerGifts = () => {
  // Also called by popups that close because a battle begins.
  if (!guidemanager.instance.isFinished() || features.inBattle() || ask.isFighting()) return;
  // Reset here, too: the popup may take a while to load, and this is called often.
  if (activities.limitedTip > 0 && tipsmanager.instance.showLimitGift()) activities.limitedTip = 0;
  if (activities.limitedOneTip > 0 && tipsmanager.instance.showLimitGiftOneTip()) activities.limitedOneTip = 0;
};
obtainmanager.instance.hasActivity = (group) => activities.getActivityConfigByIndexType(group).length > 0;
faqimanager.instance.limitedPools = () =>
  activities
    .getAllActivityConfigByTp(FAQI_DRAW)
    .filter(({ activity }) => activities.getActivityCaseConfig(activity)[1])
    .map(({ activity, activity_name, to_end_time, extra }) => ({
      ...activities.getActivityCaseConfig(activity)[1],
      activity,
      name: activity_name,
      endsAt: commontool.instance.getActivityTime(to_end_time),
      steps: Object.values(activities.getActivityExtraConfig(extra)),
      prog: 0,
      extReward: [],
      ...activities.getActivityDB()[activity],
    }));
vipmanager.instance.awards = () => activities.getActVipDB();
gems.pool = () => {
  const activity = activities.getActivityActID(DrawItem);
  const row = activities.getActivityCaseConfigByTp(DrawItem)[1];
  return activity && row && activities.isDrawItemOpen() ? { ...row, activity } : undefined;
};
