import { newbietaskmanager } from '#battle/newbietask/newbietaskmanager';
import { costs } from '#data/tools/costs';
import { seek } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { goodslist } from '#ui/lists/goodslist';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/newbietaskTip': newbietasktip;
  }
}

/** What the beginner's present task asks for and gives, and the way there. */
export class newbietasktip extends basetip {
  text_title!: Label;
  text_desc!: Label;
  text_process!: Label;
  btn_go!: Button;

  override start(): void {
    const tasks = newbietaskmanager.instance;
    const task = tasks.getCurrentTask();
    if (!task) return;
    const { now, need, isReached } = tasks.getProgress();
    this.text_title.text = task.title;
    this.text_desc.text = task.name;
    this.text_process.text = `(${now}/${need})`;
    this.text_process.color = isReached ? colour.green : colour.cinnabar;
    const rewards = costs(task, 'reward#', 'num#', 4);
    seek(this.node, 'item_lv')!
      .getComponent(goodslist)!
      .showGoods(rewards.map(({ itemId, need: count }) => ({ id: itemId, count })));
    this.onPress(this.btn_go, () => {
      this.hide();
      obtainmanager.instance.gotoViewByObtainWayID(task.jump);
    });
  }
}
