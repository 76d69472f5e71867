import { levelmanager } from '#battle/mainline/levelmanager';
import { companions } from '#battle/team/companions';
import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lockButton } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { uihelper } from '#ui/uihelper';

const ALL_DONE = 2;
/** Clear a stage: the player reads chapters. */
const CLEAR_STAGE = 1002;
const [DONE, OPEN] = [colour.gain, 0xfe6d6d];
/** Seconds that the hand points here when the screen opens. */
const POINTING = 5;

const chapterOf = (stage: number) => levelmanager.instance.getMapCfgData(stage)?.chapter ?? 0;

/** The beginner's present task. */
export class newbietaskbar extends basecomponent {
  text_desc!: Label;
  text_process!: Label;
  node_finger!: Node;
  #isComplete = false;

  override onLoad(): void {
    super.onLoad();
    uihelper.instance.addRedPoint(this.node, { x: 172, y: 22 });
    new lateeffect(this.node_finger, 'ui_finger_task').show(true);
    this.once(() => {
      this.node_finger.active = false;
    }, POINTING);
    this.onPress(this.node, this.#press);
    // At once: what has hidden itself draws nothing later.
    this.addEvt(NET_EVT.NEWBIE_TASK_GETREWARD, this.redraw);
    this.redraw();
  }

  override redraw(): void {
    const { tasks } = companions;
    const { state, taskID = 1, taskValue = 0 } = tasks?.getNewbieTaskDB() ?? { state: ALL_DONE };
    this.node.active = state !== ALL_DONE;
    if (state === ALL_DONE) return;
    const task = tasks?.getNewbieTaskData(taskID);
    const need = task?.condParam[0] ?? 0;
    const value = Number(taskValue) || 0;
    const read = task?.condType === CLEAR_STAGE ? chapterOf : (count: number) => count;
    this.#isComplete = value >= need;
    this.text_desc.text = task?.title ?? '';
    this.text_process.text = `${this.#isComplete && task?.condType !== CLEAR_STAGE ? need : read(value)}/${read(need)}`;
    this.text_process.color = this.#isComplete ? DONE : OPEN;
    this.node.store.redPoint!.active = this.#isComplete;
  }

  #press(): void {
    if (!this.#isComplete) {
      tipsmanager.instance.showNewbieTaskTip();
      return;
    }
    lockButton(this.node, [NET_EVT.NEWBIE_TASK_GETREWARD]);
    Server.NewbieTask.takeAward();
  }
}
