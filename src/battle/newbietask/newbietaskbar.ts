import { newbietaskmanager } from '#battle/newbietask/newbietaskmanager';
import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { guidemanager } from '#main/guide/guidemanager';
import { Server } from '#net/link/csdefmanager';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { uihelper } from '#ui/uihelper';

const tasks = newbietaskmanager.instance;
const [DONE, OPEN] = [colour.gain, 0xfe6d6d];
/** Seconds that the hand points here when the screen opens; it stays as long as a reward waits. */
const POINTING = 5;

/** The beginner's present task. */
export class newbietaskbar extends basecomponent {
  text_desc!: Label;
  text_process!: Label;
  node_finger!: Node;

  override onLoad(): void {
    super.onLoad();
    uihelper.instance.addRedPoint(this.node, { x: 172, y: 22 });
    new lateeffect(this.node_finger, 'ui_finger_task').show(true);
    this.once(() => this.#point(), POINTING);
    this.onPress(this.node, this.#press);
    this.addEvt(NET_EVT.NEWBIE_TASK_GETREWARD, () => {
      this.redraw();
      this.#point();
    });
    this.redraw();
  }

  override redraw(): void {
    this.showIf(!tasks.isOver());
    const { now, need, isReached } = tasks.getProgress();
    this.text_desc.text = tasks.getCurrentTask()?.title ?? '';
    this.text_process.text = `${now}/${need}`;
    this.text_process.color = isReached ? DONE : OPEN;
    this.node.store.redPoint!.active = tasks.isRedPoint();
  }

  /** Hidden during the tutorial, which has a hand of its own. */
  override update(): void {
    this.node_finger.opacity = guidemanager.instance.isFinished() ? 255 : 0;
  }

  #point(): void {
    this.node_finger.active = tasks.isRedPoint();
  }

  #press(): void {
    if (!tasks.isRedPoint()) {
      tipsmanager.instance.showNewbieTaskTip();
      return;
    }
    Server.NewbieTask.takeAward();
  }
}
