import { activitymamanager } from '#activity/running/activitymamanager';
import { isSevenDayPrize } from '#activity/sevenday/seventasks';
import { commondefine } from '#data/commondefine';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { SEVEN_ACTIVITY } = SYS_VIEW_ENUM;
const { Seven } = commondefine.ACTIVITY_INDEXTYPE;
/** The event is open for so many days after the role was made. */
const SEVEN_DAYS_OPEN = 10;

const systems = systemmanager.instance;
const activities = activitymamanager.instance;

systems.addRedPoint(SEVEN_ACTIVITY, ({ activity, extra }) => isSevenDayPrize(Number(activity), Number(extra)));
systems.setOpenRule(
  SEVEN_ACTIVITY,
  () => activities.getSevenActivityDay() < SEVEN_DAYS_OPEN && activities.getActivityConfigByIndexType(Seven).length > 0,
);
