import { activitytip } from '#activity/running/activitytip';
import { sevendaybtn } from '#activity/sevenday/sevendaybtn';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, LoginRecord } from '#net/link/protocol';
import type { goodslist } from '#ui/lists/goodslist';
import { goodsIn } from '#ui/rewards/columns';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/sevenlogintip': sevenlogintip;
  }
}

/** A gift for each of the first seven days; those of earlier days can still be taken. */
export class sevenlogintip extends activitytip<{ rewardid1: number }, LoginRecord> {
  node_day!: Node;
  text_desc!: Label;
  lv_reward!: goodslist;
  btn_reward!: Button;
  /** Why there is no button. */
  text_state!: Label;
  #today = -1;
  #chosen = 0;

  override receive(activity: ActivityControlRecord): void {
    super.receive(activity);
    this.redrawSoon();
    this.onPress(this.btn_reward, () => Server.ActivityDaily.takeLoginGift(activity.activity, this.#chosen));
    this.node_day.children.forEach((day, i) => {
      this.onPress(day, () => {
        this.#chosen = i + 1;
        this.redraw();
      });
    });
  }

  protected override draw(): void {
    const { rows } = this;
    const { day = 0, take = [] } = this.record;
    const today = Math.min(day, rows.length);
    const taken = Object.values(take);
    // On a new day its gift is chosen.
    if (today !== this.#today) this.#chosen = Math.max(today, 1);
    this.#today = today;
    const canTake = (one: number) => one <= today && !taken.includes(one);
    this.node_day.children.forEach((node, i) => {
      const row = rows[i];
      node.active = !!row;
      if (!row) return;
      node.getComponent(sevendaybtn)!.show(i + 1, {
        gift: row.rewardid1,
        isLocked: i + 1 > today,
        isTaken: taken.includes(i + 1),
        isChosen: i + 1 === this.#chosen,
        waits: canTake(i + 1),
      });
    });
    this.text_desc.text = text(153004, this.#chosen) + text(109009);
    this.lv_reward.showGoods(goodsIn(rows[this.#chosen - 1]));
    const isOpen = canTake(this.#chosen);
    this.btn_reward.node.active = isOpen;
    this.text_state.text = isOpen ? '' : text(this.#chosen > today ? 204104 : 203395);
  }
}
