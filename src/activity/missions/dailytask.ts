import { boxesFor, isFor, stateOf } from '#activity/missions/dailyboxes';
import { inOrder, missionGoal } from '#activity/missions/missiongoal';
import { activitymamanager } from '#activity/running/activitymamanager';
import { CITY_MSG } from '#data/events/eventdef';
import { OPEN } from '#data/goalstate';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import { BOX } from '#ui/boxes/progressbox';
import type { progressboxes } from '#ui/boxes/progressboxes';
import type { pxlistview } from '#ui/lists/pxlistview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { progressrow } from '#ui/rewards/progressrow';
import { baseview } from '#ui/views/baseview';

const db = clientdb.instance;

/** Today's missions, and the boxes that their points open. */
export class dailytask extends baseview {
  text_score!: Label;
  text_goal!: Label;
  boxes_score!: progressboxes;
  lv_cell!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.redrawOn(CITY_MSG.RED_POINT);
  }

  override redraw(): void {
    const { level = 1, score = 0, data = {} } = activitymamanager.instance.getDailyData().missionDB;
    const boxes = boxesFor(level);
    this.text_score.text = score;
    this.text_goal.text = `/ ${boxes.at(-1)?.score ?? 0}`;
    this.boxes_score.show(
      score,
      boxes.map((box) => ({ goal: box.score, state: stateOf(box) })),
      (i) => open(boxes[i]),
    );
    const missions = db
      .rows('activitymission')
      .filter((mission) => isFor(mission, level))
      .map((mission) => ({ mission, progress: data[mission.ID] ?? { v: 0, s: OPEN } }));
    this.lv_cell.show(inOrder(missions), progressrow, (row, { mission, progress }) => {
      row.setData({
        ...missionGoal(mission, progress, mission.score ? `活跃+${mission.score}` : ''),
        claim: () => Server.ActivityMission.takeAward(mission.ID),
      });
    });
  }
}

/** What the popup with the rewards shows: no button, a button to claim, or a mark that they were taken. */
const CLAIMS = { [BOX.FAR]: 0, [BOX.READY]: 1, [BOX.TAKEN]: 3 };

function open(box: Row<'activitymissionscore'>): void {
  tipsmanager.instance.showConfirmRewardTip(
    () => Server.ActivityMission.takeBox(box.ID),
    box.awardObjID.map((id, i) => ({ id, count: box.awardObjNum[i] })),
    text(108001),
    text(108021, box.score),
    CLAIMS[stateOf(box)],
    text(108006),
  );
}
