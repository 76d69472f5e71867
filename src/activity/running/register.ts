import { activitymamanager } from '#activity/running/activitymamanager';
import { toRewardCoupons } from '#activity/running/coupons';
import { addActivities } from '#activity/running/kinds';
import { marketBanners } from '#activity/running/marketbanners';
import { commondefine } from '#data/commondefine';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { commontool } from '#data/tools/commontool';
import { faqimanager } from '#growth/instruments/faqimanager';
import { features } from '#main/features';
import { gems } from '#shop/summon/gempool';
import { vipmanager } from '#shop/vip/vipmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

const activities = activitymamanager.instance;
const { FAQI_DRAW, DrawItem } = commondefine.ACTIVITY_TP;

// They show elsewhere, or not at all.
addActivities({ 112: { opens: () => {} }, 307: { opens: () => {} } });

features.activities = (row) =>
  activities.getMainIcon(row).map((one) => ({
    ...one,
    endsAt: one.time_type ? commontool.instance.getActivityTime(one.to_end_time) : undefined,
  }));
features.activityName = (id) => activities.getActivityConfigByID(id)?.activity_name ?? '';
features.marketBanners = marketBanners;
features.hasMonthCard = () => activities.isActiveMonth();
features.entered.push(toRewardCoupons);
eventmanager.getInstance().on(NET_EVT.SDK_ONSHOW, toRewardCoupons, activities);
features.offerGifts = () => {
  // Their code may take a while, and who asks asks often.
  if (activities.limitedTip > 0 && tipsmanager.instance.showLimitGift()) activities.limitedTip = 0;
  if (activities.limitedOneTip > 0 && tipsmanager.instance.showLimitGiftOneTip()) activities.limitedOneTip = 0;
};
faqimanager.instance.limitedPools = () =>
  activities.getAllActivityConfigByTp(FAQI_DRAW).map(({ activity, activity_name, to_end_time, extra }) => ({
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
