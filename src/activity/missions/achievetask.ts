import { inOrder, missionGoal } from '#activity/missions/missiongoal';
import { activitymamanager } from '#activity/running/activitymamanager';
import { CITY_MSG } from '#data/events/eventdef';
import { OPEN, TAKEN } from '#data/goalstate';
import { clientdb } from '#data/tables/clientdb';
import { Server } from '#net/link/csdefmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { progressrow } from '#ui/rewards/progressrow';
import { systemmanager } from '#ui/systems/systemmanager';
import { baseview } from '#ui/views/baseview';

/** Number of the last step in a series. */
const LAST = 3;

/** Achievements: the current step of each series, or its last one when the series is finished. */
export class achievetask extends baseview {
  lv_cell!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.redrawOn(CITY_MSG.RED_POINT);
  }

  override redraw(): void {
    const { data = {}, completed = [] } = activitymamanager.instance.getDailyData().achieveDB;
    const isDone = (id: number) => completed.includes(id);
    const steps = clientdb.instance
      .rows('activityachieve')
      .filter(({ ID, lastID, seriesPos, needLevel }) => {
        if (systemmanager.instance.playerLevel < needLevel) return false;
        return isDone(ID) ? seriesPos === LAST : !lastID || isDone(lastID);
      })
      .map((step) => ({ step, progress: isDone(step.ID) ? { v: 0, s: TAKEN } : (data[step.ID] ?? { v: 0, s: OPEN }) }));
    this.lv_cell.show(inOrder(steps), progressrow, (row, { step, progress }) => {
      row.setData({
        ...missionGoal(step, progress),
        claim: () => Server.ActivityAchieve.takeAward(step.ID),
      });
    });
  }
}
