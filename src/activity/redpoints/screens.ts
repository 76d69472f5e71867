import { boxesFor, isFor, stateOf } from '#activity/missions/dailyboxes';
import { activitymamanager } from '#activity/running/activitymamanager';
import { isActivityPrizeByActID } from '#activity/running/kinds';
import { openDays } from '#activity/sevenday/seventasks';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { playerdata } from '#main/player/playerdata';
import { BOX } from '#ui/boxes/progressbox';

/** The activity with the daily gifts of the recharge screen, and its kind. */
const DAILY_GIFTS = [16, 230001] as const;

const activities = activitymamanager.instance;

/** The tabs VIP (2) and daily gifts (3) of the recharge screen, or (0) any of them. */
export function isRechargePrize(page = 0): boolean {
  if (page === 0) return [2, 3].some(isRechargePrize);
  const [, gifts] = DAILY_GIFTS;
  if (page === 3) return !!activities.getActivityConfigByID(gifts) && isActivityPrizeByActID(...DAILY_GIFTS);
  const record = activities.getActVipDB();
  if (page !== 2 || !record) return false;
  const level = playerdata.instance.getMyVipLevel();
  return record.vipDaily === commondefine.VIP_DAILY_OPEN || !record.vipWeekly.some((bought) => bought <= level);
}

/** A task of the days so far, or a box, of a seven-day event. */
export function isSevenDayPrize(id: number, extra: number): boolean {
  const activity = activities.getActivityConfigByID(id);
  if (!activity) return false;
  const today = openDays(activity);
  const tasks = Object.entries(activities.getSevenDayByAcitivityID(id)?.data ?? {});
  return (
    tasks.some(([key, { s }]) => s === 1 && Math.floor(Number(key) / 10_000) <= today) ||
    Object.keys(activities.getActivityExtraConfig(extra)).some(
      (box) => activities.getSevenActivityProgressByID(id, extra, Number(box)) === 2,
    )
  );
}

/** Of the day's missions: a box whose points are reached, or a mission that is done. */
function hasDailyMissionReward(): boolean {
  const { level = 0, data = {} } = activities.getDailyData().missionDB;
  const missions = clientdb.instance.getData('activitymission');
  const role = playerdata.instance.getRoleVo()?.daily_level ?? level;
  return (
    boxesFor(level).some((box) => stateOf(box) === BOX.READY) ||
    Object.entries(data).some(([id, { s }]) => s === 1 && !!missions?.[id] && isFor(missions[id], role))
  );
}

function hasDailyAchieveReward(): boolean {
  return Object.values(activities.getDailyData().achieveDB.data ?? {}).some(({ s }) => s === 1);
}

/** The tabs of the task screen: missions (0), achievements (1), or any. */
export function isDailyTaskPrize(tab?: number): boolean {
  return (tab !== 1 && hasDailyMissionReward()) || (tab !== 0 && hasDailyAchieveReward());
}
