import { isDailyTaskPrize, isRechargePrize, isSevenDayPrize } from '#activity/redpoints/screens';
import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities, isActivityPrize, isActivityPrizeByActID } from '#activity/running/kinds';
import { commondefine } from '#data/commondefine';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { csdefmanager } from '#net/link/csdefmanager';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { DAILY_ACTIVITY, SEVEN_ACTIVITY, RECHARGE, TASK } = SYS_VIEW_ENUM;
const { Seven } = commondefine.ACTIVITY_INDEXTYPE;
/** A role's seven-day event is there for so many days, as long as one runs. */
const SEVEN_DAYS_OPEN = 10;

const systems = systemmanager.instance;
const activities = activitymamanager.instance;

systems.addRedPoint(DAILY_ACTIVITY, ({ index }) => isActivityPrize(index));
systems.addRedPoint(SEVEN_ACTIVITY, ({ activity, extra }) => isSevenDayPrize(Number(activity), Number(extra)));
systems.addRedPoint(RECHARGE, ({ page }) => isRechargePrize(page));
systems.addRedPoint(TASK, () => isDailyTaskPrize());
systems.setOpenRule(
  SEVEN_ACTIVITY,
  () => activities.getSevenActivityDay() < SEVEN_DAYS_OPEN && activities.getActivityConfigByIndexType(Seven).length > 0,
);
addActivities({
  100: {
    waits: (_, rows) => {
      const taken = activities.getActVipDB()?.vipDaily;
      const level = playerdata.instance.getMyVipLevel();
      return taken !== undefined && taken !== level && rows.some(({ vip }) => vip === level);
    },
  },
});
features.activityWaits = ({ tp, activity }) => isActivityPrizeByActID(tp, activity);
obtainmanager.instance.hasActivity = (group) => activities.getActivityConfigByIndexType(group).length > 0;

// Whatever they are told may change what waits.
csdefmanager.instance.heard.add((message) => {
  if (/^(Activity|ThemeAct|Flop)/.test(message)) systems.dispathRedPoint();
});
