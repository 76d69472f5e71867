import { boxesFor, isFor, stateOf } from '#activity/missions/dailyboxes';
import { activitymamanager } from '#activity/running/activitymamanager';
import { clientdb } from '#data/tables/clientdb';
import { playerdata } from '#main/player/playerdata';
import { BOX } from '#ui/boxes/progressbox';

const activities = activitymamanager.instance;

/** Whether a box of the day's missions can be opened, or a finished mission claimed. */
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
  const { data = {}, completed = [] } = activities.getDailyData().achieveDB;
  return Object.entries(data).some(([id, { s }]) => s === 1 && !completed.includes(Number(id)));
}

/** Whether something can be claimed in a tab of the task screen: missions (0), achievements (1), or in any. */
export function isDailyTaskPrize(tab?: number): boolean {
  return (tab !== 1 && hasDailyMissionReward()) || (tab !== 0 && hasDailyAchieveReward());
}
